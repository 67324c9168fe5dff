import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';

/** How every pop-up comes and goes: quick and soft, and never in the player's way. */
export class PopUp extends Component {
  shade!: Node;
  board!: Node;
  /** Seconds for which the picture stays when the pop-up has left. */
  protected parting = 0.2;

  override onLoad(): void {
    const { board } = this;
    board.opacity = 0;
    tween(board).to(0.12, { opacity: 1 }).start();
  }

  /** By now the board has stretched to the screen, which it does by its size and scale. */
  override start(): void {
    this.board.scale = 0.88;
    tween(this.board).to(0.24, { scale: 1 }, { easing: 'backOut' }).start();
  }

  /** For the game the pop-up is over at once; its picture fades over whatever comes next. */
  leave(): void {
    const { node, shade, board } = this;
    node.freeze();
    // Another pop-up may be on its way and take the darkness over.
    tween(shade).delay(0.06).to(0.14, { opacity: 0 }).start();
    tween(board).to(0.14, { scale: 0.94, opacity: 0 }, { easing: 'quadIn' }).start();
    tween(node)
      .delay(this.parting)
      .call(() => node.destroy())
      .start();
  }
}
