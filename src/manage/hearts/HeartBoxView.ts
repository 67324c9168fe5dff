/*
 * Runs the heart box: it shows how full the box is, empties it, grants quick earnings and raises
 * the box's level. The saved account holds the state, and refreshProgress draws all of it anew
 * after each change or message. One of three panels is open at a time, and a tap beside the board
 * closes the one in front. Rewards are booked before the screen is touched, since an advert or a
 * timer may end after the screen has gone. Some steps also move the guide on.
 */
import { passStep } from '../../account/passStep';
import { SdkMgr } from '../../account/SdkMgr';
import { account } from '../../account/smc';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { flyTo } from '../../core/looks/flyTo';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { ViewUtil } from '../../core/ViewUtil';
import { dissolve } from '../../engine/scene/dissolve';
import type { Node } from '../../engine/scene/Node';
import { stopTweens } from '../../engine/scene/tween/Tween';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { RewardCell } from '../../goods/Cell';
import { CatSummaryConfigData } from '../../tables/CatSummaryConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { itemNumbers, rewardOf } from '../../tables/rewards';
import { canBoxGrow, collectHearts, earnQuickly, growBox, nextQuickEarning } from './energy';

/** The heights of the hearts and of the cat that sits on them: in an empty box, and how far a full one lifts them. */
const heap = { bottom: -124, rise: 124 };
/**
 * A quarter full box puts the hearts at -124 + 31 = -93 and the cat at -140 + 11.5 = -128.5.
 */
const seat = { bottom: -140, rise: 46 };

/** Turns the hearts that guests left into energy for the recipes. */
export class HeartBoxView extends Screen {
  mainNode!: Node;
  fastNode!: Node;
  upgradeNode!: Node;
  heartNode!: Node;
  heartNum!: Label;
  heartPro!: Node;
  cat!: Node;
  heartProgress!: Sprite;
  labelHeartNum!: Label;
  boxFull!: Node;
  fullReward!: RewardCell;
  labelLevel!: Label;
  progressPro!: Sprite;
  labelProgressNum!: Label;
  btnUpgrade!: Node;
  btnFast!: Node;
  btnGet!: Node;
  btnClose!: Node;
  labelFastNum!: Label;
  labelFastNum2!: Label;
  labelFastGetNum!: Label;
  freeNode!: Node;
  freeNumNode!: Node;
  fastAd!: Node;
  numNode!: Node;
  faseNumNode!: Node;
  /**
   * Starts as an array because several nodes bind to this one name.
   */
  readonly heartList: Node[] = [];

  /**
   * Read from the table at each use, so it follows the level as soon as growBox has raised it. The
   * level must have a row.
   */
  private get cfg(): CatSummaryConfigData {
    return CatSummaryConfigData.getDataById(account().usr.energyLevel)!;
  }

  override onLoad(): void {
    this.hear('day-began', () => this.refreshProgress());
    // Guests go on leaving hearts, and a shopkeeper takes them out.
    this.hear(GameEvent.RefreshHeartNum, () => this.refreshProgress());
  }

  override start(): void {
    this.refreshProgress();
    if (passStep(Step.heartBox, Step.hearts)) {
      // Waits half a second before pointing at the button.
      this.scheduleOnce(() => guide.point(this.btnGet), 0.5);
    }
    SdkMgr.TrackAdBtnShow();
  }

  refreshProgress(): void {
    const { usr, heartNum, totalHeart } = account();
    const { cfg } = this;
    this.refreshQuickEarnings();
    // Compares the row itself with the last one in the table, so no highest level is written here.
    const isLast = cfg === CatSummaryConfigData.getAllData().at(-1);
    this.labelLevel.text = isLast ? 'MAX' : usr.energyLevel;
    this.btnUpgrade.active = canBoxGrow(usr);
    this.labelProgressNum.text = `${Math.floor(usr.nowEnergyExp)}/${cfg.catExp}`;
    // Experience may go beyond what the level asks while the upgrade waits; the bar stops at full,
    // and the label still tells the real number.
    this.progressPro.fillRange = Math.min(1, usr.nowEnergyExp / cfg.catExp);
    this.labelHeartNum.text = `${heartNum}/${cfg.maxHeart}`;
    this.labelFastGetNum.text = `x${cfg.maxHeart}`;
    // Drives the bar, the heap, the cat and the rays together. With 50 hearts of 200 it is 0.25;
    // more hearts than the box holds still give 1, which lights boxFull.
    const share = Math.min(1, heartNum / cfg.maxHeart);
    this.heartProgress.fillRange = share;
    this.heartPro.y = heap.bottom + heap.rise * share;
    this.cat.y = seat.bottom + seat.rise * share;
    this.heartNum.text = Math.floor(totalHeart);
    this.boxFull.active = share === 1;
    this.fullReward.show(rewardOf(itemNumbers(cfg.maxReward)));
  }

