/*
 * Draws a piece's picture, rank frame and star, or the empty frame when there is no piece, and
 * skips the work if the same id and rank are already shown.
 */
import { DropType } from '../../../core/enums/DropType';
import { ViewUtil } from '../../../core/ViewUtil';
import { Component } from '../../../engine/scene/Component';
import type { Node } from '../../../engine/scene/Node';
import { GameResPath } from '../../../goods/GameResPath';

/**
 * Ranks 1 to 10 take frames 1 to 5, so this one stays free for the empty place.
 */
const emptyFrame = 6;

/** Two ranks share a colour; the better one has a star. */
export const colourOf = (rank: number): number => Math.ceil(rank / 2);
/**
 * Ranks 3 and 4 both have colour 2, and only 4 has the star.
 */
export const hasStar = (rank: number): boolean => rank % 2 === 0;

/** A piece of equipment in the frame of its rank. */
export class GearIcon extends Component {
  icon!: Node;
  star!: Node;
  private shown = '';

  show(piece: { id: number; rank: number } | null): void {
    const { icon, star, node } = this;
    // The word for no piece differs from the initial blank, so a first call with null still draws
    // the empty frame.
    const now = piece ? `${piece.id} ${piece.rank}` : 'none';
    if (now === this.shown) return;
    this.shown = now;
    icon.active = !!piece;
    star.active = !!piece && hasStar(piece.rank);
    const frame = piece ? colourOf(piece.rank) : emptyFrame;
    ViewUtil.setSingleSpriteFrame(node, `texture/adventureBox/maoxian_common_djdi_0${frame}`, 'game');
    if (piece)
      ViewUtil.setSingleSpriteFrame(
        icon,
        GameResPath.getDropIcByType(DropType.assignedEquip, [piece.id]),
        'game',
      );
  }
}
