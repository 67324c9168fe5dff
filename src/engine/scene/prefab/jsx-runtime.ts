/*
 * Turns JSX tags into plain element objects: a function type is called at once with its props,
 * while a string type becomes a node whose nested children are flattened into one list.
 */
import type { Elements, NodeProps } from './elements';
import type { Element } from './Prefab';

type Children = Element | null | undefined | false | Children[];

function flat(children: Children): Element[] {
  if (Array.isArray(children)) return children.flatMap(flat);
  // Any falsy child vanishes here, so a condition that gives false leaves no gap.
  return children ? [children] : [];
}

export function jsx(
  type: string | ((props: object) => Element),
  props: NodeProps & { children?: Children },
): Element {
  if (typeof type === 'function') return type(props);
  const { children, ...rest } = props;
  return { type, props: rest, children: flat(children) };
}

export const jsxs = jsx;
export const jsxDEV = jsx;

/** Several elements in place of one, for a piece that has no node of its own. */
export function Fragment({ children }: { children?: Children }): Element {
  // The result is really an array; jsx flattens it into the children of the element around it.
  return flat(children) as unknown as Element;
}

export declare namespace JSX {
  type Element = import('./Prefab').Element;
  type IntrinsicElements = { [K in keyof Elements]: Elements[K] & { children?: Children } };
  interface ElementChildrenAttribute {
    children: unknown;
  }
}
