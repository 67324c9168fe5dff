import { skeleton } from '../../services/skeletons';
import type { Component } from '../Component';
import { Node } from '../Node';
import { Align, type Edges } from '../ui/Align';
import { BlockInput } from '../ui/BlockInput';
import { Cover } from '../ui/Cover';
import { EditBox } from '../ui/EditBox';
import { Label, RichText, type TextLook } from '../ui/Label';
import { Layout } from '../ui/Layout';
import { ListView } from '../ui/ListView';
import { Mask } from '../ui/Mask';
import { ScrollView } from '../ui/ScrollView';
import { Skeleton } from '../ui/Skeleton';
import { type FillFrom, Sprite, type SpriteType } from '../ui/Sprite';
import { Toggle, ToggleGroup } from '../ui/Toggle';
import type { Prefab, Use } from './Prefab';

/** What every element takes. */
export interface NodeProps {
  name?: string;
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  /** 0 to 1 from the left and from the bottom; the middle when absent. */
  anchor?: [number, number];
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  opacity?: number;
  active?: boolean;
  /** Distances to the parent's edges. */
  edges?: Edges;
  /** Components of the game on this node. */
  use?: Use | Use[];
  /** The field, of a component on a node above, that gets this part: its component, or the node when it has none. */
  bind?: string;
  /** The same, for the node itself. */
  bindNode?: string;
  /** The method, of a component here or above, that a tap calls. */
  click?: string;
  clickData?: string;
  /** The tap leaves the screen or board; the Escape key does the same. */
  leaves?: boolean;
  /** Who taps on in one place means it once only: for what spends something scarce or decides for good. */
  single?: boolean;
  /** Who taps on when it comes under his finger means it, too. */
  eager?: boolean;
  /** What a tap on it, or on anything in it, changes melts into what comes. */
  melts?: boolean;
  /** Its picture comes and goes softly when it is switched on and off. */
  fades?: boolean;
  /** Drawn as a layer of its own, for what moves as a whole. */
  layer?: boolean;
  /** Keeps touches from what lies below. */
  blocks?: boolean;
}

export interface SpriteProps extends NodeProps {
  picture?: string;
  type?: SpriteType;
  fillFrom?: FillFrom;
  fillRange?: number;
  color?: string;
  grayscale?: boolean;
}

export interface CoverProps extends NodeProps {
  color?: string;
}

export interface LabelProps extends NodeProps, Partial<TextLook> {
  text?: string | number;
}

export interface SkeletonProps extends NodeProps {
  /** The figure's path; without it the game sets the data later. */
  figure?: string;
  skin?: string;
  animation?: string;
  loop?: boolean;
  timeScale?: number;
}

export interface LayoutProps extends NodeProps {
  direction?: Layout['direction'];
  gap?: number | [number, number];
  padding?: number;
  columns?: number;
  fitsNode?: boolean;
  soft?: boolean;
}

export interface ScrollProps extends NodeProps {
  horizontal?: boolean;
  vertical?: boolean;
}

export interface ListProps extends ScrollProps {
  template: Prefab;
  cell: [number, number];
  columns?: number;
  gap?: number;
}

export interface ToggleProps extends NodeProps {
  checked?: boolean;
  data?: string;
}

export interface EditBoxProps extends LabelProps {
  placeholder?: string;
  maxLength?: number;
}

export function placeNode(node: Node, props: NodeProps): void {
  const { x = 0, y = 0, w = 0, h = 0, anchor, scale = 1, angle = 0, opacity = 1, active = true } = props;
  node.setPosition(x, y);
  node.setSize(w, h);
  if (anchor) [node.anchorX, node.anchorY] = anchor;
  node.scaleX = props.scaleX ?? scale;
  node.scaleY = props.scaleY ?? scale;
  node.angle = angle;
  node.opacity = opacity;
  node.active = active;
  if (props.edges) node.addComponent(Align).edges = props.edges;
  node.fades = props.fades ?? false;
  node.isLayer = props.layer ?? false;
  node.isWayOut = props.leaves ?? false;
  node.melts = props.melts ?? false;
  if (props.blocks) node.addComponent(BlockInput);
}

