/*
 * Runs the rounds of the challenge on one screen: it counts the clock down, turns clears into
 * chains, spends tools and opens the panels. The board reports back through events and onStart,
 * and is steered by direct calls. onAdded has to come before start, which builds the board once;
 * begin then sets up each round on that same board. A round ends in gameNext, either because the
 * time is up or because the board is empty, and the longest chain is its result.
 */
import { passStep } from '../../account/passStep';
import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import type { CurrencyName } from '../../account/Wallet';
import { AdType } from '../../core/enums/AdType';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node, Point } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import { tweens } from '../../engine/scene/tween/TweenSystem';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { MarketConfigData } from '../../tables/MarketConfigData';
import { MergePointConfigData } from '../../tables/MergePointConfigData';
import { Combo } from './Combo';
import { CompondGameCtr } from './CompondGameCtr';
import type { ScoreBar } from './ScoreBar';
import type { SuccessNodeCtr } from './SuccessNodeCtr';

/** Seconds in which the player sees for themselves that the baskets are full. */
const beforeQuestion = 1.2;

/** The player reads a lesson, or gets a tool that has run out and sees what came. */
const isBusyElsewhere = (): boolean =>
  [UIID.GuideView, UIID.AddItemTipsView, UIID.CommonRewardGetView].some((screen) => services.gui.has(screen));

/** Each clear of a chain sounds a step higher on a scale without discords, up to two octaves. */
const scale = [0, 2, 4, 7, 9];
/**
 * Gives the factor for the pitch, where 2 is an octave up. Steps count from 1: step 1 gives 1,
 * step 3 gives 2 ** (4 / 12), about 1.26, step 6 gives 2, and step 11 and all later ones give 4.
 * Step 0 would read before the start of the scale and give NaN.
 */
function pitchOf(step: number): number {
  const tone = Math.min(step - 1, 2 * scale.length);
  return 2 ** (Math.floor(tone / scale.length) + scale[tone % scale.length] / 12);
}

/** The procurement challenge: the longest chain of clears before the time is up rates the market. */
export class CompoundView extends Screen {
  gameContent!: Node;
  successNode!: SuccessNodeCtr;
  pauseNode!: Node;
  endNode!: Node;
  adNode!: Node;
  comboNode!: Node;
  labelCombo!: Label;
  progress!: Sprite;
  labelTime!: Label;
  scoreProress!: ScoreBar;
  labelTips!: Label;
  spineScore!: Skeleton;
  textRefreshNum!: Label;
  textAutomergeNum!: Label;
  textTimepauseNum!: Label;
  btnCombo!: Node;
  btnMergeAuto!: Node;

  marketId = 0;
  /**
   * Seconds left in the round.
   */
  gameTime = 0;
  /** The clock runs from the first good that the player lets go until the end. */
  isGaming = false;
  /** The clock stands: by the tool, behind a panel, or because all baskets are full. Closing the pause ends that. */
  isTimePause = false;
  /**
   * Set once in gameNext and cleared by begin; until then neither clears nor dropped goods have an
   * effect on score or clock.
   */
  private isOver = false;
  /**
   * True during the wait between full baskets and the question. It holds the clock and keeps a
   * second event from starting a second wait.
   */
  private isAsking = false;
  private m_marketCfg!: MarketConfigData;
  /**
   * Made anew for each round, so that the longest chain starts from 0.
   */
  private combo!: Combo;
  private board!: CompondGameCtr;

  /**
   * The id needs a row in both MarketConfigData and MergePointConfigData, and a board prefab of
   * its own.
   */
  onAdded(marketId: number): void {
    this.marketId = marketId;
    this.m_marketCfg = MarketConfigData.getDataById(marketId)!;
  }

  override onLoad(): void {
    this.hear(GameEvent.CompondGetScore, this.getScore);
    this.hear(GameEvent.CompondNextGame, this.gameNext);
    this.hear(GameEvent.CompondShowEndNode, this.showEndNode);
    this.hear(GameEvent.CompondItemRefersh, this.refreshItemNum);
    this.hear(GameEvent.GuideNext, this.guideNext);
  }

  override start(): void {
    const prefab = services.res.prefab(`prefab/CompoundGame/game${this.marketId}`, 'game')!;
    this.board = this.gameContent.addChild(instantiate(prefab)).getComponent(CompondGameCtr)!;
    // The board calls this at each drop, not just the first, so startClock must bear being
    // repeated.
    this.board.onStart = () => this.startClock();
    this.begin();
    // Scheduled here and not in begin, which runs again at each restart and would add a second
    // countdown.
    this.schedule(() => this.refreshTime(), 1);
    if (smc.account.AccountModel.usr.isMergeGuideFinish) return;
    smc.account.AccountModel.guideStep = Step.challengeWelcome;
    guide.talk(new talkData(AvatarSpineType.pet, 1100101, AvatarFaceType.idle));
  }

