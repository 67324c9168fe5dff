/*
 * Shows what the pot gives now and at its next level, and lets the player raise it. The view keeps
 * no state of its own: `stateRefresh` reads the account and redraws everything, at the start and
 * at each RefershAdventureBoxUpLv event. The buttons pass the tap on to the functions of potLevel
 * and do not touch the labels, so a change shows up here through that event.
 */
import {
  advertCut,
  finishForGold,
  levelNext,
  levelNow,
  shortenByAdvert,
  startLevelUp,
} from '../../../account/potLevel';
import { SdkMgr } from '../../../account/SdkMgr';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { GameEvent } from '../../../core/GameEvent';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import type { Price } from '../../../goods/Price';
import type { OddsRow } from './OddsRow';

const text = (key: string, ...values: unknown[]): string =>
  services.language.getLangByID(`adventure.${key}`, ...values);

/** A better pot holds better things more often. Raising it takes silver and time. */
export class AdventureBoxUpLevelView extends Screen {
  lvLabel!: Label;
  curLvTips!: Label;
  nextTitle!: Node;
  nextLvTips!: Label;
  readonly memberList: OddsRow[] = [];
  /** Instead of a price, once no better pot follows. */
  lastLevel!: Node;
  upLvNode!: Node;
  price!: Price;
  waiteNode!: Node;
  progress!: Sprite;
  timeLabel!: Label;
  addSpeedNode!: Node;
  reduceTimeLabel!: Label;
  goldPrice!: Price;

  /**
   * Nothing else redraws after `start`; without this the time left and the buttons would stay as
   * they were when the screen opened.
   */
  override onLoad(): void {
    this.hear(GameEvent.RefershAdventureBoxUpLv, this.stateRefresh);
  }
  override start(): void {
    this.stateRefresh();
    SdkMgr.TrackAdBtnShow();
  }

  /**
   * One of three states is shown: the last level is reached, a rise is running (`upTime` above 0),
   * or a rise can be bought. A missing next level wins over a running time.
   */
  private stateRefresh(): void {
    const { boxLevel, upTime } = smc.account.AccountModel.map.adventureInfo;
    const [curBoxCfg, nextBoxCfg] = [levelNow(), levelNext()];
    this.lvLabel.text = text('boxLvTitle', boxLevel);
    this.curLvTips.text = text('boxLvCurTitle', boxLevel);
    this.nextTitle.active = !!nextBoxCfg;
    this.nextLvTips.text = text('boxLvNextTitle', boxLevel + 1);
    // At the last level the next odds are undefined, and the row hides that half.
    for (const [i, row] of this.memberList.entries()) {
      row.show(i, curBoxCfg.rankRandomArray[i], nextBoxCfg?.rankRandomArray[i]);
    }
    const isRising = upTime > 0;
    this.waiteNode.active = this.addSpeedNode.active = isRising && !!nextBoxCfg;
    this.upLvNode.active = !isRising && !!nextBoxCfg;
    this.lastLevel.active = !nextBoxCfg;
    // What follows reads the next level's data, and its labels lie in nodes that have just been
    // hidden.
    if (!nextBoxCfg) return;
    // The silver for a rise stands with the level being left; the gold, like the duration below,
    // stands with the level being reached.
    this.price.show(DropType.silver, curBoxCfg.upConsume);
    this.goldPrice.show(DropType.gold, nextBoxCfg.speedUpConsume);
    this.timeLabel.text = StringUtil.formatTime(upTime);
    // The bar fills as the time runs out: 10 of 30 seconds left give 1 - 10/30, about 0.67. The
    // limits keep it between 0 and 1 should more time be left than the level normally takes.
    this.progress.fillRange = Math.min(1, Math.max(0, 1 - upTime / nextBoxCfg.upTimes));
    this.reduceTimeLabel.text = `-${StringUtil.formatTime(advertCut(nextBoxCfg))}`;
  }

  btn_upLevel(): void {
    services.audio.playEffect(AudioType.Sound_2);
    startLevelUp();
  }
  btn_ad(): void {
    shortenByAdvert();
  }
  btn_jewl(): void {
    services.audio.playEffect(AudioType.Sound_2);
    finishForGold();
  }
}
