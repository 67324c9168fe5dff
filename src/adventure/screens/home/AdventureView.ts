/*
 * Connects the taps, game events and coin counters of the adventure screen to the parts that do
 * the work. The tap handlers pass on to the lesson, the pot, the doors or a window opened through
 * the gui service. Two things are kept here: the aim of the finger, which placeFinger turns into a
 * position, and the Flight that carries rewards to their counters. A reward is received through
 * the callback given to its flight, so whatever is still in the air is landed when the screen is
 * destroyed or the app is left.
 */
import { conditionOf, featureOfPart } from '../../../account/features';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { GameEvent } from '../../../core/GameEvent';
import type { GameEventMap } from '../../../core/GameEventMap';
import { guide } from '../../../core/guide/guide';
import { Step } from '../../../core/guide/Step';
import type { CountUp } from '../../../core/looks/CountUp';
import { Landing } from '../../../core/looks/Landing';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import { ViewUtil } from '../../../core/ViewUtil';
import type { Node } from '../../../engine/scene/Node';
import type { TouchEvent } from '../../../engine/scene/touch/TouchEvent';
import { Flight } from '../../../hud/coins/Flight';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { receive } from '../../rules/sale';
import type { AdventureLesson } from './AdventureLesson';
import type { Doors } from './Doors';
import type { Pot } from './Pot';

const advertCards = 1;
const avatarTab = 2;
/** The finger's tip touches a button below its word. */
const belowWord = 76;

/** What the finger of a task points at. */
enum Aim {
  none = 0,
  pot = 1,
  start = 2,
}

/** The controls of the adventure, over the field on which the hero fights. */
export class AdventureView extends Screen {
  lebelSilver!: CountUp;
  labelGold!: CountUp;
  pot!: Pot;
  lesson!: AdventureLesson;
  doors!: Doors;
  finger!: Node;
  /** Where flights end. */
  silverRoot!: Landing;
  expNode!: Landing;
  flyParent!: Node;
  /**
   * Set when the screen is added or by AdvShowFinger, and back to none once the player has done
   * what the finger asked for.
   */
  private fingerGuideNum = Aim.none;
  private flight!: Flight;

  /**
   * Only stores the aim, with null as none. The finger itself moves when placeFinger runs, which
   * start schedules.
   */
  onAdded(aim: Aim | null): void {
    this.fingerGuideNum = aim ?? Aim.none;
  }

  override onLoad(): void {
    this.flight = new Flight(this.flyParent, this.silverRoot.node);
    this.hear(GameEvent.AdventureFlyCoin, this.showCollect);
    this.hear(GameEvent.SilverChange, this.refreshCopper);
    this.hear(GameEvent.GoldChange, this.refreshCopper);
    this.hear(GameEvent.AdvShowFinger, (_, aim) => {
      this.fingerGuideNum = aim;
      this.placeFinger();
    });
    // Switching the automatic opening on or off also fulfils a task that points at the pot.
    this.hear(GameEvent.refreshAutoOpenBoxShow, () => this.reached(Aim.pot));
    this.hear('app-left', this.landRewards);
  }

  override start(): void {
    GameMgr.Instance.isFirstChangeAdv = false;
    services.message.dispatchEvent(GameEvent.MainMenuSwitchTop, false);
    services.audio.playMusic(AudioType.Bgm_Adventure);
    services.message.dispatchEvent(GameEvent.RefreshAdvDrawRedPoint);
    services.message.dispatchEvent(GameEvent.AdventureTerritoryRedDot);
    this.refreshCopper();
    // placeFinger reads once whether its target is active and where it stands, so it waits until
    // the controls have had time to set themselves up.
    this.scheduleOnce(() => this.placeFinger(), 0.2);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.flight.landAll();
  }

  private refreshCopper(): void {
    const account = smc.account.AccountModel;
    this.lebelSilver.show(account.silver);
    this.labelGold.show(account.gold);
  }

  // Rewards on their way

