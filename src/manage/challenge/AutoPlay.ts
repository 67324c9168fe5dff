import type { Baskets, Good, Place } from './Baskets';

export interface Move extends Place {
  good: Good;
}

/** The goods at the front of one basket. */
type Group = Good[];

const isEqualPair = ([a, b]: Group): boolean => a.kind === b.kind;

/** Finds the next good to move, and where to, for a player who lets a tool do the work. */
export class AutoPlay {
  /** The empty basket in which it gathers goods when nothing else helps. */
  private emptyBasketIndex = -1;
  /** The kind that it gathers there. */
  private targetId = 0;

  constructor(private readonly baskets: Baskets) {}

  nextMove(): Move | null {
    const front = this.baskets.frontGoods;
    const groups = groupByBasket(front);
    return (
      this.completePair(front, groups) ??
      this.growSingle(front, groups) ??
      this.breakPair(front, groups) ??
      this.clearOut(front, groups) ??
      this.fillAny(front) ??
      this.useEmptyBasket(front, groups)
    );
  }

  private moveTo(basket: number, layer: number, good: Good | undefined): Move | null {
    const place = good && this.baskets.freeCell(basket, layer);
    return place ? { good, ...place } : null;
  }

  /** Brings a good of this kind from elsewhere to a group. */
  private join([{ kind, basket, layer }]: Group, front: Good[]): Move | null {
    const good = front.find((one) => one.kind === kind && one.basket !== basket && !one.isAutoMoved);
    return this.moveTo(basket, layer, good);
  }

  private completePair(front: Good[], groups: Group[]): Move | null {
    return first(
      groups.filter((group) => group.length === 2 && isEqualPair(group)),
      (pair) => this.join(pair, front),
    );
  }

  private growSingle(front: Good[], groups: Group[]): Move | null {
    return first(ofSize(groups, 1), (single) => this.join(single, front));
  }

  /** Parts two different goods where a third of one of them could join. */
  private breakPair(front: Good[], groups: Group[]): Move | null {
    const [pairs, singles] = [ofSize(groups, 2), ofSize(groups, 1)];
    if (pairs.some(isEqualPair) || pairs.length + Math.min(1, singles.length) < 2) return null;
    return first(pairs, (pair) => {
      const [to] = pairs.length > 1 ? pairs.filter((other) => other !== pair) : singles;
      return first([pair, [...pair].reverse()], ([stays, leaves]) => {
        const isWorthIt = front.filter(({ kind }) => kind === stays.kind).length >= 3;
        return isWorthIt && !leaves.isAutoMoved ? this.moveTo(to[0].basket, to[0].layer, leaves) : null;
      });
    });
  }

  /** Takes the odd one out of a full basket with two of a kind. */
  private clearOut(front: Good[], groups: Group[]): Move | null {
    return first(ofSize(groups, 3), (full) => {
      const twin = full.find(({ kind }) => full.filter((one) => one.kind === kind).length === 2);
      const odd = twin && full.find(({ kind }) => kind !== twin.kind);
      if (!odd || odd.isAutoMoved) return null;
      return first(front, ({ basket, layer }) => this.moveTo(basket, layer, odd));
    });
  }

  private fillAny(front: Good[]): Move | null {
    return first(front, (good) => this.join([good], front));
  }

  private useEmptyBasket(front: Good[], groups: Group[]): Move | null {
    const { baskets } = this;
    if (this.emptyBasketIndex < 0) {
      this.emptyBasketIndex = Array.from({ length: baskets.count }, (_, i) => baskets.frontLayer(i)).indexOf(
        -1,
      );
    }
    if (this.emptyBasketIndex < 0) return null;
    const count = (kind: number) => front.filter((good) => good.kind === kind).length;
    this.targetId ||= front.find(({ kind }) => count(kind) >= 3)?.kind ?? 0;
    const kind = this.targetId || ofSize(groups, 1)[0]?.[0].kind;
    return first(
      front.filter((good) => good.kind === kind && !good.isAutoMoved),
      (good) => {
        // A good of the wanted kind that finds no room is not tried again.
        if (this.targetId) good.isAutoMoved = true;
        return this.moveTo(this.emptyBasketIndex, baskets.depth - 1, good);
      },
    );
  }
}

const ofSize = (groups: Group[], size: number): Group[] => groups.filter(({ length }) => length === size);

const groupByBasket = (front: Good[]): Group[] => {
  const groups = new Map<number, Group>();
  for (const good of front) groups.set(good.basket, [...(groups.get(good.basket) ?? []), good]);
  return [...groups.values()];
};

/** The first answer that isn't null. */
function first<T>(list: readonly T[], find: (item: T) => Move | null): Move | null {
  for (const item of list) {
    const found = find(item);
    if (found) return found;
  }
  return null;
}
