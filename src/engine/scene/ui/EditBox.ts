import { askText } from '../../services/textInput';
import { Button } from './Button';
import { Label } from './Label';

/** A label that the player can write into. */
export class EditBox extends Label {
  placeholder = '';
  maxLength = 20;
  onChange: ((text: string) => void) | null = null;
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
    this.value = this._value;
    const button = this.node.getComponent(Button) ?? this.node.addComponent(Button);
    button.onClick = () => void this.edit();
  }

  private async edit(): Promise<void> {
    const { value, placeholder, maxLength } = this;
    const typed = await askText({ value, placeholder, maxLength });
    if (typed === null || !this.isValid) return;
    this.value = typed;
    this.onChange?.(typed);
  }
}