  private showCollect(_: string, [reward, from]: GameEventMap[GameEvent.AdventureFlyCoin]): void {
    // A reward type without a landing of its own flies to the silver counter.
    const landing = Landing.of(reward.type) ?? this.silverRoot;
    void this.flight.carry(reward.type, from, landing, () => receive(reward));
    void this.flight.tell(`+${reward.rewardNum}`, from);
  }

  /** The saved game that the others have just written lacks what was still in the air. */
  private landRewards(): void {
    if (this.flight.landAll()) smc.api.saveGame(smc.account.AccountModel.map);
  }

  // The finger of a task

  private placeFinger(): void {
    const { potNode, btnStart } = this.lesson;
    const isPotBusy = GameMgr.Instance.adv_isAutoOpenBox;
    // While pots open by themselves the pot is no target, so the finger stays hidden even if the
    // aim is the pot.
    const targets = { [Aim.none]: null, [Aim.pot]: isPotBusy ? null : potNode, [Aim.start]: btnStart };
    const target = targets[this.fingerGuideNum];
    // During a fight there is nothing to start.
    this.finger.active = !!target?.activeInHierarchy;
    // Without a target the finger keeps its old position, which nobody sees because it has just
    // been made inactive.
    if (target) this.finger.worldPosition = target.toWorld(0, -belowWord);
  }

  private reached(aim: Aim): void {
    // Only the matching deed clears the aim: opening the pot leaves a finger at the start button
    // where it is.
    if (this.fingerGuideNum !== aim) return;
    this.fingerGuideNum = Aim.none;
    this.placeFinger();
  }

  // Taps

  btn_openBox(): void {
    click();
    this.reached(Aim.pot);
    this.lesson.potTapped();
    this.pot.openByHand();
  }
  btn_autoOpenBox(): void {
    click();
    this.pot.toggleAuto();
  }
  btn_upLevel(): void {
    click();
    services.gui.open(UIID.AdventureBoxUpLevelView);
  }
  btn_idleReward(): void {
    click();
    services.gui.open(UIID.AdventureIdleRewardView);
  }

  btn_startPoint(): void {
    click();
    this.reached(Aim.start);
    // The doors go first, since play has to come before the field changes.
    this.doors.play();
    GameMgr.Instance.adventure?.startPoint();
    this.lesson.pointStarted();
  }

  btn_equipInfo(event: TouchEvent, data: string): void {
    click();
    // The lesson may claim the tap for itself; then neither the equipment window nor the toast
    // follows.
    if (this.lesson.partTapped()) return;
    const part = Number(data);
    const equip = AdventureMgr.Instance.getPartEquip(part);
    if (equip) {
      const place = ViewUtil.calculateScreenPosToSpacePos(event, this.node);
      services.gui.open(UIID.AdventureEquipInfoView, [place, equip, part]);
      return;
    }
    // An empty part tells what still locks it. The condition '0' stands for none, so an open but
    // empty part stays silent.
    const condition = conditionOf(featureOfPart(part));
    if (condition !== '0') services.gui.toast(smc.account.AccountModel.GetDescByLimitType(condition));
  }

  btn_levelNode(): void {
    click();
    this.lesson.levelTapped();
  }
  btn_attackNum(): void {
    this.lesson.powerTapped();
  }
  btn_Guide(): void {
    click();
    this.lesson.boardTapped();
  }

  btn_master(): void {
    click();
    services.gui.open(UIID.ShopLevelView, [() => {}, avatarTab]);
  }
  btn_gift(): void {
    click();
    services.gui.open(UIID.GiftView, advertCards);
  }
  btn_activity(): void {
    services.gui.open(UIID.ActivityRootView);
  }
  btn_FirstCharge(): void {
    click();
    services.gui.open(UIID.FirstChargeView);
  }
  btn_event(): void {
    click();
    // The guide is closed before the window opens, but only at the step that leads here; other
    // steps stay untouched.
    if (smc.account.AccountModel.guideStep === Step.events) guide.close();
    services.gui.open(UIID.GuestEventView);
  }
}

/**
 * Stands below the class and is still found, because the handlers read it only at a tap, after the
 * module has run.
 */
const click = (): void => services.audio.playEffect(AudioType.Sound_2);
