/*
 * Shows the treasures of one type at a time on a fixed set of cards, with treasure gold and the
 * summed bonuses. A tab click stores the type, and RefreshData turns it into the rows, cards,
 * shelves and scroll height; getItemById searches the same rows, so it answers for the tab last
 * drawn. start fills everything once, and afterwards three events each refresh one part: an
 * upgrade the sums, gold the counter, tools the red point.
 */
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import type { CountUp } from '../../core/looks/CountUp';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { TouchEvent } from '../../engine/scene/touch/TouchEvent';
import type { Label } from '../../engine/scene/ui/Label';
import type { ScrollView } from '../../engine/scene/ui/ScrollView';
import { attributeBonusText } from '../../tables/attributeBonusText';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { attributeAt, TreasureType } from './attributes';
import { openHunt } from './openHunt';
import { cardsInRow, rowHeight } from './shelves';
import type { TreasureItem } from './TreasureItem';
import type { TreasureTypeNav } from './TreasureTypeNav';

/** The cabinet in which treasures gather, found ones and their shadows. */
export class TreasureView extends Screen {
  labelGold!: CountUp;
  labelAttShop!: Label;
  labelAttAdven!: Label;
  btnHunt!: Node;
  redPoint!: Node;
  tipsNode!: Node;
  list!: ScrollView;
  listContent!: Node;
  readonly shelves: Node[] = [];
  /** On the shelf below the last treasures, which only a tall screen shows. */
  ornaments!: Node;
  readonly itemList: TreasureItem[] = [];
  readonly navList: TreasureTypeNav[] = [];

  private treasureType = TreasureType.Business;
  private treasureData: TreasureConfigData[] = [];

  override onLoad(): void {
    this.hear(GameEvent.TreasureUpgrade, this.refrehAtt);
    this.hear(GameEvent.TreasureGoldChange, this.refreshUI);
    this.hear(GameEvent.TreasureToolChange, this.refreshRedPoint);
  }

  override start(): void {
    this.RefreshData();
    this.refrehAtt();
    this.refreshUI();
    this.refreshRedPoint();
    if (smc.account.AccountModel.guideStep === Step.treasures)
      this.scheduleOnce(() => guide.point(this.btnHunt), 0.5);
  }

  RefreshData(): void {
    for (const tab of this.navList) tab.refreshUI(this.treasureType);
    this.treasureData = TreasureConfigData.getAllData().filter(({ type }) => type === this.treasureType);
    // Cards are reused from tab to tab: card i takes row i, and cards without a row are hidden.
    // getItemById counts on this shared index.
    for (const [i, card] of this.itemList.entries()) {
      const row = this.treasureData[i];
      card.node.active = !!row;
      if (row) card.SetData(row);
    }
    // Seven treasures take ceil(7 / 3) = 3 rows. Shelves 0 to 3 then stay visible, one more than
    // the filled ones, the ornaments stand at -4 * 265 + 40 = -1020, and the content is 3 * 265 =
    // 795 high, so the extra shelf adds nothing to scroll.
    const rows = Math.ceil(Math.min(this.treasureData.length, this.itemList.length) / cardsInRow);
    for (const [i, shelf] of this.shelves.entries()) shelf.active = i <= rows;
    this.ornaments.y = -(rows + 1) * rowHeight + 40;
    this.listContent.height = rows * rowHeight;
  }

  OnBtnTypeNavClick(_: TouchEvent, type = ''): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.treasureType = Number(type);
    this.RefreshData();
    // The new tab may be shorter than the old one, so its list starts from the top.
    this.list.toStart();
  }

  refreshUI(): void {
    this.labelGold.show(smc.account.AccountModel.treasureGold);
  }

  refreshRedPoint(): void {
    this.redPoint.active = smc.account.AccountModel.treasureTool > 0;
  }

  /** What treasures add to every price, and to every blow of the hero. */
  refrehAtt(): void {
    // Kept in hundredths of a percent, as in valueText: 250 is passed on as 2.5.
    const income = smc.account.AccountModel.treasureShopAdd;
    this.labelAttShop.text = services.language.getLangByID('treasure.tips6', income / 100);
    this.labelAttAdven.text = attributeBonusText(FightAttEnum.damageBoost, damageBoost());
  }

  btn_treasureHunt(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // The guide closes when passStep reports true; the garden opens either way.
    if (passStep(Step.treasures, Step.hunt)) guide.close();
    openHunt();
  }

  btn_tipsClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = !this.tipsNode.active;
  }

  override close(): void {
    super.close();
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
  }

  /** The card of a treasure, or the first one when another tab holds it. */
  getItemById(id: number): Node {
    // A missing id gives -1, which Math.max lifts to the first card.
    const index = this.treasureData.findIndex((row) => row.id === id);
    return this.itemList[Math.max(0, index)].node;
  }
}

/**
 * Sums the boost over unlocked treasures, each at its own level. A treasure of another type, one
 * without a table row or one with another attribute counts as 0, so values of 300 and 200 beside
 * an unrelated one give 500.
 */
function damageBoost(): number {
  return smc.account.AccountModel.map.saveTreasure
    .filter(({ isUnlock }) => isUnlock)
    .map(({ id, level }) => ({ level, row: TreasureConfigData.getDataById(id) }))
    .map(({ level, row }) => (row?.type === TreasureType.Adventure ? attributeAt(row, level) : null))
    .reduce((sum, att) => sum + (att?.kind === FightAttEnum.damageBoost ? att.value : 0), 0);
}
