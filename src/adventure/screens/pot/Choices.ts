/*
 * Fills a fixed set of labels with names and reports the index of the one tapped. Each `open`
 * replaces the callback, so one list serves several questions.
 */
import { AudioType } from '../../../core/enums/AudioType';
import { services } from '../../../core/services';
import { Component } from '../../../engine/scene/Component';
import type { Label } from '../../../engine/scene/ui/Label';

/** A list to choose one of; a tap beside it leaves all as it was. */
export class Choices extends Component {
  readonly options: Label[] = [];
  private taken: (index: number) => void = () => {};

  open(names: readonly string[], taken: (index: number) => void): void {
    this.taken = taken;
    this.node.active = true;
    // Spare labels are hidden with their parents; names beyond the number of labels do not appear.
    for (const [i, label] of this.options.entries()) {
      label.node.parent!.active = i < names.length;
      label.text = names[i] ?? '';
    }
  }

  /**
   * Closes before reporting, so the callback could open the list again.
   */
  pick(_: unknown, index: string): void {
    this.btn_closeMask();
    this.taken(Number(index));
  }

  btn_closeMask(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.node.active = false;
  }
}
