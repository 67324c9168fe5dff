import { Facility } from '../../account/attributes';
import { smc } from '../../account/smc';
import { openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Node } from '../../engine/scene/Node';
import { GameMgr } from '../game/GameMgr';
import { Station } from './Station';

/** Where the food is cut, from the place of the plates. */
const board = { x: -44, y: -4 };

/** The cutting station: keeps some cut plates ready, whether or not a stall waits for one. */
export class CookBase extends Station {
  /** Holds the plates that wait. */
  foodContent!: Node;
  /** In a new game the kitchen has yet to be cleaned. */
  isCanCook = true;

  protected readonly facilityId = Facility.Cutting;
  protected readonly motions = ['kan2', 'kan'] as const;
  protected readonly doneText = 140001;

  override onLoad(): void {
    super.onLoad();
    this.isCanCook = smc.account.AccountModel.guideStep > 0;
    this.schedule(this.checkCanCook, 1, Number.POSITIVE_INFINITY, 2);
  }

  readonly checkCanCook = (): void => {
    const { cutFoodSpeed, savePlateNum } = smc.account.AccountModel;
    const waiting = GameMgr.Instance.shop.ShopModel.saveFoodLsit;
    if (this.isCanCook && !this.isTween && waiting.length < savePlateNum) this.begin(cutFoodSpeed);
  };

  protected finish(): void {
    this.playIdle();
    void this.createFood();
  }

  private async createFood(): Promise<void> {
    await openPool('maps', Shop_prefabEnum.preparFood);
    if (!this.isValid) return;
    const { shop } = GameMgr.Instance;
    const plate = takeNode(Shop_prefabEnum.preparFood);
    plate.setPosition(board.x, board.y);
    shop.ShopModel.saveFoodLsit.push(this.foodContent.addChild(plate));
    // The plate is seen on the table for a moment before it leaves.
    this.scheduleOnce(() => shop.creatPreparFood(), 0.3);
    this.checkCanCook();
  }
}
