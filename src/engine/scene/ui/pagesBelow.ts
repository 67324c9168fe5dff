/*
 * Walks a node and its descendants, hidden ones too, and gathers in one shared set the atlas page
 * of each sprite's frame and, for a posed skeleton, that of its rig's first attachment only.
 */
import { type AtlasPage, picture } from '../../services/pictures';
import type { Node } from '../Node';
import { Skeleton } from './Skeleton';
import { Sprite } from './Sprite';

/** The pages that a node and all below it are drawn from. */
export function pagesBelow(node: Node, found = new Set<AtlasPage>()): AtlasPage[] {
  const { drawable } = node;
  const frame =
    drawable instanceof Sprite
      ? drawable.frame
      : drawable instanceof Skeleton && drawable.pose
        ? picture(drawable.pose.rig.attachments[0]?.picture ?? '')
        : null;
  if (frame) found.add(frame.page);
  for (const child of node.children) pagesBelow(child, found);
  return [...found];
}
