import type { CoinInfo } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { DropType } from '../../core/enums/DropType';
import { GameTool } from '../../core/GameTool';
import type { Landing } from '../../core/looks/Landing';
import type { Node, Point } from '../../engine/scene/Node';
import { Flight } from './Flight';

/** However many piles lie on a table, no more icons than these fly. */
const mostIcons = 8;
/** Stalls up to this one stand at the left, where their coins lie further out. */
const lastLeftStall = 3;

type Piles = readonly Readonly<CoinInfo>[];

const worth = ({ num, mult }: CoinInfo): number => num * mult;

/** Carries a stall's income to the copper counter. */
export class CoinFlight extends Flight {
  constructor(
    sky: Node,
    private readonly purse: Landing,
  ) {
    super(sky, purse.node);
  }

  start(piles: Piles, from: Point, stallId: number): void {
    this.showNumbers(piles, from, stallId);
    for (const amount of loads(piles)) {
      void this.carry(DropType.copper, from, this.purse, () => {
        smc.account.AccountModel.copper += amount;
      });
    }
  }

  /** Nobody watches the stalls: the income is there at once. */
  arrive(piles: Piles): void {
    smc.account.AccountModel.copper += piles.reduce((sum, pile) => sum + worth(pile), 0);
  }

  /** What each pile held rises above the table. */
  private showNumbers(piles: Piles, { x, y }: Point, stallId: number): void {
    const side = stallId <= lastLeftStall ? -70 : 0;
    for (const { num, mult } of piles.slice(0, mostIcons)) {
      const place = { x: x + side + GameTool.randInt(-30, 30), y };
      void this.tell(mult === 1 ? `+${num}` : `+${num} * ${mult}`, place);
    }
  }
}

/** What each icon carries: the last one takes all piles that got no icon of their own. */
function loads(piles: Piles): number[] {
  const own = piles.map(worth);
  const rest = own.splice(mostIcons - 1);
  return rest.length ? [...own, rest.reduce((sum, amount) => sum + amount, 0)] : own;
}
