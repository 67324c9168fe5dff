import { Facility } from '../../account/attributes';
import { smc } from '../../account/smc';
import { GameTool } from '../../core/GameTool';
import { changes } from '../../engine/scene/changes';
import { Node, type Point } from '../../engine/scene/Node';
import { GameMgr } from '../game/GameMgr';
import { lanes } from '../scene/layout/plan';
import { lineItem } from './lineItem';
import { NewLook } from './NewLook';

/** From one plate of the belt to the next. */
const spacing = 33.5;

/** Moves the belt's plates at the pace of what rides on them. */
export class line extends NewLook {
  override facilityId = Facility.Belt;
  private route: readonly Point[] = [];
  private readonly items: lineItem[] = [];
  /** How far the first plate is past the begin. */
  private offset = 0;

  override start(): void {
    this.route = beltRoute(GameMgr.Instance.shop.ShopModel.shopPathMgr.foodPath.map(({ pos }) => pos));
    const length = this.route.reduce(
      (sum, point, i) => sum + (i ? GameTool.getDistance(this.route[i - 1], point) : 0),
      0,
    );
    for (let at = 0; at + spacing <= length; at += spacing) {
      const item = this.node.addChild(new Node('lineItem'));
      this.items.push(item.addComponent(lineItem));
    }
    this.dress();
    this.place();
  }

  override update(dt: number): void {
    const { shop, speedMult } = GameMgr.Instance;
    // Nothing but the eye depends on the plates.
    if (shop.ShopModel.pauseLine || !changes.nodes) return;
    this.offset = (this.offset + smc.account.AccountModel.transportSpeed * speedMult * dt) % spacing;
    this.place();
  }

  protected dress(): void {
    for (const item of this.items) item.initPart();
  }

  /** All plates look alike, so each goes only to where the next one was. */
  private place(): void {
    const { route, items } = this;
    let leg = 1;
    let passed = 0;
    let length = GameTool.getDistance(route[0], route[1]);
    let at = this.offset;
    for (const { node } of items) {
      while (at - passed > length && leg < route.length - 1) {
        passed += length;
        leg++;
        length = GameTool.getDistance(route[leg - 1], route[leg]);
      }
      const share = (at - passed) / length;
      const [from, to] = [route[leg - 1], route[leg]];
      node.setPosition(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
      at += spacing;
    }
  }
}

/** The corners of the way that the plates take: that of the dishes, but for the ends, which are covered. */
function beltRoute(path: readonly Point[]): Point[] {
  const corners = path.filter(
    (point, i) => !i || i === path.length - 1 || !isBetween(path[i - 1], point, path[i + 1]),
  );
  return corners.map(({ x, y }, i) => {
    if (i === 0) return { x: lanes.start, y };
    return i === corners.length - 1 ? { x: lanes.end, y } : { x, y };
  });
}

const isBetween = (a: Point, b: Point, c: Point): boolean =>
  Math.abs((b.x - a.x) * (c.y - b.y) - (b.y - a.y) * (c.x - b.x)) < 1;
