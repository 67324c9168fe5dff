import { ownedSkin } from '../../../account/chefSkins';
import { AudioType } from '../../../core/enums/AudioType';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { smc } from '../../../core/smc';
import { UIID } from '../../../core/UIID';
import { ViewUtil } from '../../../core/ViewUtil';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';
import { AttConfigData } from '../../../tables/AttConfigData';
import { ChefConfigData } from '../../../tables/ChefConfigData';
import { AdventureMgr } from '../../rules/AdventureMgr';
import type { OfferCell } from './OfferCell';
import { skinReward } from './skinRewards';

const secondStall = 2;
const unowned = '#cfc4ba';
const enough = '#3f8a3a';
const tooLittle = '#d0452f';

/** Better ranks have lower numbers. */
const getTitleBg = (rank: number): string => `texture/ChefView/dengjilan${5 - rank}`;
const percent = (row: AttConfigData | null | undefined): string => `${Number(row?.typeValue ?? 0) / 100}%`;

/** Cloth buys the chefs' rarer clothes. */
export class AdventureClothChangeView extends Screen {
  spineRole!: Skeleton;
  spineRoleUp!: Skeleton;
  titleBg!: Node;
  levelName!: Label;
  chefName!: Label;
  readonly perList: Label[] = [];
  readonly memberList: OfferCell[] = [];
  priceNow!: Label;
  priceNext!: Label;
  priceNextNode!: Node;
  labelSkill!: Label;
  nowAttNum!: Label;
  nextAttNum!: Label;
  nextNode!: Node;
  consumeLabel!: Label;
  hasLabel!: Label;
  private datas: ChefConfigData[] = [];
  private curSelectIdx = 0;

  override start(): void {
    this.datas = ChefConfigData.getAllData().filter(({ price }) => price > 0);
    this.refresh();
  }

  private get cfg(): ChefConfigData {
    return this.datas[this.curSelectIdx];
  }
  private get cloth(): number {
    return smc.account.AccountModel.map.adventureInfo.cloth;
  }

  private refresh(): void {
    const { cfg, cloth } = this;
    this.showFigure();
    ViewUtil.setSingleSpriteFrame(this.titleBg, getTitleBg(cfg.rank), 'game');
    this.levelName.text = services.language.getLangByID(`skinRank.${cfg.rank}`);
    this.chefName.text = cfg.getName();
    for (const [i, label] of this.perList.entries()) label.text = `${Math.round(100 * cfg.rankValue[i])}%`;
    this.consumeLabel.text = `/${cfg.price}`;
    this.hasLabel.text = cloth;
    this.hasLabel.look = { ...this.hasLabel.look, color: cloth >= cfg.price ? enough : tooLittle };
    for (const [i, cell] of this.memberList.entries()) {
      cell.node.active = i < this.datas.length;
      if (cell.node.active) cell.show(this.datas[i], i === this.curSelectIdx);
    }
    this.refeshAttInfo();
  }

  private showFigure(): void {
    const { facilitieId, spineName } = this.cfg;
    const path = `spine/chef/${facilitieId}/${spineName}/${spineName}`;
    for (const [part, end] of [
      [this.spineRole, 'down'],
      [this.spineRoleUp, 'up'],
    ] as const) {
      part.figure = `${path}_${end}`;
      part.color = ownedSkin(smc.account.AccountModel.map, this.cfg) ? '#ffffff' : unowned;
      part.setAnimation(0, facilitieId === secondStall ? 'cooking1' : 'cooking', true);
    }
  }

  /** The dishes' price at the first two stars, whatever the skin has; the adventure skill as it is now. */
  private refeshAttInfo(): void {
    const { cfg } = this;
    const next = AttConfigData.getAttData(cfg.starAttId, 2);
    this.priceNow.text = percent(AttConfigData.getAttData(cfg.starAttId, 1));
    this.priceNext.text = percent(next);
    this.priceNextNode.active = !!next;
    const skill = cfg.getSkillNum();
    const better = cfg.getNextSkillNum();
    const rules = AdventureMgr.Instance;
    const amount = ({ attType, typeValue }: AttConfigData) =>
      rules.getAttNumDesc({ key: Number(attType), value: Number(typeValue) });
    this.labelSkill.text = skill ? rules.getSecondAttDesc(Number(skill.attType)) : '';
    this.nowAttNum.text = skill ? amount(skill) : '';
    this.nextNode.active = !!better;
    this.nextAttNum.text = better ? amount(better) : '';
  }

  onListSelected(_: unknown, index: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.curSelectIdx = Number(index);
    this.refresh();
  }

  btn_change(): void {
    services.audio.playEffect(AudioType.Sound_2);
    const { cfg } = this;
    if (this.cloth < cfg.price) return;
    smc.account.AccountModel.map.adventureInfo.cloth -= cfg.price;
    services.gui.open(UIID.CommonRewardGetView, {
      reward: [skinReward(cfg)],
      callback: () => this.isValid && this.refresh(),
    });
  }
}
