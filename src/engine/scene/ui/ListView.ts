import type { Node } from '../Node';
import { Button } from './Button';
import { ScrollView } from './ScrollView';

/** A scroll view over rows of equal cells, which makes nodes only for the cells in view and uses them again. */
export class ListView extends ScrollView {
  makeCell!: () => Node;
  cellWidth = 0;
  cellHeight = 0;
  columns = 1;
  gap = 0;
  /** Fills a cell; called when it comes into view and whenever the count is set. */
  onRender: ((cell: Node, index: number) => void) | null = null;
  /** A tap on a cell. */
  onSelect: ((index: number, cell: Node) => void) | null = null;
  override onScroll = () => this.refresh();
  private count = 0;
  private readonly shown = new Map<number, Node>();
  private readonly spare: Node[] = [];

  get numItems(): number {
    return this.count;
  }
  /** Setting the count, also to the same value, renders the list anew. */
  set numItems(count: number) {
    this.count = count;
    const lines = Math.ceil(count / this.columns);
    const length = Math.max(0, lines * (this.lineLength + this.gap) - this.gap);
    if (this.horizontal) this.content.width = length;
    else this.content.height = length;
    for (const index of [...this.shown.keys()]) if (index >= count) this.putBack(index);
    const kept = [...this.shown.keys()];
    if (this.isPlaced) {
      this.keepStart();
      this.toLimit();
      this.refresh();
    } else this.toStart();
    for (const index of kept) {
      const cell = this.shown.get(index);
      if (cell) this.fill(cell, index);
    }
  }

  /** The node that shows this index now, if any. */
  cellAt(index: number): Node | null {
    return this.shown.get(index) ?? null;
  }

  /** Moves the list so that this index is in view. */
  scrollToIndex(index: number): void {
    const line = Math.floor(index / this.columns) * (this.lineLength + this.gap) + this.lineLength / 2;
    this.scrollTo(this.horizontal ? line : 0, this.horizontal ? 0 : line);
  }

  private get lineLength(): number {
    return this.horizontal ? this.cellWidth : this.cellHeight;
  }

  /** Makes the cells that came into view and takes back those that left it. */
  private refresh(): void {
    const { node, content, columns } = this;
    const step = this.lineLength + this.gap;
    if (!step) return;
    const from = this.horizontal
      ? -node.width * node.anchorX - (content.x - content.width * content.anchorX)
      : content.y + content.height * (1 - content.anchorY) - node.height * (1 - node.anchorY);
    const room = this.horizontal ? node.width : node.height;
    const first = Math.max(0, Math.floor(from / step)) * columns;
    const last = Math.min(this.count, Math.ceil((from + room) / step) * columns);
    for (const index of [...this.shown.keys()]) if (index < first || index >= last) this.putBack(index);
    for (let index = first; index < last; index++) if (!this.shown.has(index)) this.show(index);
  }

  private show(index: number): void {
    const cell = this.spare.pop() ?? this.makeCell();
    this.shown.set(index, cell);
    cell.active = true;
    this.content.addChild(cell);
    this.fill(cell, index);
  }

  private fill(cell: Node, index: number): void {
    this.place(cell, index);
    if (this.onSelect) {
      const button = cell.getComponent(Button) ?? cell.addComponent(Button);
      button.onClick = () => this.onSelect?.(index, cell);
    }
    this.onRender?.(cell, index);
  }

  private place(cell: Node, index: number): void {
    const { content, columns, gap } = this;
    const line = Math.floor(index / columns);
    const place = index % columns;
    const [column, row] = this.horizontal ? [line, place] : [place, line];
    const wide = this.horizontal ? content.width : columns * (this.cellWidth + gap) - gap;
    const high = this.horizontal ? columns * (this.cellHeight + gap) - gap : content.height;
    const left = this.horizontal
      ? -content.width * content.anchorX
      : (0.5 - content.anchorX) * content.width - wide / 2;
    const top = content.height * (1 - content.anchorY) - (this.horizontal ? (content.height - high) / 2 : 0);
    cell.x = left + column * (this.cellWidth + gap) + this.cellWidth / 2;
    cell.y = top - row * (this.cellHeight + gap) - this.cellHeight / 2;
  }

  private putBack(index: number): void {
    const cell = this.shown.get(index)!;
    this.shown.delete(index);
    cell.active = false;
    this.spare.push(cell);
  }
}
