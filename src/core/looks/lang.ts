import { Component } from '../../engine/scene/Component';
import { component, type Use } from '../../engine/scene/prefab/Prefab';
import { Label } from '../../engine/scene/ui/Label';
import { services } from '../services';

/** Shows the text of a language key on its label, in the current language. */
export class LanguageLabel extends Component {
  /** The labels on the screen, for a change of language. */
  static readonly shown = new Set<LanguageLabel>();
  key = '';

  override onEnable(): void {
    LanguageLabel.shown.add(this);
    this.refresh();
  }
  override onDisable(): void {
    LanguageLabel.shown.delete(this);
  }

  refresh(): void {
    const label = this.getComponent(Label);
    if (label) label.text = services.language.getLangByID(this.key);
  }
}

/** Binds a label to a language key: `<label use={lang('loading.start')} />`. */
export function lang(key: string): Use {
  return component(LanguageLabel, { key });
}
