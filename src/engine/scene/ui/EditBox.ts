/*
 * A tap on the node's button asks for a text, which is tidied and shown; an empty value shows the
 * placeholder, fainter.
 */
import { askText } from '../../services/textInput';
import { Button } from './Button';
import { Label } from './Label';

/** A label that the player can write into. */
export class EditBox extends Label {
  placeholder = '';
  maxLength = 20;
  tidy: (text: string) => string = (text) => text;
  private _value = '';

  get value(): string {
    return this._value;
  }
  set value(value: string) {
    this._value = value;
    this.text = value || this.placeholder;
    this.node.opacity = value ? 1 : 0.55;
  }

  override onLoad(): void {
    // Runs the setter, so that an empty box shows its placeholder from the start.
    this.value = this._value;
    const button = this.node.getComponent(Button) ?? this.node.addComponent(Button);
    button.onClick = () => void this.edit();
  }

  private async edit(): Promise<void> {
    const { value, placeholder, maxLength, tidy } = this;
    const typed = await askText({ value, placeholder, maxLength, tidy });
    // Null keeps the old value; the box may also have gone while the player typed.
    if (typed === null || !this.isValid) return;
    this.value = tidy(typed);
  }
}
