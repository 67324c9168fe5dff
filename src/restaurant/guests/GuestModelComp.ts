import type { EntityComponent } from '../../engine/services/entities/Entity';

export enum GuestState {
  /** On the way: along the route, to a place in a queue, or back. */
  Move = 0,
  /** At its place in a queue. */
  Waite = 1,
  Eat = 2,
}

export enum GuestType {
  Normal = 0,
  /** The beggar. */
  Special = 1,
  GoldBoy = 2,
}

/** What a guest came for, and how far its visit is. Lists of dishes ascend, and so follow the route. */
export class GuestModelComp implements EntityComponent {
  static readonly entityName = 'GuestModel';

  shopId = 0;
  /** The guest's running number in the shop. */
  id = 0;
  /** In points per second. */
  moveSpeed = 0;
  /** The row in the table of guests. */
  skinId = 0;
  base_needMenus: number[] = [];
  /** What is left of the order; the first dish is the current one. */
  neddMenus: number[] = [];
  curMenu = 0;
  hasGetMenus: number[] = [];
  state = GuestState.Move;
  /** The place in the queue, 0 for its head. */
  index = 0;
  type = GuestType.Normal;
  /** The stall that the guest came to last. */
  stallId = 0;
  /** Brought by touting. */
  isFromZhaolan = false;

  /** The name of the guests' node pool and prefab. */
  getPrefabUrl(): string {
    return 'guest';
  }

  /** Served or given up: the next dish is due. */
  dropCurrentDish(): void {
    this.want(this.neddMenus.slice(1));
  }

  want(dishes: number[]): void {
    this.neddMenus = dishes;
    this.curMenu = dishes[0] ?? 0;
  }

  /** How much of the order was served, 0 to 1. */
  get servedShare(): number {
    return this.base_needMenus.length ? this.hasGetMenus.length / this.base_needMenus.length : 0;
  }

  reset(): void {}
}