  private refreshQuickEarnings(): void {
    const { usr } = account();
    const [adverts, free] = GlobalConfigData.getQuickEarnings();
    // With 5 adverts and 1 free earning, one taken gives 5/5. While the next one is free, the
    // nodes around both labels are hidden.
    const left = `${adverts + free - usr.fastBenefitGotNum}/${adverts}`;
    this.labelFastNum.text = left;
    this.labelFastNum2.text = left;
    const next = nextQuickEarning(usr);
    // With nothing left the button turns grey but can still be tapped, so btn_fastBenefit asks
    // again before it opens the panel.
    ViewUtil.setSpriteGray(this.btnFast, !next);
    const isFree = next === 'free';
    for (const part of [this.freeNode, this.freeNumNode]) part.active = isFree;
    for (const part of [this.fastAd, this.numNode, this.faseNumNode]) part.active = !isFree;
  }

  // Hearts

  btn_get(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Less than one whole heart sends none flying, yet collected still runs, and with it the
    // guide's step.
    const isEmpty = account().heartNum < 1;
    for (const heart of isEmpty ? [] : this.heartList) {
      // A second tap may find the hearts still on their way; the old flight has to end before they
      // are put back at the heap.
      stopTweens(heart);
      heart.active = true;
      heart.worldPosition = this.heartPro.worldPosition;
      heart.scale = 0.3;
      flyTo(heart, this.progressPro.node, 0.6, () => {
        heart.active = false;
      });
    }
    // On the game's clock: who leaves at once gets the energy all the same.
    services.timer.scheduleOnce(() => this.collected(), 0.5);
  }

  private collected(): void {
    // Comes before the check of the screen, so the energy is kept when the player has left. The
    // callback checks for itself, as it may run later than this method.
    collectHearts(() => this.isValid && this.refreshProgress());
    // A screen that was left stops here, so the guide does not move on to a close button that is
    // no longer there.
    if (!this.isValid || !services.gui.has(UIID.HeartBoxView)) return;
    dissolve();
    this.refreshProgress();
    if (!passStep(Step.hearts, Step.heartsTaken)) return;
    guide.close();
    this.scheduleOnce(() => guide.point(this.btnClose), 0.5);
  }

  // Quick earnings

  btn_fastBenefit(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (nextQuickEarning(account().usr)) this.show(this.fastNode);
  }

  btn_fastClose(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.show(this.mainNode);
  }

  btn_fastGet(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // May run long after the tap, when an advert ends. The earning is booked first, and only a
    // screen that still exists is drawn anew.
    const grant = () => {
      earnQuickly();
      if (!this.isValid) return;
      this.show(this.mainNode);
      this.refreshProgress();
    };
    if (nextQuickEarning(account().usr) === 'free') grant();
    else SdkMgr.playRewardVideo(AdType.HearQuiky, grant);
  }

  // The box's level

  btn_upgrade(): void {
    services.audio.playEffect(AudioType.Sound_5);
    // Switching the panel on makes EnergyBoxCtr read the level, which is still the old one.
    this.show(this.upgradeNode);
  }

  /** Only now the level rises. */
  btn_upgradeClose(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.show(this.mainNode);
    growBox();
    this.refreshProgress();
  }

  private show(panel: Node): void {
    // The panel has to be one of these three; any other node would hide them all.
    for (const one of [this.mainNode, this.fastNode, this.upgradeNode]) one.active = one === panel;
    this.heartNode.active = panel !== this.upgradeNode;
  }

  /** A tap beside the board leaves what is in front. */
  override close(): void {
    // Goes through the button's own method, because closing the upgrade is what grows the box.
    if (this.upgradeNode.active) this.btn_upgradeClose();
    else if (this.fastNode.active) this.btn_fastClose();
    else this.leaveBox();
  }

  private leaveBox(): void {
    // The screen closes first; the cat's two lines follow only when the guide was waiting for
    // this.
    super.close();
    if (!passStep(Step.heartsTaken, Step.heartsNews)) return;
    guide.close();
    const { pet } = AvatarSpineType;
    const { idle } = AvatarFaceType;
    guide.talk(new talkData(pet, 830501, idle), new talkData(pet, 830502, idle));
  }
}
