import { services } from '../core/services';
import { tableRow, text } from './TableRow';

export class Tablelanguage extends tableRow('language', { chs: text, tw: text, en: text }) {}

/** Languages without a column of their own read the English one. */
const columnOf: Readonly<Record<string, 'chs' | 'tw' | undefined>> = { zh: 'chs', tw: 'tw' };

/** A text of the text table; made anew at each display, so that it follows the current language. */
export class LangData extends Tablelanguage {
  getDesc(): string {
    return this[columnOf[services.language.current] ?? 'en'] ?? '';
  }

  replaceAll(value: string, pattern: string, replacement: string): string {
    return value.replace(new RegExp(pattern, 'g'), replacement);
  }
}
