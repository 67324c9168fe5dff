import type { Element, Use } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { FirstMoment } from '../../engine/scene/ui/FirstMoment';
import { Shade } from './Panel';
import { PopUp } from './PopUp';

interface Props {
  name: string;
  /** How it comes and goes, if in a way of its own. */
  motion?: new () => PopUp;
  /** The screen's component. */
  use: Use;
  /** The method that a tap beside the board calls. */
  close?: string;
  children?: Element | Element[];
}

/** A whole screen with a board over the darkened game, which comes and goes softly. */
export function PopUpScreen({ name, use, close, motion = PopUp, children }: Props): Element {
  return (
    <node name={name} edges={whole} use={[use, motion, FirstMoment]} melts>
      <Shade bindNode="shade" />
      {close ? <node name="beside" edges={whole} click={close} leaves /> : null}
      <node name="board" edges={whole} bindNode="board">
        {children}
      </node>
    </node>
  );
}
