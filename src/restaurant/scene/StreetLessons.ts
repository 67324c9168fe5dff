/*
 * Plays the lessons as a state machine whose state is the guide step saved in the account.
 * guideNext looks the step up in a table and runs its handler, which acts on the street and often
 * writes the following step, so that the next call lands elsewhere. The opening runs outside the
 * table: startGuide sends two visitors in, their arrival opens a talk, and the pet's turn in
 * showClean uncovers the kitchen. From there cleanStreet hands over to the table.
 */
import { neighbours } from '../../account/neighbours';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { mainScreen } from '../../hud/main/mainScreen';
import { GameMgr } from '../game/GameMgr';
import { CookBase } from '../kitchen/CookBase';
import { isSmallStreet } from '../shop/streetSize';
import { StreetNodes } from './StreetNodes';

const { avatar, pet } = AvatarSpineType;
const { idle, fear, angry, expectation } = AvatarFaceType;

const firstGuestSpeed = 120;
const sweepingTime = 2;
/** The clean street is seen before anybody talks about it. */
const admiringTime = 1.2;

/** What the street plays of the guide's lessons. Each handler acts at the saved step that it owns. */
export abstract class StreetLessons extends StreetNodes {
  /** A new game begins with two strangers on a dirty street. */
  startGuide(): void {
    this.showMaskNode(true);
    this.scheduleOnce(() => {
      this.step = Step.arrival;
    }, 1);
    // Tried again each second, because the main screen may not be running yet; coverScreen takes
    // itself off the schedule once it has sent its event.
    this.schedule(this.coverScreen, 1);
    const points = this.guidePathNode!.children.map(({ x, y }) => ({ x, y }));
    const arrived = () => {
      guide.talk(
        new talkData(avatar, 810201, fear),
        new talkData(pet, 810202, idle),
        new talkData(avatar, 810203, idle),
        new talkData(pet, 810204, angry),
      );
      this.step = Step.firstWords;
    };
    for (const { node } of [this.guideRole!, this.guidePet!]) node.active = true;
    // One of the two gets the callback, so the talk opens once and not twice.
    this.guideRole!.SetData(points, arrived, avatar);
    this.guidePet!.SetData(points, null, pet);
  }

  /** Keeps fingers from the street, as soon as the main screen is there to do it. */
  private readonly coverScreen = (): void => {
    if (!mainScreen.running) return;
    // Unscheduling needs the very function that was scheduled, hence an arrow held in a field.
    this.unschedule(this.coverScreen);
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
  };

  /** Covers the kitchen, or shows it. */
  showMaskNode(isCovered: boolean): void {
    // Several of these nodes are null on the large street; this return is what lets the assertions
    // below hold.
    if (!isSmallStreet()) return;
    const { cookNode, washNode, chuansongNode, lineNode, catCushion } = this;
    for (const node of [cookNode, washNode, chuansongNode, lineNode, catCushion]) node!.active = !isCovered;
    const { cookMaskNode, washMaskNode, chuansongMaskNode } = this;
    for (const node of [cookMaskNode, washMaskNode, chuansongMaskNode]) node!.active = isCovered;
  }

  /** Somebody sweeps; the street is clean once the pet has done its part. */
  showClean(_: string, who: AvatarSpineType): void {
    services.audio.playEffect(AudioType.Sound_1);
    // The avatar raises one cloud of dust, the pet the other two. Just the pet's turn leads on to
    // finishCleaning, so the avatar's has to come before it.
    const dust = who === avatar ? [this.dasaoNode1] : [this.dasaoNode2, this.dasaoNode3];
    for (const node of dust) node!.active = true;
    this.scheduleOnce(() => {
      for (const node of dust) node!.active = false;
      if (who !== avatar) this.finishCleaning();
    }, sweepingTime);
  }

  private finishCleaning(): void {
    this.showMaskNode(false);
    this.cookNode.getComponent(CookBase)!.isCanCook = true;
    // Saved before the talk begins: the pet's dust settles after 2 seconds, the step changes at
    // that moment, and the words follow at 3.2.
    this.step = Step.cleanStreet;
    const words = [new talkData(pet, 810601, expectation), new talkData(avatar, 810602, idle)];
    this.scheduleOnce(() => guide.talk(...words), admiringTime);
    services.message.dispatchEvent(GameEvent.GuideEnd);
  }

