/*
 * Runs the hunt screen: a draw is paid for first, then the find is decided, and its display waits
 * in reveal until the animation ends, is skipped or the screen is destroyed. An open reveal also
 * marks a dig in progress. Around this the screen keeps the purse labels up to date, opens its
 * panels and moves the lesson on, one step after another, through passStep.
 */
import { passStep } from '../../account/passStep';
import { account } from '../../account/smc';
import { keepUntilShown } from '../../account/untakenRewards';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import type { CountUp } from '../../core/looks/CountUp';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { TaskKind } from '../../tables/TaskKind';
import { TaskMgr } from '../../tasks/TaskMgr';
import { type Find, firstFind, Ground, type Hunt, hunts, payHunt } from './hunt';

/** The garden where treasures are dug up. */
export class TreasureHuntView extends Screen {
  labelGold!: CountUp;
  labelTool!: CountUp;
  addGoldNode!: Node;
  /** The chest that waits in its hole. */
  buried!: Node;
  buttons!: Node;
  drawNode!: Node;
  drawSpine!: Skeleton;
  btnDrawOne!: Node;
  btnBack!: Node;
  tipsNode!: Node;

  /**
   * Made once in start and used for the digs of this visit, except the one the lesson settles with
   * firstFind.
   */
  private ground!: Ground;
  /**
   * Whether the panel for buying tools stands open from the beginning. onAdded stores it and start
   * applies it, so it has to arrive before start.
   */
  private isShow = false;
  /** Shows what was found; null as soon as it has been shown. */
  private reveal: (() => void) | null = null;

  onAdded(isShow: boolean): void {
    this.isShow = isShow;
  }

  override onLoad(): void {
    this.hear(GameEvent.GoldChange, this.refreshUI);
    this.hear(GameEvent.TreasureToolChange, this.refreshUI);
    this.hear(GameEvent.GuideNext, this.guideNext);
    this.hear(GameEvent.ShowAddToolNode, this.showAddNode);
    // Reached when an animation has played to its end; a skipped one gets to drawTreasure through
    // btn_drawClose.
    this.drawSpine.setCompleteListener(() => this.drawTreasure());
  }

  override onDestroy(): void {
    super.onDestroy();
    // Whatever took the screen away: what was paid for comes.
    const { reveal } = this;
    // The timer belongs to services and not to this screen, so the call outlives it.
    if (reveal) services.timer.scheduleOnce(reveal, 0);
  }

  override start(): void {
    this.ground = new Ground();
    this.refreshUI();
    if (account().guideStep === Step.hunt) this.scheduleOnce(() => guide.point(this.btnDrawOne), 0.5);
    this.addGoldNode.active = this.isShow;
  }

  refreshUI(): void {
    this.labelGold.show(account().gold);
    this.labelTool.show(account().treasureTool);
  }

  // Digging

  btn_drawOne(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (passStep(Step.hunt, Step.dig)) guide.close();
    // The callback runs after payment. If the player can't pay, the lesson stays at Step.dig, and
    // the next single draw that is paid for still yields firstFind.
    this.playDrawAnimation(hunts.one, () =>
      passStep(Step.dig, Step.find) ? firstFind() : this.ground.dig(),
    );
  }

  btn_drawTen(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.playDrawAnimation(hunts.ten, () => this.ground.digTen());
  }

  /**
   * The order matters: payment comes before dig, and the rewards go to keepUntilShown before the
   * animation starts. The function it returns is called last in reveal, once the reward window has
   * been opened.
   */
  private playDrawAnimation(hunt: Hunt, dig: () => Find): void {
    // A dig still waiting to be shown blocks the next one before anything is paid.
    if (this.reveal) return;
    if (!payHunt(account(), hunt)) {
      services.gui.open(UIID.AddItemTipsView, [DropType.treasureTool, account().treasureTool]);
      return;
    }
    const { rewards, rank } = dig();
    const shown = keepUntilShown(rewards);
    this.reveal = () => {
      services.audio.playEffect(AudioType.Sound_9);
      // Progress counts the draws of the hunt, not the presses of the button.
      TaskMgr.Instance.saveTaskDaTa(TaskKind.TreasureHunts, hunt.draws);
      services.gui.open(UIID.CommonRewardGetView, { reward: rewards, callback: rewarded });
      shown();
    };
    services.audio.playEffect(AudioType.Sound_7);
    this.showDigging(true);
    // A find of rank 2 plays the animation rank2, so the skeleton needs one for each rank that can
    // be found. The false keeps it from looping.
    this.drawSpine.setAnimation(0, `rank${rank}`, false);
  }

  btn_drawClose(): void {
    services.audio.playEffect(AudioType.Sound_2);
    // With the tracks cleared, the stopped animation can't report its end later on.
    this.drawSpine.clearTracks();
    this.drawTreasure();
  }

  private drawTreasure(): void {
    const { reveal } = this;
    // Cleared before the call, so that a find is shown once and onDestroy has nothing left to
    // show.
    this.reveal = null;
    this.showDigging(false);
    reveal?.();
  }

  private showDigging(isShown: boolean): void {
    this.drawNode.active = isShown;
    this.buried.active = this.buttons.active = !isShown;
  }

  // Panels

  showAddNode(): void {
    // Reached from the tool purse and from ShowAddToolNode; the sound is left to the button.
    this.addGoldNode.active = true;
  }

  btn_addTool(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.showAddNode();
  }

  btn_closeAddGold(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.addGoldNode.active = false;
  }

  btn_showTips(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = !this.tipsNode.active;
  }

  btn_closeTips(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.tipsNode.active = false;
  }

  // The lesson about treasures

  private guideNext(): void {
    // GuideNext is heard at other steps too, so the back button is pointed out just when this move
    // succeeds.
    if (!passStep(Step.closeFind, Step.leaveHunt)) return;
    guide.point(this.btnBack);
  }

  override close(): void {
    super.close();
    // Leaving the hunt at this step of the lesson hands on to the next part with GuideNext, after
    // the screen has closed.
    if (!passStep(Step.leaveHunt, Step.huntTalk)) return;
    guide.close();
    services.message.dispatchEvent(GameEvent.GuideNext);
  }
}

/** The player has taken what was found. */
function rewarded(): void {
  // Sent after each reward window, whatever was in it; treasure cards and the info panel redraw
  // themselves on it.
  services.message.dispatchEvent(GameEvent.TreasureUnlock);
  if (!passStep(Step.findShown, Step.closeFind)) return;
  const { avatar, pet } = AvatarSpineType;
  const { idle } = AvatarFaceType;
  guide.talk(
    new talkData(avatar, 860801, idle),
    new talkData(pet, 860802, idle),
    new talkData(avatar, 860803, idle),
    new talkData(pet, 860804, idle),
  );
}
