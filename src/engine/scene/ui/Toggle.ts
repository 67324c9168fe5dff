import { Component } from '../Component';
import { Button } from './Button';

/** A switch with a mark that shows while it is on; in a group, exactly one is on. */
export class Toggle extends Component {
  /** Told at every change, on or off. */
  onChange: ((toggle: Toggle) => void) | null = null;
  data = '';
  group: ToggleGroup | null = null;
  private _isChecked = false;

  get isChecked(): boolean {
    return this._isChecked;
  }
  set isChecked(value: boolean) {
    if (value === this._isChecked) return;
    this._isChecked = value;
    this.show();
    if (value) this.group?.switchedOn(this);
    this.onChange?.(this);
  }

  /** Sets the state without telling anyone. */
  setIsCheckedWithoutNotify(value: boolean): void {
    this._isChecked = value;
    this.show();
  }

  override onLoad(): void {
    this.group = this.node.parent?.getComponent(ToggleGroup) ?? null;
    const button = this.node.getComponent(Button) ?? this.node.addComponent(Button);
    button.onClick = () => {
      if (this.group && this._isChecked) return;
      this.isChecked = !this._isChecked;
    };
    this.show();
  }

  private show(): void {
    const mark = this.node.getChildByName('on');
    const rest = this.node.getChildByName('off');
    if (mark) mark.active = this._isChecked;
    if (rest) rest.active = !this._isChecked;
  }
}

/** On the parent of toggles: switching one on switches the others off. */
export class ToggleGroup extends Component {
  switchedOn(toggle: Toggle): void {
    for (const child of this.node.children) {
      const other = child.getComponent(Toggle);
      if (other && other !== toggle) other.isChecked = false;
    }
  }
}
