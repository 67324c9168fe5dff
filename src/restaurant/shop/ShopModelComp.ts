import type { Node } from '../../engine/scene/Node';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import type { Stall } from '../stalls/Stall';
import type { ShopPaths } from './pathData';
import type { Shop } from './Shop';

/** What the things on the street share. Nothing of it is saved. */
export class ShopModelComp implements EntityComponent {
  static readonly entityName = 'ShopModel';
  entity: Entity | null = null;

  shopPathMgr!: ShopPaths;
  readonly stalls: Stall[] = [];
  /** Cut plates that wait at the cutting station, oldest first. */
  readonly saveFoodLsit: Node[] = [];
  /** Stalls that wait for a cut plate, oldest first. */
  readonly needMaterialStallIdList: number[] = [];
  /** Bowls that wait at the washing place. */
  dirtyBowl = 0;
  /** The belt stands still. */
  pauseLine = false;

  stall(id: number): Stall | undefined {
    return this.stalls.find(({ StallModel }) => StallModel.id === id);
  }

  AddNeedMaterialStallId(stallId: number): void {
    if (this.needMaterialStallIdList.includes(stallId)) return;
    this.needMaterialStallIdList.push(stallId);
    (this.entity as Shop).creatPreparFood();
  }

  reset(): void {}
}
