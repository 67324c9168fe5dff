import { ownedSkin } from '../../account/chefSkins';
import { neighbours } from '../../account/neighbours';
import type { SaveChefSkin } from '../../account/save/restaurant';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { GameResPath } from '../../core/GameResPath';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { AttConfigData } from '../../tables/AttConfigData';
import { attributeValueText } from '../../tables/attributeValueText';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { LangData } from '../../tables/LangData';
import { rankPicture } from './ChefItem';
import { canRaiseStar, starCost } from './rules';

const rankNames = ['', '黄', '玄', '地', '天'];
/** The chef of the second stall cooks with a motion of his own. */
const secondStall = 2;
const effectTime = 0.5;
const skillTexts = 631000;

const percent = (row: AttConfigData | null | undefined): string => `${Number(row?.typeValue ?? 0) / 100}%`;
const skillText = ({ attType, typeValue }: AttConfigData): string =>
  attributeValueText(Number(attType), Number(typeValue));

/** What one skin of a chef is worth, and its next star. */
export class ChefInfoNodeCtr extends Hearing {
  spineRole!: Skeleton;
  spineRoleUp!: Skeleton;
  titleBg!: Node;
  levelName!: Label;
  chefName!: Label;
  starContent!: LevelStars;
  unlockNode!: Node;
  chipSp!: Node;
  progress!: Sprite;
  progressLabel!: Label;
  btnMax!: Node;
  lockedNode!: Node;
  btngoUnlock!: Node;
  priceNode!: Node;
  priceNow!: Label;
  priceNextNode!: Node;
  priceNext!: Label;
  readonly perList: Label[] = [];
  labelSkill!: Label;
  nowAttNum!: Label;
  nextNode!: Node;
  nextAttNum!: Label;
  spine!: Skeleton;

  private cfg!: ChefConfigData;
  private skinInfo: SaveChefSkin | undefined;

  override onLoad(): void {
    // A new star, or what the draws and the store bring while they lie over this screen.
    this.hear(GameEvent.RefreshChefItem, () => {
      if (this.cfg) this.refresh();
    });
  }

  SetData(skinId: number): void {
    this.cfg = ChefConfigData.getDataById(skinId)!;
    const { cfg } = this;
    this.showFigure();
    ViewUtil.setSingleSpriteFrame(this.titleBg, rankPicture('dengjilan', cfg.rank), 'game');
    ViewUtil.setSingleSpriteFrame(
      this.chipSp,
      GameResPath.getDropIcByType(DropType.chefShard) + skinId,
      'game',
    );
    this.levelName.text = rankNames[cfg.rank] ?? '';
    this.chefName.text = cfg.getName();
    for (const [i, label] of this.perList.entries()) label.text = `${Math.round(100 * cfg.rankValue[i])}%`;
    this.refresh();
  }

  private refresh(): void {
    this.skinInfo = ownedSkin(smc.account.AccountModel.map, this.cfg);
    for (const figure of [this.spineRole, this.spineRoleUp])
      figure.color = this.skinInfo ? '#ffffff' : '#8c8078';
    this.refreshStar();
    this.refeshAttInfo();
  }

  private showFigure(): void {
    const { facilitieId: stall, spineName } = this.cfg;
    for (const [figure, layer] of [
      [this.spineRole, 'down'],
      [this.spineRoleUp, 'up'],
    ] as const) {
      figure.figure = `spine/chef/${stall}/${spineName}/${spineName}_${layer}`;
      figure.setAnimation(0, stall === secondStall ? 'cooking1' : 'cooking', true);
    }
  }

  private refreshStar(): void {
    const { skinInfo: skin } = this;
    const cost = skin ? starCost(skin) : null;
    this.starContent.node.active = !!skin;
    this.lockedNode.active = !skin;
    this.btngoUnlock.active = !skin;
    this.btnMax.active = !!skin && cost === null;
    this.unlockNode.active = cost !== null;
    if (skin) this.starContent.show(skin.startLevel);
    if (!skin || cost === null) return;
    this.progressLabel.text = `${skin.chips}/${cost}`;
    this.progress.fillRange = Math.min(1, skin.chips / cost);
  }

  private refeshAttInfo(): void {
    const { cfg, skinInfo: skin } = this;
    const bonus = (stars: number) => AttConfigData.getAttData(cfg.starAttId, stars);
    const nextBonus = skin && starCost(skin) !== null ? bonus(skin.startLevel + 1) : null;
    this.priceNode.active = !!skin;
    this.priceNow.text = percent(skin && bonus(skin.startLevel));
    this.priceNextNode.active = !!nextBonus;
    this.priceNext.text = percent(nextBonus);

    const skill = cfg.getSkillNum();
    const nextSkill = cfg.getNextSkillNum();
    this.labelSkill.text = skill ? new LangData(skillTexts + Number(skill.attType)).getDesc() : '';
    this.nowAttNum.text = skill ? skillText(skill) : '';
    this.nextNode.active = !!nextSkill;
    this.nextAttNum.text = nextSkill ? skillText(nextSkill) : '';
  }

  onBtnUpgradeClick(): void {
    const { skinInfo: skin } = this;
    if (!skin) return;
    if (!canRaiseStar(skin)) {
      services.audio.playEffect(AudioType.Sound_2);
      services.gui.open(UIID.AddItemTipsView, [DropType.chefShard, skin.chips]);
      return;
    }
    services.audio.playEffect(AudioType.Sound_5);
    skin.chips -= starCost(skin)!;
    skin.startLevel++;
    services.message.dispatchEvent(GameEvent.RefreshRedPoint);
    neighbours.adventure.setTotalAttNum();
    services.message.dispatchEvent(GameEvent.ChefUpgrade, this.cfg.facilitieId);
    services.message.dispatchEvent(GameEvent.RefreshChefItem);
    this.spine.node.active = true;
    this.spine.setAnimation(0, 'animation', false);
    this.unschedule(this.endEffect);
    this.scheduleOnce(this.endEffect, effectTime);
  }

  private readonly endEffect = (): void => {
    this.spine.node.active = false;
  };

  onBtnGoUnlockClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    services.gui.open(UIID.AddItemTipsView, [DropType.chefSkin, 0]);
  }
}
