import type { Node } from './Node';

/** What of a node changed since it was last drawn. */
export const Change = { form: 1, content: 2, children: 4, visibility: 8, component: 16, pose: 32 } as const;

/** The nodes to draw anew. Without a renderer nothing is collected. */
export const changes: { nodes: Node[] | null } = { nodes: null };
