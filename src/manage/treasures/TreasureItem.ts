/*
 * Drives one card of the treasure collection. SetData gives it a table row, and the saved record
 * with the same id decides between the full card and a dark shadow of it. Events redraw the card
 * later: an unlock renews its whole look, while upgrades and changes of treasure gold renew the
 * stars and the red dot.
 */
import type { SaveTreasure } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import type { LevelStars } from '../../core/looks/LevelStars';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { byId } from '../../tables/lists';
import type { TreasureConfigData } from '../../tables/TreasureConfigData';
import { openHunt } from './openHunt';
import { canRaise } from './stars';

/** How a locked treasure is come by. */
enum Way {
  /**
   * These numbers are compared with getType from the table, so they must stay equal to the values
   * used there.
   */
  Hunt = 1,
  Gift = 2,
}
/**
 * Completes the name of the frame picture in place of a rank; the prefab starts its cards with the
 * same frame.
 */
const lockedFrame = 5;
const adventurePacks = 3;

/** A treasure in the cabinet, or its shadow. */
export class TreasureItem extends Hearing {
  frame!: Node;
  icon!: Sprite;
  labelName!: Label;
  starContent!: LevelStars;
  btnInfo!: Node;
  btnHunt!: Node;
  btnGift!: Node;
  redPoint!: Node;

  /**
   * Null until SetData. Events can arrive before that, which is why the refresh methods check
   * first.
   */
  private cfg: TreasureConfigData | null = null;

  override onLoad(): void {
    this.hear(GameEvent.TreasureUpgrade, this.refreshStar);
    this.hear(GameEvent.TreasureGoldChange, this.refreshStar);
    this.hear(GameEvent.TreasureUnlock, this.refreshUI);
  }

  private get info(): SaveTreasure | undefined {
    return this.cfg ? byId(smc.account.AccountModel.map.saveTreasure, this.cfg.id) : undefined;
  }

  SetData(row: TreasureConfigData): void {
    this.cfg = row;
    this.refreshUI();
    this.refreshStar();
  }

  /**
   * Each property is set for both states, so a card can turn from shadow to owned without being
   * rebuilt. A locked one gets frame 5, a black icon at 100/255, about 0.39 opacity, and question
   * marks for its name.
   */
  refreshUI(): void {
    const { cfg, info, icon } = this;
    if (!cfg || !info) return;
    const { isUnlock } = info;
    const frame = isUnlock ? cfg.rank : lockedFrame;
    ViewUtil.setSingleSpriteFrame(this.frame, `texture/TreasureView/xb_tujiankuang${frame}`, 'game');
    ViewUtil.setSingleSpriteFrame(icon.node, `texture/treasureIconSmall/treasure_${cfg.id}`, 'game');
    icon.grayscale = !isUnlock;
    icon.color = isUnlock ? '#ffffff' : '#000000';
    icon.node.opacity = isUnlock ? 1 : 100 / 255;
    this.labelName.text = isUnlock ? cfg.getName() : '？？？';
    this.starContent.node.active = isUnlock;
    this.btnInfo.active = isUnlock;
    // At most one of the three buttons is active, since they cover the same area. A locked card
    // with some other getType shows none of them.
    this.btnHunt.active = !isUnlock && cfg.getType === Way.Hunt;
    this.btnGift.active = !isUnlock && cfg.getType === Way.Gift;
  }

  refreshStar(): void {
    const { info } = this;
    if (!info) return;
    this.starContent.node.active = info.isUnlock;
    this.starContent.show(info.level);
    // Depends on the purse as well as on the record, hence the listener for TreasureGoldChange.
    this.redPoint.active = canRaise(info, smc.account.AccountModel.treasureGold);
  }

  btn_info(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.cfg) services.gui.open(UIID.TreasureInfoView, this.cfg.id);
  }

  btn_treasureHunt(): void {
    services.audio.playEffect(AudioType.Sound_2);
    openHunt();
  }

  btn_gift(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // While isShowBusinessStore is false, the tap is heard but opens nothing.
    if (GameMgr.Instance.isShowBusinessStore) services.gui.open(UIID.GiftView, adventurePacks);
  }
}