/** Takes the props that are given over into a component. */
function fill<T extends object>(target: T, props: object, keys: (keyof T)[]): T {
  const given = props as Partial<T>;
  for (const key of keys) if (given[key] !== undefined) target[key] = given[key];
  return target;
}

function look(props: LabelProps): Partial<TextLook> {
  const keys = ['size', 'color', 'outline', 'align', 'lineHeight', 'fit', 'ticking', 'capital'] as const;
  return Object.fromEntries(keys.filter((key) => key in props).map((key) => [key, props[key]]));
}

function text<T extends Label>(label: T, props: LabelProps): T {
  label.look = look(props);
  if (props.text !== undefined) label.text = props.text;
  return label;
}

function scroll<T extends ScrollView>(view: T, props: ScrollProps): T {
  view.node.addComponent(Mask);
  view.node.hem = 6;
  return fill(view, { vertical: !props.horizontal, ...props }, ['horizontal', 'vertical']);
}

/** Each element adds what makes it that element and answers the component that a `bind` hands over. */
export const elements = {
  node: (): Component | null => null,
  sprite(node: Node, props: SpriteProps) {
    const sprite = node.addComponent(Sprite);
    sprite.fitsNode = !props.w && !props.h;
    if (props.picture) sprite.picture = props.picture;
    fill(sprite, props, ['type', 'fillFrom', 'fillRange', 'color', 'grayscale']);
    if (!props.type && sprite.frame?.slice) sprite.type = 'sliced';
    return sprite;
  },
  cover: (node: Node, props: CoverProps) => fill(node.addComponent(Cover), props, ['color']),
  label: (node: Node, props: LabelProps) => text(node.addComponent(Label), props),
  rich: (node: Node, props: LabelProps) => text(node.addComponent(RichText), props),
  skeleton(node: Node, props: SkeletonProps) {
    const figure = node.addComponent(Skeleton);
    if (props.figure) figure.data = skeleton(props.figure);
    if (props.skin) figure.setSkin(props.skin);
    if (props.animation) figure.setAnimation(0, props.animation, props.loop ?? true);
    return fill(figure, props, ['timeScale']);
  },
  layout(node: Node, props: LayoutProps) {
    const layout = fill(node.addComponent(Layout), props, [
      'direction',
      'padding',
      'columns',
      'fitsNode',
      'soft',
    ]);
    const { gap = 0 } = props;
    [layout.gapX, layout.gapY] = typeof gap === 'number' ? [gap, gap] : gap;
    return layout;
  },
  mask: (node: Node) => node.addComponent(Mask),
  scroll: (node: Node, props: ScrollProps) => scroll(node.addComponent(ScrollView), props),
  list(node: Node, props: ListProps, instantiate: (prefab: Prefab) => Node) {
    const list = scroll(node.addComponent(ListView), props);
    list.content = node.addChild(new Node('content'));
    list.content.setSize(node.width, node.height);
    [list.cellWidth, list.cellHeight] = props.cell;
    list.makeCell = () => instantiate(props.template);
    return fill(list, props, ['columns', 'gap']);
  },
  toggles: (node: Node) => node.addComponent(ToggleGroup),
  toggle(node: Node, props: ToggleProps) {
    const toggle = fill(node.addComponent(Toggle), props, ['data']);
    toggle.setIsCheckedWithoutNotify(props.checked ?? false);
    return toggle;
  },
  editbox: (node: Node, props: EditBoxProps) =>
    fill(text(node.addComponent(EditBox), props), props, ['placeholder', 'maxLength']),
} as const;

/** The elements by name with their props, for JSX. */
export interface Elements {
  node: NodeProps;
  sprite: SpriteProps;
  cover: CoverProps;
  label: LabelProps;
  rich: LabelProps;
  skeleton: SkeletonProps;
  layout: LayoutProps;
  mask: NodeProps;
  scroll: ScrollProps;
  list: ListProps;
  toggles: NodeProps;
  toggle: ToggleProps;
  editbox: EditBoxProps;
}