  /** A new board, with all the time there is. */
  private begin(): void {
    const { m_marketCfg: market, comboNode } = this;
    // Two numbers with a bar between them. With "0.1|0.4", say, the third clear of a chain leaves
    // 6 * 0.7 = 4.2 seconds for the next, and from the sixth on it stays at 2.4.
    const [perTimeReduce, minTimeReduce] = market.timeValue.split('|').map(Number);
    this.combo = new Combo(perTimeReduce, minTimeReduce);
    this.isGaming = this.isOver = this.isAsking = this.isTimePause = false;
    this.gameTime = market.mergeTimes;
    for (const panel of [this.pauseNode, this.endNode, this.successNode.node]) panel.active = false;
    // A tween still running would overwrite the scale that is set next.
    tweens.stopAll(comboNode);
    comboNode.scale = 0;
    this.scoreProress.show(market);
    this.showTime();
    this.refreshItemNum();
    // This also drops what the old board had planned, so that none of its late clears count in the
    // new round.
    this.board.InitData(MergePointConfigData.getDataById(this.marketId)!);
  }

  // Clock

  private showTime(): void {
    this.labelTime.text = StringUtil.minutesAndSeconds(this.gameTime);
  }

  private startClock(): void {
    // After the end a drop must not set the clock going again.
    this.isGaming = !this.isOver;
  }

  private get isHeld(): boolean {
    return this.isTimePause || this.isAsking || this.pauseNode.active;
  }

  private refreshTime(): void {
    // The tick comes every second even while the clock stands; it just doesn't count then.
    if (!this.isGaming || this.isHeld || isBusyElsewhere()) return;
    this.gameTime--;
    this.showTime();
    if (this.gameTime <= 0) this.gameNext();
  }

  private gameNext(): void {
    // The last clear and the last second can both lead here, but the result is shown once.
    if (this.isOver) return;
    this.isOver = true;
    this.isGaming = false;
    this.board.stop();
    this.endNode.active = false;
    this.successNode.node.active = true;
    this.successNode.InitData(this.combo.maxCombom, this.marketId);
  }

  // Score

  private getScore(_event: string, place: Point): void {
    if (this.isOver) return;
    // The score bar follows the record, so a later, shorter chain leaves it where it is.
    if (this.combo.add()) this.scoreProress.reach(this.combo.maxCombom);
    const { combomNum } = this.combo;
    services.audio.playEffect(AudioType.Sound_10, pitchOf(combomNum));
    this.labelTips.text = `+${combomNum}`;
    this.rise(this.labelTips.node, place);
    this.spineScore.node.active = true;
    this.spineScore.node.worldPosition = place;
    this.spineScore.setAnimation(0, 'animation', false);
    this.labelCombo.text = combomNum;
    // The clear may come while the node still bounces from the last one or shrinks after a broken
    // chain.
    tweens.stopAll(this.comboNode);
    tween(this.comboNode).to(0.1, { scale: 1.2 }, { easing: 'quadOut' }).to(0.12, { scale: 1 }).start();
  }

  /** The longer the chain, the larger its number. */
  private rise(node: Node, place: Point): void {
    // Otherwise the end of an earlier rise would hide the label in the middle of this one.
    tweens.stopAll(node);
    node.active = true;
    node.worldPosition = place;
    node.scale = 0;
    node.opacity = 1;
    // 1 for the first clear, 0.1 more for each further one, and 1.6 from the seventh on.
    const scale = Math.min(1.6, 0.9 + this.combo.combomNum * 0.1);
    tween(node).to(0.12, { scale }, { easing: 'quadOut' }).start();
    tween(node)
      .by(0.5, { y: 100 }, { easing: 'quadOut' })
      .call(() => {
        node.active = false;
      })
      .start();
    // Fades over the last 0.18 of the 0.5 seconds, so it is gone just as the rise ends and hides
    // the node.
    tween(node).delay(0.32).to(0.18, { opacity: 0 }).start();
  }

  override update(dt: number): void {
    // A chain waits with the clock.
    if (isBusyElsewhere()) return;
    // True only in the frame in which the chain breaks, so the shrinking starts once.
    if (this.combo.pass(dt)) {
      tweens.stopAll(this.comboNode);
      tween(this.comboNode).to(0.2, { scaleX: 0, scaleY: 0 }).start();
    }
    this.progress.fillRange = this.combo.share;
  }

