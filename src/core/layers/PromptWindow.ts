/*
 * Fills a question window from the settings it was opened with, and runs one of two callbacks when
 * a button is tapped. ScreenView hands the settings to `onAdded`, which has to come before any tap
 * because `onTouchEnd` reads what it stored.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import { services } from '../services';
import { UIID } from '../UIID';

/** Language keys for the texts, and what the buttons do. */
export interface PromptSettings {
  title: string;
  content: string;
  okWord?: string;
  cancelWord?: string;
  okFunc?: () => void;
  cancelFunc?: () => void;
  needCancel?: boolean;
}

/** Asks the player one question. */
export class PromptWindow extends Component {
  lab_title!: Label;
  lab_content!: Label;
  lab_ok!: Label;
  lab_cancel!: Label;
  btn_cancel!: Node;
  private settings!: PromptSettings;

  onAdded(settings: PromptSettings): void {
    this.settings = settings;
    const { language } = services;
    this.lab_title.text = language.getLangByID(settings.title);
    this.lab_content.text = language.getLangByID(settings.content);
    this.lab_ok.text = language.getLangByID(settings.okWord ?? 'common.common_prompt_ok');
    this.lab_cancel.text = language.getLangByID(settings.cancelWord ?? 'common.common_prompt_cancal');
    this.btn_cancel.active = !!settings.needCancel;
  }

  onTouchEnd(_event: unknown, button?: string): void {
    // Leaves before the callback runs: a callback that opens another prompt then need not queue
    // behind this one, unless an `onBeforeRemove` holds it back.
    services.gui.remove(UIID.Window);
    // Anything but 'ok' counts as a refusal, a missing `button` included.
    if (button === 'ok') this.settings.okFunc?.();
    else this.settings.cancelFunc?.();
  }
}