  /** The opening waits for a tap on the first stall's sign. */
  protected passFirstLock(): void {
    // The way out of firstSign, which has no handler in the table. If passStep refuses, the guide
    // and the mask stay as they are.
    if (!passStep(Step.firstSign, Step.firstStall)) return;
    guide.close();
    services.message.dispatchEvent(GameEvent.RefreshGuideMask, true);
  }

  guideNext(): void {
    // A step without a handler is passed over in silence, so guideNext alone cannot leave
    // firstSign, firstOrder or cutting.
    this.actions[this.step]?.();
  }

  /**
   * No copy is kept here: reads and writes go straight to the account's model, so a step changed
   * elsewhere counts at the next guideNext.
   */
  private get step(): number {
    return smc.account.AccountModel.guideStep;
  }
  private set step(step: number) {
    smc.account.AccountModel.guideStep = step;
  }

  private readonly actions: Readonly<Record<number, () => void>> = {
    [Step.cleanStreet]: () => {
      guide.point(this.lockedNode1, 175, 115);
      this.step = Step.firstSign;
    },
    [Step.firstStall]: () => {
      GameMgr.Instance.shop.createGuest(0, firstGuestSpeed);
      this.step = Step.firstOrder;
    },
    // Leaves the step alone, so another guideNext points at the cushion again.
    [Step.heartBox]: () => guide.point(this.catCushion, 165, 130, 0, 26),

    // The step changes together with the talk; for the half second before it, missingPlate is
    // still the saved one.
    [Step.missingPlate]: () => {
      guide.close();
      this.scheduleOnce(() => {
        guide.talk(new talkData(pet, 840201, idle), new talkData(avatar, 840202, idle));
        this.step = Step.cuttingTalk;
      }, 0.5);
    },
    [Step.cuttingTalk]: () => {
      // lend() comes before the move, so that the place remembered is the player's and not the
      // lesson's.
      GameMgr.Instance.mapMgr.lend().moveScreenToNode(this.cookNode);
      // The finger waits until the street has come to rest, since it points at a node that the
      // move carries along.
      this.scheduleOnce(() => {
        guide.point(this.cookNode, 140, 66, 0, -24);
        this.step = Step.cutting;
      }, 0.5);
    },

    [Step.ghosts]: () => {
      for (const ghost of [this.ghost1, this.ghost2]) {
        // The layout leaves both ghosts inactive, so they are switched on before they are sent
        // walking.
        ghost.node.active = true;
        ghost.moveToPos();
      }
      this.step = Step.ghostsCaught;
    },
    [Step.ghostsCaught]: () => {
      this.cat.active = false;
      this.ghost1.lift();
      this.admin.moveToCheckPos();
      this.step = Step.managerAttacks;
    },
    [Step.managerAttacks]: () => this.admin.gotoAttack(),
    [Step.managerWakes]: () => {
      this.admin.standUp();
      this.step = Step.firstGear;
    },
    [Step.firstGear]: () => {
      this.giveFirstEquipment();
      this.step = Step.firstGearReward;
    },
    [Step.firstFight]: () => {
      this.cat.active = true;
      GameMgr.Instance.endLesson();
    },
    [Step.adventureOver]: () => {
      this.cat.active = false;
    },
  };

  private giveFirstEquipment(): void {
    const { adventure } = neighbours;
    const equip = adventure.getEquipByTypeAndRank(1, 1);
    // Without such equipment no reward view opens, yet firstGear still moves on to
    // firstGearReward.
    if (!equip) return;
    const reward = [
      new CommonRewardData(DropType.guideEquip, equip.id, 1),
      new CommonRewardData(DropType.pan, 1, 1),
    ];
    // Putting the equipment to use is left to the view's callback, so opening the view does not do
    // it yet.
    services.gui.open(UIID.CommonRewardGetView, { reward, callback: () => adventure.useNewEquip(equip, 1) });
  }

  /** Behind the closed iris the ghosts are gone for good. */
  hideGost(): void {
    // The handlers of ghosts and ghostsCaught, and ghostAttact too, work on these nodes, so they
    // have to be done before this.
    this.ghost1.node.destroy();
    this.ghost2.node.destroy();
  }

  ghostAttact(): void {
    this.ghost2.attact();
  }
}
