import { BlockInput } from '../../engine/scene/ui/BlockInput';
import { createLayerNode, ScreenLayer } from './ScreenLayer';

/** A layer whose screens keep touches from everything below. */
export class PopUpLayer extends ScreenLayer {
  readonly block: BlockInput;
  /** Over the other pop-ups while the next one loads: a second tap must not pay for it again. */
  private readonly lid = createLayerNode('lid');

  constructor(name: string) {
    super(name);
    this.block = this.node.addComponent(BlockInput);
    this.block.enabled = false;
    this.lid.addComponent(BlockInput);
  }

  protected override changed(): void {
    // With several pop-ups open, the last one out opens the way.
    this.block.enabled = !this.isEmpty;
    if (!this.isLoading) this.lid.removeFromParent();
    else this.node.addChild(this.lid);
  }
}
