import { BlockInput } from '../../engine/scene/ui/BlockInput';
import { ScreenLayer } from './ScreenLayer';
import type { ViewParams } from './ScreenView';

/** A layer whose screens keep touches from everything below. */
export class PopUpLayer extends ScreenLayer {
  readonly block: BlockInput;

  constructor(name: string) {
    super(name);
    this.block = this.node.addComponent(BlockInput);
    this.block.enabled = false;
  }

  protected override enter(view: ViewParams): void {
    this.block.enabled = true;
    super.enter(view);
  }

  protected override left(view: ViewParams): void {
    super.left(view);
    // With several pop-ups open, the last one out opens the way.
    this.block.enabled = !this.isEmpty;
  }
}
