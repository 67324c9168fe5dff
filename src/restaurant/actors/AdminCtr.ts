/*
 * Moves the manager between the door and the kitchen belt, and through the lesson with the ghosts.
 * A tick each second counts the time in the current round and sends the manager off when the stay
 * is over; enter changes the round and restarts the count. Every walk goes through go, which hands
 * over to the next state on arrival. The lesson's methods are called from outside and work beside
 * the rounds: moveToCheckPos pauses them, and backToDoor lets them run again from the door.
 */
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import type { Node, Point } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { Skeleton } from '../../engine/scene/ui/Skeleton';
import { mainScreen } from '../../hud/main/mainScreen';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { numberList } from '../../tables/lists';
import { GameMgr } from '../game/GameMgr';
import { playOnce } from '../playOnce';
import { isSmallStreet } from '../shop/streetSize';
import { walk } from './walk';

/**
 * Runs in this order and then starts over. Away and Home are the walks there and back; the tick
 * does nothing in them, as only arrival ends them.
 */
enum Round {
  AtHome,
  Away,
  Supervising,
  Home,
}

/**
 * Also the pace at which the walking animation plays at its normal rate.
 */
const speed = 80;
/** From the door to the middle of the belt. */
const toBelt = 80;
/** From the door to where the cat was. */
const toCat = 122;
/** From the door to the ghost that keeps the manager busy: face to face with it. */
const toGhost = { x: 254, y: -87 };
const attackSpeed = 140;
const white = 255;
/** Beaten red. */
const bruised = [220, 166, 166];

/** The manager: welcomes guests at the door, and now and then looks after the kitchen's pace. */
export class AdminCtr extends Hearing {
  spine!: Skeleton;
  /** Shown while the kitchen is being watched. */
  tips!: Node;
  private home!: Point;
  private round = Round.AtHome;
  /**
   * Seconds in the current round, set back to zero by enter.
   */
  private ticks = 0;
  private isPaused = true;
  /** Seconds at the door, and beside the belt. */
  private stay: readonly number[] = [];

  override onLoad(): void {
    this.spine = this.getComponent(Skeleton)!;
    this.home = { x: this.node.x, y: this.node.y };
    this.hear(GameEvent.AdministratofrChangeState, this.changeState);
    this.hear(GameEvent.GuideEnd, this.guideEnd);
    this.hear(GameEvent.RefreshMaster, this.dress);
  }

  /**
   * Before the arrival step the manager stays hidden, and the rounds begin with GuideEnd instead.
   */
  override start(): void {
    this.stay = numberList(GlobalConfigData.getDataById(32)!.value);
    this.tips.active = false;
    this.dress();
    if (smc.account.AccountModel.guideStep < Step.arrival) this.node.active = false;
    else this.startRounds();
  }

  private dress(): void {
    this.spine.figure = `spine/am_master/am_master${smc.account.AccountModel.map.adventureInfo.curUseSkin}`;
    this.idle();
  }

  private idle(): void {
    this.spine.setAnimation(0, 'idle', true);
  }

  private guideEnd(): void {
    this.node.active = true;
    this.startRounds();
    this.idle();
  }

  // Rounds

  private startRounds(): void {
    this.isPaused = false;
    this.schedule(this.tick, 1);
  }

  private readonly tick = (): void => {
    if (this.isPaused) return;
    this.ticks++;
    if (this.round === Round.AtHome && this.ticks >= this.stay[0]) this.goSupervise();
    else if (this.round === Round.Supervising && this.ticks >= this.stay[1]) this.goHome();
  };

  /** A guest has come in. */
  private changeState(): void {
    // A guest is greeted only by a manager standing idle at the door, so a greeting cuts into
    // neither a walk nor another greeting.
    const isFree = this.round === Round.AtHome && !this.isPaused && this.spine.current() === 'idle';
    if (!isFree || !this.isRunning) return;
    playOnce(this.spine, 'welcome', () => {
      // Idle comes first, since goSupervise refuses to start during a welcome. If the stay ran out
      // meanwhile, the manager leaves at once rather than at the next tick.
      this.idle();
      if (this.round === Round.AtHome && this.ticks >= this.stay[0]) this.goSupervise();
    });
  }

  private goSupervise(): void {
    // A welcome is brought to its end first.
    if (this.spine.current() === 'welcome') return;
    this.enter(Round.Away);
    // Down from the door first, then along to the belt.
    this.go([this.at(0, this.down), this.at(toBelt, this.down)], speed, () => {
      this.enter(Round.Supervising);
      this.idle();
      this.watch(true);
    });
  }

