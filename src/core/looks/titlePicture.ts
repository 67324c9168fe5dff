import { LanguageString } from '../language/LanguageString';
import { services } from '../services';

const drawnIn: readonly string[] = [LanguageString.zh, LanguageString.tw, LanguageString.en];

/** A title that is drawn as a picture, in the player's language if it is drawn in that. */
export function titlePicture(name: string): string {
  const { current } = services.language;
  const language = drawnIn.includes(current) ? current : LanguageString.zh;
  return `texture/common/${language}/${name}`;
}
