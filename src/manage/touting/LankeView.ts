/*
 * Runs the touting screen: it shows the level and the uses, sends the criers out and raises the
 * level. refreshUI writes what depends on level and experience, at the start and after a level-up;
 * refresTime writes what depends on the clock, every second as well. Both read the saved state
 * anew, which callGuests and levelUp change. The board and the upgrade panel take turns on the
 * screen.
 */
import type { SaveLanke } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { ViewUtil } from '../../core/ViewUtil';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { AttractLevelConfigData } from '../../tables/AttractLevelConfigData';
import { showLevel } from './LankeUpgradeNodeCtr';
import { callGuests, canLevelUp, levelUp, rowOf } from './rules';

const outline = { ready: '#cc7743', busy: '#707070' };

/** Sends criers into the town: for a minute more guests come. */
export class LankeView extends Screen {
  mainNode!: Node;
  upgradeNode!: Node;
  btnUpgrade!: Node;
  progress!: Sprite;
  labelProgress!: Label;
  labelLevel!: Label;
  labelLevelNow!: Label;
  labelLevelNext!: Label;
  labelGuestNow!: Label;
  labelGuestNext!: Label;
  labelLimitNow!: Label;
  labelLimitNext!: Label;
  labelTimeNow!: Label;
  labelTimeNext!: Label;
  readonly nextParts: Node[] = [];
  labelRemain!: Label;
  coleTimeNode!: Node;
  labelColdTime!: Label;
  btnLanke!: Node;
  labelButton!: Label;
  spineTitle!: Skeleton;
  spineTitle2!: Skeleton;

  /** The criers call. */
  private isChange = false;

  private get data(): SaveLanke {
    return smc.account.AccountModel.map.saveLanke;
  }
  private get cfg(): AttractLevelConfigData {
    return rowOf(this.data);
  }

  override start(): void {
    this.refreshUI();
    this.refresTime();
    this.schedule(this.refresTime, 1);
  }

  refreshUI(): void {
    const { data, cfg } = this;
    this.labelLevel.text = data.level;
    this.labelProgress.text = `${data.exp}/${cfg.exp}`;
    // Experience may exceed what the level asks for, so the bar stops at full: with a need of 60,
    // 45 fills 0.75 and 70 fills 1. The label still shows the real count.
    this.progress.fillRange = Math.min(1, data.exp / cfg.exp);
    this.btnUpgrade.active = canLevelUp(data);
    const { labelLevelNow, labelGuestNow, labelLimitNow, labelTimeNow } = this;
    showLevel(data.level, [labelLevelNow, labelGuestNow, labelLimitNow, labelTimeNow]);
    const { labelLevelNext, labelGuestNext, labelLimitNext, labelTimeNext } = this;
    const hasNext = showLevel(data.level + 1, [
      labelLevelNext,
      labelGuestNext,
      labelLimitNext,
      labelTimeNext,
    ]);
    // At the last level showLevel finds no row and writes nothing, so the whole next column is
    // hidden.
    for (const part of this.nextParts) part.active = hasNext;
  }

  /**
   * An arrow function in a field, so that it keeps its this when it is handed to schedule.
   */
  readonly refresTime = (): void => {
    const { lankeColdTime, canUseNum, resumeTime } = this.data;
    const { maxTimes } = this.cfg;
    const text = services.language;
    const isCalling = lankeColdTime > 0;
    ViewUtil.setButtonEnabled(this.btnLanke, !isCalling);
    this.labelButton.text = text.getLangByID(isCalling ? 'lanke.tips11' : 'lanke.tips3');
    this.labelButton.look = { outline: { color: isCalling ? outline.busy : outline.ready, width: 3 } };
    this.showCriers(isCalling);
    // The time until a use returns shows just while one is missing: at 1 of 2, but not at 2 of 2.
    this.coleTimeNode.active = canUseNum < maxTimes;
    this.labelColdTime.text = text.getLangByID('lanke.tips10', StringUtil.formatTime(resumeTime));
    this.labelRemain.text = text.getLangByID('lanke.tips9', canUseNum, maxTimes);
  };

  private showCriers(areCalling: boolean): void {
    // This is called every second. Without the early return the animation would begin again at
    // each call.
    if (areCalling === this.isChange) return;
    this.isChange = areCalling;
    for (const crier of [this.spineTitle, this.spineTitle2])
      crier.setAnimation(0, areCalling ? 'animation' : 'idle', true);
  }

  btn_startLanke(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // callGuests books the use itself and answers false when none is left, in which case the
    // screen stays open.
    if (callGuests(this.data)) this.leave();
    else services.gui.toast('lanke.tips12', true);
  }

  btn_upgrade(): void {
    if (!levelUp(this.data)) return;
    services.audio.playEffect(AudioType.Sound_5);
    this.refreshUI();
    this.refresTime();
    // Has to follow levelUp, because enabling the panel makes it read the saved level and compare
    // it with the one below.
    this.showUpgrade(true);
  }

  btn_closeUpgrade(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.showUpgrade(false);
    services.gui.toast('lanke.tips13', true);
  }

  private showUpgrade(isShown: boolean): void {
    this.mainNode.active = !isShown;
    this.upgradeNode.active = isShown;
  }

  /** A tap beside the board leaves what is in front. */
  override close(): void {
    // With the panel open, closing just brings the board back; a second close leaves the screen.
    if (this.upgradeNode.active) this.btn_closeUpgrade();
    else super.close();
  }
}