  /**
   * The watch ends as the manager sets off, not on arrival at the door.
   */
  private goHome(): void {
    this.watch(false);
    this.enter(Round.Home);
    this.go([this.at(0, this.down), this.home], speed, () => {
      this.enter(Round.AtHome);
      this.idle();
    });
  }

  private enter(round: Round): void {
    this.round = round;
    this.ticks = 0;
  }

  /**
   * Keeps the tips and the listeners of AdminSupervise in step, so both change together.
   */
  private watch(isWatching: boolean): void {
    this.tips.active = isWatching;
    services.message.dispatchEvent(GameEvent.AdminSupervise, isWatching);
  }

  private get down(): number {
    return isSmallStreet() ? -180 : -100;
  }

  /**
   * Offsets are from the door, not from where the manager stands now.
   */
  private at(x: number, y: number): Point {
    return { x: this.home.x + x, y: this.home.y + y };
  }

  /**
   * A listener left by an earlier animation is dropped, so it cannot fire during the walk. The
   * legs keep up with the pace: 140 gives a time scale of 140 / 80 = 1.75, set back to 1 on
   * arrival.
   */
  private go(points: readonly Point[], pace: number, then: () => void, gait = 'walk'): void {
    this.spine.setCompleteListener(null);
    this.spine.setAnimation(0, gait, true);
    this.spine.timeScale = pace / speed;
    walk(this.spine, points, pace, () => {
      this.spine.timeScale = 1;
      then();
    });
  }

  // The lesson in which ghosts come for the cat

  moveToCheckPos(): void {
    this.standAtDoor();
    // Keeps the tick from sending the manager to the belt during the lesson.
    this.isPaused = true;
    this.go([this.at(0, this.down), this.at(toCat, this.down)], 2 * speed, () => {
      this.spine.setAnimation(0, 'anger', true);
      this.scheduleOnce(() => {
        guide.talk(
          new talkData(AvatarSpineType.ghost, 850401, AvatarFaceType.idle),
          new talkData(AvatarSpineType.pet, 850402, AvatarFaceType.cry),
          new talkData(AvatarSpineType.avatar, 850403, AvatarFaceType.angry),
        );
      }, 0.3);
    });
  }

  gotoAttack(): void {
    GameMgr.Instance.mapMgr.lend().moveScreenToTop();
    const way = [this.at(toGhost.x, this.down), this.at(toGhost.x, toGhost.y)];
    this.go(way, attackSpeed, () => this.fight(), 'angerWalk');
  }

  private fight(): void {
    this.spine.setAnimation(0, 'anger', true);
    GameMgr.Instance.shop.ShopView.ghostAttact();
    // Blends from white to bruised by share: at 0.5 the colour is rgb(238,211,211).
    const paint = (_: object, share: number) => {
      this.spine.color = `rgb(${bruised.map((part) => Math.round(white + (part - white) * share)).join()})`;
    };
    tween(this.spine).to(0.8, {}, { onUpdate: paint }).start();
    const { x, y } = this.node;
    const shaking = tween(this.node);
    // Six shakes of 0.1 seconds, each measured from the same starting point, so the manager does
    // not drift away.
    for (let i = 0; i < 6; i++) {
      shaking.to(0.1, { x: x + GameTool.randFloat(-10, 10), y: y + GameTool.randFloat(-5, 5) });
    }
    shaking
      .call(() => this.spine.setAnimation(0, 'fall', false))
      .delay(0.5)
      .call(() => {
        // The step moves on half a second after the fall begins, and the main screen is redrawn
        // after it to match.
        smc.account.AccountModel.guideStep = Step.managerFalls;
        mainScreen.running?.draw();
      })
      .start();
  }

  /**
   * Takes back the red and the fallen pose that fight left behind.
   */
  standUp(): void {
    this.spine.color = '#ffffff';
    this.idle();
  }

  backToDoor(): void {
    this.standAtDoor();
    this.idle();
    this.isPaused = false;
  }

  /**
   * Puts the manager at the door from any state. Stopping the tweens also drops the arrival
   * callback of a walk, so the time scale has to be reset here. The round is checked before enter
   * overwrites it, or the watch would not be ended.
   */
  private standAtDoor(): void {
    stopTweens(this.node);
    // The kitchen works faster while the manager watches it; that ends here.
    if (this.round === Round.Supervising) this.watch(false);
    this.tips.active = false;
    this.enter(Round.AtHome);
    this.spine.timeScale = 1;
    this.node.setPosition(this.home.x, this.home.y);
  }
}
