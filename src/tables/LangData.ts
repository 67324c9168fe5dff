import { services } from '../core/services';
import { tableRow, text } from './TableRow';

export class Tablelanguage extends tableRow('language', { chs: text, tw: text, en: text }) {}

const columnOf: Readonly<Record<string, 'chs' | 'tw' | 'en' | undefined>> = { zh: 'chs', tw: 'tw', en: 'en' };

/** A text of the text table; made anew at each display, so that it follows the current language. */
export class LangData extends Tablelanguage {
  getDesc(): string {
    const column = columnOf[services.language.current];
    return (column && this[column]) ?? '';
  }

  replaceAll(value: string, pattern: string, replacement: string): string {
    return value.replace(new RegExp(pattern, 'g'), replacement);
  }
}
