import type { DropType } from '../../core/enums/DropType';
import { flyTo } from '../../core/looks/flyTo';
import type { Landing } from '../../core/looks/Landing';
import { giveBack, openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Node, Point } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';
import { FlyCoin } from './FlyCoin';

const ready = { icons: 20, labels: 8 };
/** Texts from one place stand above each other, so that all can be read. */
const lineHeight = 34;
/** From the counters down to where a text may still begin to rise. */
const topBar = 90;

/** Something on its way. */
interface Load {
  icon: Node | null;
  bring(): void;
}

/** Carries icons to the counters. What an icon brings is the player's when it lands. */
export class Flight {
  private readonly loads = new Set<Load>();
  private readonly texts = new Set<Point>();

  constructor(
    private readonly sky: Node,
    /** Lies in the top bar: texts stay below it. */
    private readonly counter: Node,
  ) {}

  async carry(type: DropType, from: Point, landing: Landing, bring: () => void): Promise<void> {
    const load: Load = { icon: null, bring };
    this.loads.add(load);
    try {
      await openPool('home', Shop_prefabEnum.flyCoin, ready.icons);
    } catch (error) {
      // Without icons to carry it, everything arrives at once.
      console.error(error);
      this.land(load);
    }
    if (!this.loads.has(load)) return;
    const icon = this.sky.addChild(takeNode(Shop_prefabEnum.flyCoin));
    load.icon = icon;
    icon.getComponent(FlyCoin)!.initDrop(type);
    icon.worldPosition = from;
    icon.scale = 0.3;
    flyTo(icon, landing.node, 0.4, () => {
      this.land(load);
      landing.pulse();
    });
  }

  /** A text rises from the place and is gone. */
  async tell(text: string, at: Point): Promise<void> {
    const isReady = await openPool('home', Shop_prefabEnum.coinNum, ready.labels).then(
      () => true,
      () => false,
    );
    if (!isReady || !this.sky.isValid) return;
    const place = this.freeLine(at);
    if (place.y > this.counter.worldPosition.y - topBar) return;
    this.texts.add(place);
    const node = this.sky.addChild(takeNode(Shop_prefabEnum.coinNum));
    node.worldPosition = place;
    node.getComponent(Label)!.text = text;
    node.opacity = 1;
    tween(node).delay(0.35).to(0.15, { opacity: 0 }).start();
    tween(node)
      .by(0.5, { y: 30 })
      .call(() => {
        this.texts.delete(place);
        giveBack(Shop_prefabEnum.coinNum, node);
      })
      .start();
  }

  private freeLine({ x, y }: Point): Point {
    const isTaken = [...this.texts].some((one) => Math.hypot((one.x - x) / 3, one.y - y) < lineHeight);
    return isTaken ? this.freeLine({ x, y: y + lineHeight }) : { x, y };
  }

  /** Nothing may be lost in the air when the player leaves. True when something was. */
  landAll(): boolean {
    const loads = [...this.loads];
    for (const load of loads) {
      if (load.icon) stopTweens(load.icon);
      this.land(load);
    }
    return loads.length > 0;
  }

  private land(load: Load): void {
    if (!this.loads.delete(load)) return;
    if (load.icon) giveBack(Shop_prefabEnum.flyCoin, load.icon);
    load.bring();
  }
}
