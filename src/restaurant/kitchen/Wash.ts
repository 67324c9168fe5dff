import { Facility } from '../../account/attributes';
import { passStep } from '../../account/passStep';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { giveBack, openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { GameMgr } from '../game/GameMgr';
import { hop } from '../hop';
import { Station } from './Station';

/** From the pile of bowls. */
const beltEnd = { x: -66, y: -2 };

/** Where the suds are. */
const sink = { x: 6, y: 34 };

/** The washing place: the belt stands still while more bowls wait than it holds. */
export class Wash extends Station {
  /** Holds the bowls that wait. */
  bowlRoot!: Node;
  private readonly dirtyBowls: Node[] = [];
  /** For how many looks in a row the lesson's guide was gone. */
  private withoutGuide = 0;

  protected readonly facilityId = Facility.Wash;
  protected readonly motions = ['xiwan2', 'xiwan'] as const;
  protected readonly doneText = 140002;

  override onLoad(): void {
    super.onLoad();
    services.message.on(GameEvent.WashCheck, this.addBowl, this);
    services.message.on(GameEvent.WashPause, this.pause, this);
  }

  addBowl(): void {
    const { shop } = GameMgr.Instance;
    shop.ShopModel.dirtyBowl++;
    shop.checkLinePause();
    void this.showBowls();
    this.scheduleOnce(() => {
      if (!this.isTween) this.wash();
    }, 0.5);
  }

  /** Shows as many bowls as wait. */
  private async showBowls(): Promise<void> {
    await openPool('maps', Shop_prefabEnum.dirtyBowlShow);
    if (!this.isValid) return;
    const { dirtyBowls } = this;
    const waiting = GameMgr.Instance.shop.ShopModel.dirtyBowl;
    while (dirtyBowls.length < waiting) {
      const bowl = takeNode(Shop_prefabEnum.dirtyBowlShow);
      bowl.setPosition(beltEnd.x, beltEnd.y);
      bowl.scale = 1;
      dirtyBowls.push(this.bowlRoot.addChild(bowl));
    }
    while (dirtyBowls.length > waiting) this.soak(dirtyBowls.shift()!);
  }

  private soak(bowl: Node): void {
    const { x, y } = bowl.worldPosition;
    this.node.addChild(bowl).worldPosition = { x, y };
    hop(bowl, sink, () => giveBack(Shop_prefabEnum.dirtyBowlShow, bowl));
  }

  wash(): void {
    const { shop } = GameMgr.Instance;
    if (!shop.ShopModel.dirtyBowl) {
      this.playIdle();
      return;
    }
    shop.ShopModel.dirtyBowl--;
    void this.showBowls();
    this.begin(smc.account.AccountModel.washSpeed);
    shop.checkLinePause();
  }

  protected finish(): void {
    this.wash();
  }

  override btn_addSpeed(): void {
    super.btn_addSpeed();
    if (!passStep(Step.hurryWashing, Step.washingOver)) return;
    GameMgr.Instance.isGuiding = false;
    guide.close();
    guide.talk(new talkData(AvatarSpineType.pet, 880301, AvatarFaceType.idle));
  }

  /** The lesson begins: the worker rests, and the belt with him, for as long as the guide waits for a tap. */
  pause(): void {
    this.work?.pause();
    // He may have been about to take a bowl.
    this.scheduleOnce(() => {
      this.work?.pause();
      this.schedule(this.goOn, 1);
    }, 0.8);
  }

  /** From one step of the lesson to the next the guide is away for a moment. */
  private readonly goOn = (): void => {
    this.withoutGuide = services.gui.has(UIID.GuideView) ? 0 : this.withoutGuide + 1;
    if (this.withoutGuide < 2) return;
    this.work?.resume();
    this.unschedule(this.goOn);
  };
}
