import { SdkMgr } from '../../../account/SdkMgr';
import { AudioType } from '../../../core/enums/AudioType';
import { DropType } from '../../../core/enums/DropType';
import { GameEvent } from '../../../core/GameEvent';
import type { Price } from '../../../core/looks/Price';
import { StringUtil } from '../../../core/StringUtil';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { smc } from '../../../core/smc';
import type { Node } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import type { Sprite } from '../../../engine/scene/ui/Sprite';
import { advertCut, finishForGold, levelNext, levelNow, shortenByAdvert, startLevelUp } from './levelUp';
import type { OddsRow } from './OddsRow';

const text = (key: string, ...values: unknown[]): string =>
  services.language.getLangByID(`adventure.${key}`, ...values);

/** A better pot holds better things more often. Raising it takes silver and time. */
export class AdventureBoxUpLevelView extends Screen {
  lvLabel!: Label;
  curLvTips!: Label;
  nextLvTips!: Label;
  readonly memberList: OddsRow[] = [];
  upLvNode!: Node;
  price!: Price;
  waiteNode!: Node;
  progress!: Sprite;
  timeLabel!: Label;
  addSpeedNode!: Node;
  reduceTimeLabel!: Label;
  goldPrice!: Price;

  override onLoad(): void {
    this.hear(GameEvent.RefershAdventureBoxUpLv, this.refresh);
  }
  override start(): void {
    this.refresh();
    SdkMgr.TrackAdBtnShow();
  }

  private refresh(): void {
    const { boxLevel, upTime } = smc.account.AccountModel.map.adventureInfo;
    const [current, next] = [levelNow(), levelNext()];
    this.lvLabel.text = text('boxLvTitle', boxLevel);
    this.curLvTips.text = text('boxLvCurTitle', boxLevel);
    this.nextLvTips.text = next ? text('boxLvNextTitle', boxLevel + 1) : '';
    for (const [i, row] of this.memberList.entries()) {
      row.show(i, current.rankRandomArray[i], next?.rankRandomArray[i]);
    }
    const isRising = upTime > 0;
    this.waiteNode.active = this.addSpeedNode.active = isRising && !!next;
    this.upLvNode.active = !isRising && !!next;
    if (!next) return;
    this.price.show(DropType.silver, current.upConsume);
    this.goldPrice.show(DropType.gold, next.speedUpConsume);
    this.timeLabel.text = StringUtil.formatTime(upTime);
    this.progress.fillRange = Math.min(1, Math.max(0, 1 - upTime / next.upTimes));
    this.reduceTimeLabel.text = `-${StringUtil.formatTime(advertCut(next))}`;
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
