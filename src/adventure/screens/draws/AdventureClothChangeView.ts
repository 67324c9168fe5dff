/*
 * Runs the exchange of cloth for skins. The skins on sale are gathered once at the start, and
 * curSelectIdx points at the one shown large. Selecting an offer or closing the reward pop-up
 * leads to refresh, which redraws the whole screen from the account and that index. The purchase
 * itself, with its check of the cloth, lies in buyForCloth.
 */
import { ownedSkin } from '../../../account/chefSkins';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Skeleton } from '../../../engine/scene/ui/Skeleton';
import { showChef, showWorth } from '../../../manage/chefs/showChef';
import { ChefConfigData } from '../../../tables/ChefConfigData';
import { buyForCloth } from '../../rules/skinRewards';
import type { OfferCell } from './OfferCell';

const unowned = '#cfc4ba';
/**
 * Having exactly the price counts as enough, just as in buyForCloth: 80 cloth against a price of
 * 80 shows green and can be spent.
 */
const enough = '#3f8a3a';
const tooLittle = '#d0452f';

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
  /**
   * Index into datas and memberList alike. It survives a purchase, so the same skin stays chosen.
   */
  private curSelectIdx = 0;

  /**
   * A price of 0 marks a skin that cloth can't buy. At least one skin must remain, since refresh
   * reads the chosen one without a check.
   */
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
    showChef(this, cfg);
    const color = ownedSkin(smc.account.AccountModel.map, cfg) ? '#ffffff' : unowned;
    for (const figure of [this.spineRole, this.spineRoleUp]) figure.color = color;
    // The prices of the first star, whatever the player's own skin has.
    showWorth(this, cfg, 1);
    this.levelName.text = services.language.getLangByID(`skinRank.${cfg.rank}`);
    this.consumeLabel.text = `/${cfg.price}`;
    this.hasLabel.text = cloth;
    // The look is replaced by a copy, so that the label keeps its other settings while the colour
    // changes.
    this.hasLabel.look = { ...this.hasLabel.look, color: cloth >= cfg.price ? enough : tooLittle };
    for (const [i, cell] of this.memberList.entries()) {
      cell.node.active = i < this.datas.length;
      if (cell.node.active) cell.show(this.datas[i], i === this.curSelectIdx);
    }
  }

  onListSelected(_: unknown, index: string): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.curSelectIdx = Number(index);
    this.refresh();
  }

  btn_change(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The cloth is already deducted when a reward comes back; on null nothing has changed.
    const reward = buyForCloth(smc.account.AccountModel.map, this.cfg);
    if (!reward) return void services.gui.toast('addmoney.tips16', true);
    services.gui.open(UIID.CommonRewardGetView, {
      reward: [reward],
      // This screen may be gone by the time the pop-up closes, and its nodes must not be touched
      // then.
      callback: () => this.isValid && this.refresh(),
    });
  }
}
