/** Goods that one basket holds side by side. */
export const slots = 3;

/** One good on the board: a food material in a slot of a layer. */
export class Good {
  /** The automatic player moves each good at most once. */
  isAutoMoved = false;

  constructor(
    readonly kind: number,
    /** From the front, 0 first. */
    public layer: number,
    /** Basket by basket, slot by slot. */
    public cell: number,
  ) {}

  get basket(): number {
    return Math.floor(this.cell / slots);
  }
}

export interface Place {
  layer: number;
  cell: number;
}

/** The rules of the board: baskets that hold goods in layers, of which only the front ones can be reached. */
export class Baskets {
  private layers: (Good | null)[][] = [];

  /** What lies in the cells of each layer, the front layer first. */
  constructor(kinds: readonly (readonly (number | null)[])[]) {
    this.fill(kinds);
  }

  /** Lays out new goods in place of those that are there. */
  fill(kinds: readonly (readonly (number | null)[])[]): void {
    this.layers = kinds.map((cells, layer) =>
      cells.map((kind, cell) => (kind === null ? null : new Good(kind, layer, cell))),
    );
  }

  get count(): number {
    return this.layers[0].length / slots;
  }

  get depth(): number {
    return this.layers.length;
  }

  /** The kinds as they lie now, in the constructor's form. */
  get kinds(): (number | null)[][] {
    return this.layers.map((cells) => cells.map((good) => good?.kind ?? null));
  }

  /** The layer whose goods can be reached: the first that holds any. -1 for an empty basket. */
  frontLayer(basket: number): number {
    return this.layers.findIndex((_, layer) => this.inBasket(basket, layer).some(Boolean));
  }

  inBasket(basket: number, layer: number): (Good | null)[] {
    return this.layers[layer].slice(basket * slots, (basket + 1) * slots);
  }

  holds(good: Good): boolean {
    return this.layers[good.layer]?.[good.cell] === good;
  }

  isFront(good: Good): boolean {
    return this.holds(good) && this.frontLayer(good.basket) === good.layer;
  }

  /** The goods that can be reached, layer by layer. */
  get frontGoods(): Good[] {
    const fronts = Array.from({ length: this.count }, (_, basket) => this.frontLayer(basket));
    return this.layers.flatMap((cells, layer) =>
      cells.filter((good): good is Good => good !== null && fronts[good.basket] === layer),
    );
  }

  /** The good that shows behind the front layer in this cell. */
  behind(cell: number): Good | null {
    const front = this.frontLayer(Math.floor(cell / slots));
    return this.layers.find((cells, layer) => layer > front && cells[cell])?.[cell] ?? null;
  }

  freeCell(basket: number, layer: number): Place | null {
    const slot = this.inBasket(basket, layer).indexOf(null);
    return slot < 0 ? null : { layer, cell: basket * slots + slot };
  }

  /** Where a good comes to lie that is put into this basket; an empty basket is filled from its back. */
  landing(basket: number): Place | null {
    const front = this.frontLayer(basket);
    return this.freeCell(basket, front < 0 ? this.depth - 1 : front);
  }

  move(good: Good, { layer, cell }: Place): void {
    this.layers[good.layer][good.cell] = null;
    this.layers[layer][cell] = good;
    Object.assign(good, { layer, cell });
  }

  /** Takes three of a kind out of the front of a basket, if that is what lies there. */
  takeTriple(basket: number): Good[] | null {
    const front = this.frontLayer(basket);
    if (front < 0) return null;
    const goods = this.inBasket(basket, front);
    if (goods.some((good) => good?.kind !== goods[0]?.kind)) return null;
    for (const good of goods) this.layers[front][good!.cell] = null;
    return goods as Good[];
  }

  get isEmpty(): boolean {
    return this.layers.every((cells) => cells.every((good) => !good));
  }

  /** No basket has room for another good. */
  get isStuck(): boolean {
    return Array.from({ length: this.count }, (_, basket) => this.landing(basket)).every((place) => !place);
  }
}
