/*
 * Draws one reward of the pass as open, locked, ahead or taken. PassReward builds the node and
 * binds its cell and lock into PassCell, whose show method then sets both from its flags.
 */
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import type { NodeProps } from '../../../engine/scene/prefab/elements';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { Cell, type RewardCell } from '../../../goods/Cell';

/** A reward of the pass, which may still be locked. */
export class PassCell extends Component {
  cell!: RewardCell;
  lockNode!: Node;

  /**
   * Being taken outranks the other two flags: show(true, true) hides the lock and keeps full
   * opacity. Pass isAhead separately to fade a cell that has no lock, or to show a lock without
   * fading.
   */
  show(isTaken: boolean, isLocked: boolean, isAhead = isLocked): void {
    this.cell.isTaken = isTaken;
    this.lockNode.active = isLocked && !isTaken;
    this.node.opacity = isAhead && !isTaken ? 0.75 : 1;
  }
}

export function PassReward(props: NodeProps): Element {
  return (
    <node w={100} h={100} use={PassCell} {...props}>
      <Cell w={100} bind="cell" />
      <sprite picture="texture/icon/lock" x={34} y={34} w={44} h={44} bindNode="lockNode" />
    </node>
  );
}
