import { Component } from '../../engine/scene/Component';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { CloseButton } from './Button';
import { Darkness } from './Darkness';
import { lang } from './lang';
import { bright, warm } from './letters';

interface PanelProps extends NodeProps {
  /** The title's language key. */
  title?: string;
  /** Or the field that gets the title's label. */
  bindTitle?: string;
  /** The method that the cross calls; without it there is none. */
  close?: string;
  children?: Element | Element[];
}

/** A cream board in a wooden frame, with its title on a ribbon. */
export function Panel({ title, bindTitle, close, w = 660, h = 800, children, ...rest }: PanelProps): Element {
  return (
    <sprite picture="texture/ui/panel" w={w} h={h} blocks {...rest}>
      {children}
      {title || bindTitle ? <Ribbon edges={{ top: -42 }} title={title} bindTitle={bindTitle} /> : null}
      {close ? <CloseButton name="btn_close" edges={{ top: -20, right: -18 }} click={close} /> : null}
    </sprite>
  );
}

interface RibbonProps extends NodeProps {
  /** A language key, or the field that gets the label. */
  title?: string;
  bindTitle?: string;
  color?: 'red' | 'jade';
  size?: number;
}

const ends = 130;
const longest = 570;

/** Grows with a long title; only what is longer still gets smaller letters. */
class RibbonLength extends Component {
  least = 0;

  override start(): void {
    this.update();
  }

  override update(): void {
    const title = this.node.children[0];
    this.node.width = Math.min(longest, Math.max(this.least, title.width + ends));
    title.scale = Math.min(1, (longest - ends) / title.width || 1);
  }
}

/** The title of a board or a screen. */
export function Ribbon({
  title,
  bindTitle,
  color = 'red',
  size = 34,
  w = 420,
  ...rest
}: RibbonProps): Element {
  return (
    <sprite
      picture={color === 'red' ? 'texture/ui/ribbon' : 'texture/ui/ribbon_jade'}
      w={w}
      h={92}
      use={component(RibbonLength, { least: w })}
      {...rest}
    >
      <label
        name={bindTitle ?? 'title'}
        y={9}
        size={size}
        {...bright}
        bind={bindTitle}
        use={title ? lang(title) : []}
      />
    </sprite>
  );
}

/** Darkens what lies behind a pop-up, over the whole screen. */
export function Shade(props: NodeProps): Element {
  return (
    <sprite
      picture="texture/common/white"
      color="#2e1710"
      edges={{ left: -10, right: -10, top: -10, bottom: -10 }}
      blocks
      use={Darkness}
      {...props}
    />
  );
}

/** Heads a part of a board, between two strokes. */
export function Caption({ text, w = 520, ...rest }: NodeProps & { text: string }): Element {
  return (
    <node w={w} h={40} {...rest}>
      <sprite picture="texture/common/white" color="#e7c695" w={w} h={3} />
      <sprite picture="texture/ui/paper" color="#f3dcb4" w={Math.min(300, w - 80)} h={40} />
      <label w={Math.min(270, w - 110)} h={34} fit="shrink" size={25} color={warm} use={lang(text)} />
    </node>
  );
}
