import type { Node } from '../../engine/scene/Node';
import { LanguageString } from '../language/LanguageString';
import { services } from '../services';
import { ViewUtil } from '../ViewUtil';

const drawnIn: readonly string[] = [LanguageString.zh, LanguageString.tw, LanguageString.en];

/** Shows a title that is drawn as a picture, in the player's language if it is drawn in that. */
export function showTitlePicture(node: Node, name: string): void {
  const { current } = services.language;
  const language = drawnIn.includes(current) ? current : LanguageString.zh;
  ViewUtil.setSingleSpriteFrame(node, `texture/common/${language}/${name}`, 'game');
}
