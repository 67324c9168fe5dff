import { Screen } from '../../core/screens/Screen';
import type { Label } from '../../engine/scene/ui/Label';

interface Question {
  /** In the player's language. */
  tips: string;
  confirm?: (() => void) | null;
  cancle?: (() => void) | null;
}

/** Asks before something happens. */
export class BaseConfirmVIew extends Screen {
  tipsLabel!: Label;
  private question!: Question;

  onAdded(question: Question): void {
    this.question = question;
    this.tipsLabel.text = question.tips;
  }

  btn_confirm(): void {
    this.answer(this.question.confirm);
  }
  btn_cancle(): void {
    this.answer(this.question.cancle);
  }

  /** Closes first, so that the action can open this dialog again. */
  private answer(action: Question['confirm']): void {
    this.leave();
    action?.();
  }
}
