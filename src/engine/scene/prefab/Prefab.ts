import type { Component } from '../Component';
import { Node } from '../Node';
import type { TouchEvent } from '../touch/TouchEvent';
import { Button } from '../ui/Button';
import { elements, type NodeProps, placeNode } from './elements';

/** What JSX makes: a description of a node, from which any number of nodes can be built. */
export interface Element {
  type: string;
  props: NodeProps;
  children: Element[];
}

/** A scene part or a screen, as a function that describes it. */
export type Prefab = () => Element;

/** Builds the nodes of a prefab. They come to life when the node is added to the tree. */
export function instantiate(prefab: Prefab): Node {
  return build(prefab(), []);
}

/** `owners` are the components on the nodes above, nearest first. */
function build({ type, props, children }: Element, owners: Component[]): Node {
  const node = new Node(props.name ?? '');
  const make = elements[type as keyof typeof elements];
  if (!make) throw new Error(`<${type}> is not an element`);
  placeNode(node, props);
  const shown = make(node, props as never, instantiate);
  const used = props.use ? [props.use].flat().map((entry) => use(node, entry)) : [];
  if (props.bind) hand(owners, props.bind, used[0] ?? shown ?? node);
  if (props.bindNode) hand(owners, props.bindNode, node);
  const all = [...used.reverse(), ...owners];
  if (props.click) listen(node, all, props.click, props);
  for (const child of children) node.addChild(build(child, all));
  return node;
}

/** A component class, alone or with values for its fields. */
export type Use = (new () => Component) | { component: new () => Component; values: object };

/** Puts a component on a node with values set: `use={component(LoadingView2, { moveSpeed: 900 })}`. */
export function component<T extends Component>(type: new () => T, values: Partial<T>): Use {
  return { component: type, values };
}

function use(node: Node, entry: Use): Component {
  if (typeof entry === 'function') return node.addComponent(entry);
  return Object.assign(node.addComponent(entry.component), entry.values);
}

/** Puts a part into the field of this name of the nearest component that has one; a list field takes several. */
function hand(owners: Component[], field: string, part: object): void {
  const owner = owners.find((one) => field in one) as unknown as Record<string, unknown> | undefined;
  if (!owner) throw new Error(`No component above has a field ${field}`);
  if (Array.isArray(owner[field])) owner[field].push(part);
  else owner[field] = part;
}

type Handler = (event: TouchEvent, data?: string) => void;

function listen(node: Node, owners: Component[], method: string, props: NodeProps): void {
  const owner = owners.find((one) => method in one) as unknown as Record<string, Handler> | undefined;
  if (!owner) throw new Error(`No component answers to ${method}`);
  const button = node.getComponent(Button) ?? node.addComponent(Button);
  button.isSingle = !!props.single;
  button.isEager = !!props.eager;
  button.onClick = (event) => owner[method](event, props.clickData);
}
