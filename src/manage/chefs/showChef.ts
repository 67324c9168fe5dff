import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { chefFigure, cookingAnimation } from '../../restaurant/stalls/chefFigure';
import { AttConfigData } from '../../tables/AttConfigData';
import { attributeValueText } from '../../tables/attributeValueText';
import type { ChefConfigData } from '../../tables/ChefConfigData';
import { LangData } from '../../tables/LangData';

const skillTexts = 631000;

/** What tells of a chef on every screen. */
interface ChefParts {
  spineRole: Skeleton;
  spineRoleUp: Skeleton;
  titleBg: Node;
  chefName: Label;
  /** How often dishes come out at each level. */
  perList: readonly Label[];
  priceNow: Label;
  priceNextNode: Node;
  priceNext: Label;
  labelSkill: Label;
  nowAttNum: Label;
  nextNode: Node;
  nextAttNum: Label;
}

/** A better rank has a lower number in the pictures' names. */
export const rankPicture = (kind: string, rank: number): string => `texture/ChefView/${kind}${5 - rank}`;

/** Shows a chef at work in one of his skins, and how his dishes come out. */
export function showChef(parts: ChefParts, skin: ChefConfigData): void {
  for (const [figure, layer] of [
    [parts.spineRole, 'down'],
    [parts.spineRoleUp, 'up'],
  ] as const) {
    figure.figure = chefFigure(skin, layer);
    figure.setAnimation(0, cookingAnimation(skin.facilitieId), true);
  }
  ViewUtil.setSingleSpriteFrame(parts.titleBg, rankPicture('dengjilan', skin.rank), 'game');
  parts.chefName.text = skin.getName();
  for (const [i, label] of parts.perList.entries()) label.text = `${Math.round(100 * skin.rankValue[i])}%`;
}

/** Shows what a skin adds to the stall's prices at a star, and its skill for the hero as it is now. */
export function showWorth(parts: ChefParts, skin: ChefConfigData, star: number, hasNext = true): void {
  const bonus = (stars: number): string => {
    const row = AttConfigData.getAttData(skin.starAttId, stars);
    return row ? `${Number(row.typeValue) / 100}%` : '';
  };
  const next = hasNext ? bonus(star + 1) : '';
  parts.priceNow.text = bonus(star) || '0%';
  parts.priceNextNode.active = !!next;
  parts.priceNext.text = next;

  const amount = ({ attType, typeValue }: AttConfigData) =>
    attributeValueText(Number(attType), Number(typeValue));
  const skill = skin.getSkillNum();
  const better = skin.getNextSkillNum();
  parts.labelSkill.text = skill ? new LangData(skillTexts + Number(skill.attType)).getDesc() : '';
  parts.nowAttNum.text = skill ? amount(skill) : '';
  parts.nextNode.active = !!better;
  parts.nextAttNum.text = better ? amount(better) : '';
}