  // Tools

  private refreshItemNum(): void {
    const account = smc.account.AccountModel;
    this.textRefreshNum.text = account.refershToolNum;
    this.textAutomergeNum.text = account.autoMergeToolNum;
    this.textTimepauseNum.text = account.timePauseToolNum;
  }

  /** Takes a tool from the player, or shows where there are more. */
  private spend(tool: CurrencyName, kind: DropType): boolean {
    // A caller may go on only after true, as the tool is gone by then. The screen opened on false
    // is one that isBusyElsewhere knows, so the clock waits behind it.
    const account = smc.account.AccountModel;
    if (account[tool] <= 0) {
      services.gui.open(UIID.AddItemTipsView, [kind, 0]);
      return false;
    }
    account[tool]--;
    return true;
  }

  OnBtnRefershClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.spend('refershToolNum', DropType.marketToos1)) this.board.RefershItem();
  }

  OnBtnAutoMerge(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // In the lesson the move is free and single. The step has to change before AutoMerge, because
    // the board looks for challengeShown to play its guided move.
    if (passStep(Step.challengeTool, Step.challengeShown)) {
      guide.close();
      this.board.AutoMerge();
    } else if (!this.board.isPlaying && this.spend('autoMergeToolNum', DropType.marketToos2))
      this.board.SetAutoMerge(true);
    else return;
    // The clock starts with the tool too, even if the player has not yet dropped a good.
    this.startClock();
  }

  OnBtnTimePause(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // Checked in this order so that no tool is spent on a clock that stands already.
    if (this.isHeld || !this.spend('timePauseToolNum', DropType.marketToos3)) return;
    this.isTimePause = true;
  }

  // Pause

  onBtnPauseClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.pauseNode.active = true;
    this.isTimePause = true;
  }

  OnBtnPauseClose(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.pauseNode.active = false;
    this.isTimePause = false;
  }

  OnBtnRegameClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.begin();
  }

  // Full baskets

  private showEndNode(): void {
    if (this.isOver || this.isAsking) return;
    this.isAsking = true;
    this.scheduleOnce(() => {
      // The player may have started anew, or a clear have made room.
      if (!this.isAsking) return;
      // Reset before the checks, so that baskets that fill up later can ask again.
      this.isAsking = false;
      if (this.isOver || !this.board.isStuck) return;
      this.isTimePause = this.endNode.active = true;
      this.adNode.active = smc.account.AccountModel.refershToolNum <= 0;
      SdkMgr.TrackAdBtnShow();
    }, beforeQuestion);
  }

  btn_end(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.endNode.active = false;
    this.isTimePause = false;
    // The next tick brings this to 0 and ends the round by the usual way through gameNext.
    this.gameTime = 1;
    this.startClock();
  }

  btn_endRefresh(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.endNode.active = false;
    this.isTimePause = false;
    const account = smc.account.AccountModel;
    if (account.refershToolNum > 0) {
      account.refershToolNum--;
      this.board.RefershItem();
      return;
    }
    SdkMgr.playRewardVideo(AdType.addItem, () => {
      // The video may end after the screen is gone or the round is over. No tool is taken on this
      // way.
      if (this.isValid && !this.isOver) this.board.RefershItem();
    });
  }

  btn_closeEndNode(): void {
    services.audio.playEffect(AudioType.Sound_3);
    this.endNode.active = false;
  }

  // Lesson

  private guideNext(): void {
    // The lesson goes from the welcome to the combo button, the automatic tool, the guided triple,
    // the rating and a good to drag. Steps are passed here, in btn_combo, in OnBtnAutoMerge and on
    // the board, so a change to the order touches all of these.
    if (passStep(Step.challengeWelcome, Step.challengeCombo)) {
      // Set at the first step already: from now on a new deal is no longer the lesson's, though
      // further steps follow.
      smc.account.AccountModel.usr.isMergeGuideFinish = true;
      guide.point(this.btnCombo, 124, 140);
    } else if (passStep(Step.challengeRating, Step.challengeDrag)) {
      this.board.guideItem();
    }
  }

  btn_combo(): void {
    // Outside its step of the lesson the button does nothing.
    if (!passStep(Step.challengeCombo, Step.challengeTool)) return;
    guide.close();
    guide.point(this.btnMergeAuto, 138, 140, 0, 22);
  }
}
