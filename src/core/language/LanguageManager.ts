import { EventBus } from '../../engine/services/EventBus';
import { LanguageLabel } from '../looks/lang';
import { services } from '../services';
import { LanguageEvent, LanguageString } from './LanguageString';

/** Groups of texts by key. */
export type KeyPack = Record<string, Record<string, string>>;

/** Texts that the game asks for and that belong to no pack, in every language's stead. */
const missing: Record<string, string> = {
  'loadingTips.netLoadError': '网络加载失败，请重试\nNetwork error, please try again',
};

/** The language of the run and the texts of the screens. */
export class LanguageManager extends EventBus<Record<LanguageEvent, string>> {
  current = '';
  languages: string[] = Object.values(LanguageString);
  private pack: KeyPack = {};
  private packFolder = '';
  private pictureFolder = '';

  set supportLanguages(codes: string[]) {
    this.languages = codes;
  }

  isExist(code: string): boolean {
    return this.languages.includes(code);
  }

  getNextLang(): string {
    return this.languages[(this.languages.indexOf(this.current) + 1) % this.languages.length];
  }

  setAssetsPath(packFolder?: string, pictureFolder?: string): void {
    this.packFolder = packFolder || this.packFolder;
    this.pictureFolder = pictureFolder || this.pictureFolder;
  }

  /** Calls back with true once the language is in force, with false when nothing changed. */
  setLanguage(wanted: string, done: (changed: boolean) => void): void {
    let code = (wanted || LanguageString.zh).toLowerCase();
    if (!this.isExist(code)) {
      console.warn(`The language ${code} is not supported`);
      code = LanguageString.zh;
    }
    if (code === this.current) {
      done(false);
      return;
    }
    this.load(code).then(
      (pack) => {
        console.info(`Language: ${code}`);
        this.pack = pack;
        this.current = code;
        for (const label of LanguageLabel.shown) label.refresh();
        this.dispatchEvent(LanguageEvent.CHANGE, code);
        done(true);
      },
      (error) => {
        console.error(error);
        done(false);
      },
    );
  }

  loadLanguageAssets(code: string, callback: (error: unknown, code?: string) => void): void {
    const lower = code.toLowerCase();
    this.load(lower).then(() => callback(null, lower), callback);
  }

  releaseLanguageAssets(code: string): void {
    const lower = code.toLowerCase();
    services.res.release(`${this.packFolder}/${lower}`);
    this.dispatchEvent(LanguageEvent.RELEASE_RES, lower);
  }

  /** The text of a key such as "common.time", with the arguments in the places {0}, {1}... */
  getLangByID(key: string, ...args: unknown[]): string {
    const dot = key.indexOf('.');
    const text = this.pack[key.slice(0, dot)]?.[key.slice(dot + 1)] ?? missing[key] ?? key;
    return this.getLangString(text, ...args);
  }

  /** All texts of the pack, one after the other. */
  get texts(): string {
    return Object.values(this.pack)
      .flatMap(Object.values<string>)
      .join('');
  }

  /** A place without an argument stays empty. */
  getLangString(text: string, ...args: unknown[]): string {
    // Every other part is the number of a place.
    return text.split(/\{(\d+)\}/).reduce((line, part, i) => {
      const next = i % 2 ? String(args[Number(part)] ?? '') : part;
      return runsOn(line, next) ? `${line} ${next}` : line + next;
    });
  }

  private async load(code: string): Promise<KeyPack> {
    await services.res.loadDir('resources', `${this.pictureFolder}/${code}`);
    return services.res.loadJson<KeyPack>('resources', `${this.packFolder}/${code}`);
  }
}

/** Whether Latin words or numbers would run into each other, as "Deep-fry" and "1"; others are written without spaces. */
const runsOn = (line: string, next: string): boolean => /([a-z]{2}|%)$/i.test(line) && /^[a-z\d]/i.test(next);
