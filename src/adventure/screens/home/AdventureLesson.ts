import { passStep } from '../../../account/passStep';
import { smc } from '../../../account/smc';
import { GameSceneType } from '../../../core/enums/GameSceneType';
import { GameEvent } from '../../../core/GameEvent';
import { guide } from '../../../core/guide/guide';
import { Step } from '../../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../../core/guide/talkData';
import { Hearing } from '../../../core/screens/Hearing';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import type { Node } from '../../../engine/scene/Node';
import { mainScreen } from '../../../hud/main/mainScreen';
import { GameMgr } from '../../../restaurant/game/GameMgr';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { skipPotLesson } from './lessonPiece';

const { avatar, ghost } = AvatarSpineType;
const say = (speaker: AvatarSpineType, text: number) => new talkData(speaker, text, AvatarFaceType.idle);

/** Who has left the lesson hears no more of it for so long. */
const patience = 1;

/**
 * The lesson of the adventure, from the first look at the field on. Each tap goes on from the saved step that it
 * belongs to; `passIdleGuide` is set when the game was started anew meanwhile, and what is left of the fight is
 * left out then.
 */
export class AdventureLesson extends Hearing {
  /** Keeps the player's fingers from everything while the lesson waits. */
  maskNode!: Node;
  guideNode!: Node;
  btnStart!: Node;
  equip1!: Node;
  levelNode!: Node;
  powerNode!: Node;
  potNode!: Node;
  taskNode!: Node;
  /** The first monsters come once the player has read what to do with them. */
  private isExplaining = false;
  /** Seconds since the lesson last spoke or pointed. */
  private silence = 0;

  override onLoad(): void {
    this.hear(GameEvent.GuideNext, this.guideNext);
    this.hear(GameEvent.RefreshAdvPointLv, this.fightEnded);
  }

  override start(): void {
    if (this.isFirstVisit && this.step === Step.firstFight) this.greet();
    // The game was closed while something was pointed at.
    if ([Step.heroLevel, Step.heroPower, Step.powerTalk].includes(this.step)) this.guideNext();
    if (this.step === Step.firstPot) this.pointAtPot();
    else if (this.step === Step.nextFight) this.pointAtStart();
  }

  /** A player who breaks the lesson off for another one can fight and go back as usual. */
  override update(dt: number): void {
    const isSpeaking = this.maskNode.active || services.gui.has(UIID.GuideView);
    this.silence = isSpeaking ? 0 : this.silence + dt;
    const isLeft = this.silence > patience;
    if (this.isExplaining && isLeft) this.letFight();
    const first = isLeft ? Step.firstSkill : Step.firstFight;
    const isUnderWay = this.step >= first && this.step <= Step.nextFight;
    if (isUnderWay || !this.isFirstVisit) return;
    services.message.dispatchEvent(GameEvent.MonsterLeave);
    this.freeField();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.letFight();
  }

  private letFight(): void {
    this.isExplaining = false;
    this.guideNode.active = false;
    services.adventureTimer.enabled = true;
  }

  private get step(): number {
    return smc.account.AccountModel.guideStep;
  }
  private set step(step: number) {
    smc.account.AccountModel.guideStep = step;
  }
  private get isFirstVisit(): boolean {
    return !AdventureMgr.Instance.passIdleGuide;
  }

  private greet(): void {
    this.wait(2, () => {
      services.message.dispatchEvent(GameEvent.MonsterLeave);
      guide.talk(say(avatar, 851101), say(ghost, 851102));
    });
  }

  /** Nothing can be touched until then. */
  private wait(seconds: number, then: () => void): void {
    this.maskNode.active = true;
    this.scheduleOnce(() => {
      this.maskNode.active = false;
      then();
    }, seconds);
  }

  private readonly pointAtStart = (): void => guide.point(this.btnStart, 240, 100);

  private pointAtPot(): void {
    if (skipPotLesson()) this.pointAtStart();
    else if (smc.account.AccountModel.boxNum > 0) guide.point(this.potNode, 260, 225);
  }

  private guideNext(): void {
    switch (this.step) {
      case Step.firstFight:
        if (this.isFirstVisit) this.pointAtStart();
        break;
      case Step.heroLevel:
        this.freeField();
        guide.point(this.levelNode, 226, 63);
        break;
      case Step.heroPower:
        guide.point(this.powerNode, 244, 90);
        break;
      case Step.powerTalk:
        this.step = Step.nextFight;
        this.pointAtStart();
        break;
      case Step.nextFight:
        // The fight was lost: the rest of the lesson would only keep the player from trying again.
        this.freeField();
        this.pointAtStart();
        break;
      case Step.chefNews:
        if (mainScreen.running?.sceneType === GameSceneType.SceneAdventure)
          guide.point(this.taskNode, this.taskNode.width, this.taskNode.height);
        break;
    }
  }

  private freeField(): void {
    this.maskNode.active = false;
    AdventureMgr.Instance.passIdleGuide = true;
    GameMgr.Instance.adventure?.checkIdleReset();
  }

  pointStarted(): void {
    if (this.step === Step.firstFight && this.isFirstVisit) {
      this.step = Step.firstSkill;
      this.isExplaining = true;
      services.adventureTimer.enabled = false;
      guide.close();
      this.wait(3, () => guide.point(this.equip1, 105, 105));
    } else if (this.step === Step.nextFight) {
      this.step = Step.adventureOver;
      guide.close();
      this.freeField();
      services.message.dispatchEvent(GameEvent.GuideNext);
    }
  }

  /** Answers whether the tap on a part belongs to the lesson. */
  partTapped(): boolean {
    if (this.step !== Step.firstSkill || !this.isFirstVisit) return false;
    this.step = Step.fight;
    // Who had left the lesson before may leave it again.
    this.isExplaining = true;
    this.guideNode.active = true;
    guide.close();
    this.wait(1, () => guide.point(this.guideNode, this.guideNode.width, this.guideNode.height));
    return true;
  }

  /** The fight goes on under the mask until its result shows. */
  boardTapped(): void {
    guide.close();
    this.letFight();
    this.maskNode.active = this.step === Step.fight;
  }

  /** Whatever the player makes of the result, the way on and the way back are open from now on. */
  private fightEnded(): void {
    if (
      ![Step.firstSkill, Step.fight, Step.fightReward].includes(this.step) ||
      !GameMgr.Instance.adventure?.AdventureModel.isIdleModel
    )
      return;
    this.maskNode.active = false;
    AdventureMgr.Instance.passIdleGuide = true;
  }

  levelTapped(): void {
    if (!passStep(Step.heroLevel, Step.firstPot)) return;
    guide.close();
    this.scheduleOnce(() => this.pointAtPot(), 0.5);
  }

  potTapped(): void {
    if (this.step === Step.firstPot) guide.close();
  }

  powerTapped(): void {
    if (!passStep(Step.heroPower, Step.powerTalk)) return;
    guide.close();
    this.scheduleOnce(() => guide.talk(say(avatar, 851901)), 0.5);
  }
}
