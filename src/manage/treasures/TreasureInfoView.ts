/*
 * Shows one treasure and sells its next star. onAdded takes the id and fills in what stays fixed,
 * while RefreshUI draws what depends on the saved record, either as owned or as locked. Upgrades,
 * new finds and changes of treasure gold lead back into these methods, so the record in the
 * account stays the source of what is displayed.
 */
import type { SaveTreasure } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { priceLook } from '../../goods/Price';
import { byId } from '../../tables/lists';
import { TreasureConfigData } from '../../tables/TreasureConfigData';
import { attributeAt, attributeNameOf, valueText } from './attributes';
import { openHunt } from './openHunt';
import { priceOfStar, raise } from './stars';

/** One treasure: what it does, and what its next star costs. */
export class TreasureInfoView extends Screen {
  textName!: Label;
  textDesc!: Label;
  icon!: Node;
  labelAttDesc!: Label;
  startContent!: LevelStars;
  textPrice!: Label;
  nextPriceNode!: Node;
  textNextPrice!: Label;
  textGold!: Label;
  btnUplevel!: Node;
  btnMax!: Node;
  btnUnlock!: Node;
  labelUnlockTips!: Label;
  spineUp!: Skeleton;

  private treasureId = 0;
  private cfg!: TreasureConfigData;
  /**
   * Price of the next star as last shown; RefershGold compares the purse with it.
   */
  private consumeNum = 0;

  onAdded(id: number): void {
    this.treasureId = id;
    // The id has to be in the table, as the row is used at once without a check. RefreshUI needs
    // it too, so it is called last.
    this.cfg = TreasureConfigData.getDataById(id)!;
    this.textName.text = this.cfg.getName();
    this.textDesc.text = this.cfg.getDesc();
    // Many have nothing to add to their name.
    this.textDesc.node.active = this.textDesc.text !== this.textName.text;
    ViewUtil.setSingleSpriteFrame(this.icon, `texture/treasureIcon/treasure_${id}`, 'game');
    this.labelAttDesc.text = attributeNameOf(this.cfg);
    this.RefreshUI();
  }

  override onLoad(): void {
    this.hear(GameEvent.TreasureGoldChange, this.RefershGold);
    this.hear(GameEvent.TreasureUnlock, this.RefreshUI);
    this.spineUp.setCompleteListener(() => {
      this.spineUp.node.active = false;
    });
  }

  /**
   * Looked up on each use instead of being kept, so the methods work with the account's present
   * state.
   */
  private get record(): SaveTreasure | undefined {
    return byId(smc.account.AccountModel.map.saveTreasure, this.treasureId);
  }

  RefreshUI(): void {
    const { record } = this;
    // Without a record the panel keeps whatever it showed before.
    if (!record) return;
    this.startContent.show(record.level);
    if (record.isUnlock) this.showOwned(record.level);
    else this.showLocked();
  }

  /**
   * At level 2 the left value is that of level 2 and the right one that of level 3, both written
   * in the kind of the present value. When priceOfStar gives null, the upgrade button and the next
   * value are hidden and the old price stays unused.
   */
  private showOwned(level: number): void {
    const { cfg } = this;
    const price = priceOfStar(cfg, level);
    this.btnUnlock.active = false;
    this.labelUnlockTips.node.active = false;
    this.btnMax.active = level >= cfg.maxStars;
    // Without a price there is nothing to sell.
    this.btnUplevel.active = price !== null;
    this.nextPriceNode.active = price !== null;
    const now = attributeAt(cfg, level);
    if (!now) return;
    this.textPrice.text = valueText(now.kind, now.value);
    if (price === null) return;
    this.textNextPrice.text = valueText(now.kind, attributeAt(cfg, level + 1)?.value ?? 0);
    this.consumeNum = price;
    this.textGold.text = `x${price}`;
    this.RefershGold();
  }

  /**
   * Hides the parts that showOwned may have left on. A treasure whose limit is met offers the way
   * to the hunt; otherwise the description of the limit takes the button's place.
   */
  private showLocked(): void {
    const account = smc.account.AccountModel;
    const { getLimit } = this.cfg;
    const canBeFound = account.checkUnlockByLimit(getLimit);
    for (const part of [this.btnUplevel, this.nextPriceNode, this.btnMax]) part.active = false;
    this.btnUnlock.active = canBeFound;
    this.labelUnlockTips.node.active = !canBeFound;
    if (!canBeFound) this.labelUnlockTips.text = account.GetDescByLimitType(getLimit);
    this.textPrice.text = '0%';
  }

  RefershGold(): void {
    // Having exactly the price is enough: at a price of 50, a purse of 50 counts as sufficient and
    // 49 does not.
    this.textGold.look = priceLook(smc.account.AccountModel.treasureGold >= this.consumeNum);
  }

  btn_upgrade(): void {
    const account = smc.account.AccountModel;
    const { record } = this;
    // Ends quietly when there is no star to sell, so that a refusal by raise below can be answered
    // with the window about lacking treasure gold.
    if (!record || priceOfStar(this.cfg, record.level) === null) return;
    if (!raise(account, record)) {
      services.gui.open(UIID.AddItemTipsView, [DropType.treasureGold, account.treasureGold]);
      services.audio.playEffect(AudioType.Sound_2);
      return;
    }
    services.audio.playEffect(AudioType.Sound_5);
    // The node was switched off after the last run, so it has to be active again before the
    // animation is set.
    this.spineUp.node.active = true;
    this.spineUp.setAnimation(0, 'animation', false);
    this.RefreshUI();
  }

  btn_goHunt(): void {
    services.audio.playEffect(AudioType.Sound_2);
    openHunt();
  }
}
