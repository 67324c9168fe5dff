import type { CoinInfo } from '../../account/save/restaurant';
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import { GameTool } from '../../core/GameTool';
import { giveBack, openPool, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import { services } from '../../core/services';
import { smc } from '../../core/smc';
import type { Node, Point } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';
import { FlyCoin } from './FlyCoin';

/** However many piles lie on a table, no more icons than these fly. */
const mostIcons = 8;
const ready = { icons: 20, labels: 8 };
/** Stalls up to this one stand at the left, where their coins lie further out. */
const lastLeftStall = 3;

type Piles = readonly Readonly<CoinInfo>[];

const worth = ({ num, mult }: CoinInfo): number => num * mult;

/** Carries a stall's income to the copper counter. The copper is the player's when its icon lands. */
export class CoinFlight {
  private readonly flying = new Map<Node, number>();

  constructor(
    private readonly sky: Node,
    private readonly counter: { place: Node; icon: Node },
  ) {}

  async start(piles: Piles, from: Point, stallId: number): Promise<void> {
    try {
      await openPool('home', Shop_prefabEnum.flyCoin, ready.icons);
    } catch (error) {
      // Without icons to carry it, the income arrives at once.
      console.error(error);
      smc.account.AccountModel.copper += piles.reduce((sum, pile) => sum + worth(pile), 0);
      return;
    }
    void this.coinShowNum(piles, from, stallId);
    for (const amount of loads(piles)) {
      const icon = takeNode(Shop_prefabEnum.flyCoin);
      icon.getComponent(FlyCoin)!.initDrop(DropType.copper);
      this.sky.addChild(icon);
      icon.worldPosition = from;
      icon.scale = 0.3;
      this.collect(icon, amount);
    }
  }

  /** What each pile held rises above the table. */
  async coinShowNum(piles: Piles, { x, y }: Point, stallId: number): Promise<void> {
    await openPool('home', Shop_prefabEnum.coinNum, ready.labels);
    const side = stallId <= lastLeftStall ? -70 : 0;
    for (const { num, mult } of piles.slice(0, mostIcons)) {
      const node = this.sky.addChild(takeNode(Shop_prefabEnum.coinNum));
      node.worldPosition = { x: x + side + GameTool.randInt(-30, 30), y: y + GameTool.randInt(-30, 30) };
      node.getComponent(Label)!.text = mult === 1 ? `+${num}` : `+${num} * ${mult}`;
      tween(node)
        .by(0.5, { y: 30 })
        .call(() => giveBack(Shop_prefabEnum.coinNum, node))
        .start();
    }
  }

  collect(icon: Node, amount: number): void {
    this.flying.set(icon, amount);
    const goal = this.sky.toLocal(this.counter.place.worldPosition.x, this.counter.place.worldPosition.y);
    const aside = { x: icon.x + GameTool.randFloat(0, 100), y: icon.y + GameTool.randFloat(-60, 60) };
    tween(icon)
      .to(0.1, aside, { easing: 'sineOut' })
      .to(0.1, { scale: 0.7 })
      .delay(0.1)
      .parallel(
        tween(icon).to(GameTool.randFloat(0.4, 0.8), goal, { easing: 'sineIn' }),
        tween(icon).to(0.4, { scale: 0.4 }),
      )
      .call(() => {
        services.audio.playEffect(AudioType.Sound_4);
        this.land(icon);
        tween(this.counter.icon).to(0.05, { scale: 0.6 }).to(0.05, { scale: 0.45 }).start();
      })
      .start();
  }

  /** Nothing may be lost in the air when the player leaves. True when something was. */
  landAll(): boolean {
    const icons = [...this.flying.keys()];
    for (const icon of icons) {
      stopTweens(icon);
      this.land(icon);
    }
    return icons.length > 0;
  }

  private land(icon: Node): void {
    smc.account.AccountModel.copper += this.flying.get(icon) ?? 0;
    this.flying.delete(icon);
    giveBack(Shop_prefabEnum.flyCoin, icon);
  }
}

/** What each icon carries: the last one takes all piles that got no icon of their own. */
function loads(piles: Piles): number[] {
  const own = piles.map(worth);
  const rest = own.splice(mostIcons - 1);
  return rest.length ? [...own, rest.reduce((sum, amount) => sum + amount, 0)] : own;
}
