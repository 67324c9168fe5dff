import { giveBack, takeNode } from '../../core/pools';
import type { RewardItem } from '../../core/RewardItem';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Node, Point } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { earn } from '../rules/sale';
import { IdleDropItem } from './IdleDropItem';

/** So many wait before the collecting hand takes them. */
const armful = 5;

/** What lies on the idle field, until the player taps it or has it collected. */
export class Drops {
  private items: IdleDropItem[] = [];

  constructor(private readonly root: Node) {}

  idleDrop(reward: RewardItem, { x, y }: Point): void {
    const node = this.root.addChild(takeNode(Shop_prefabEnum.idleDropItem));
    node.setPosition(x, y);
    node.scale = 0.2;
    tween(node).to(0.26, { scale: 1 }, { easing: 'backOut' }).start();
    const item = node.getComponent(IdleDropItem)!;
    item.setData(reward);
    item.collect = this.collect;
    this.items.push(item);
    this.nameHeaps();
  }

  /** False while there is too little to bend down for. */
  autoCollect(): boolean {
    if (this.items.length < armful) return false;
    for (const item of [...this.items]) this.collect(item);
    return true;
  }

  private readonly collect = (item: IdleDropItem): void => {
    if (!this.items.includes(item)) return;
    this.items = this.items.filter((one) => one !== item);
    this.nameHeaps();
    const place = item.node.worldPosition;
    giveBack(Shop_prefabEnum.idleDropItem, item.node);
    earn(item.drop!, place);
  };

  /** Names that lie over each other can't be read: of a heap only the uppermost piece is named. */
  private nameHeaps(): void {
    for (const [i, { node, nameLabel }] of this.items.entries()) {
      const reach = nameLabel.node.height + 30;
      const isCovered = this.items
        .slice(i + 1)
        .some(({ node: { x, y } }) => Math.abs(x - node.x) < 60 && Math.abs(y - node.y) < reach);
      nameLabel.node.active = !isCovered;
    }
  }
}
