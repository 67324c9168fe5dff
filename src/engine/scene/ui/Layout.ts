import { Component } from '../Component';
import { dissolve } from '../dissolve';
import type { Node } from '../Node';

/**
 * Puts the active children in a row, a column or a grid, and gives the node the size they need.
 * A child counts with its full size whatever its scale: one that pops in or gives way to a finger moves no other.
 */
export class Layout extends Component {
  direction: 'row' | 'column' | 'grid' = 'row';
  gapX = 0;
  gapY = 0;
  /** Space around the children. */
  padding = 0;
  /** Children in a row of a grid; as many as fit the node's width when 0. */
  columns = 0;
  /** Whether the node's size follows its children. */
  fitsNode = true;
  /** Whether the others take their new places softly when one comes or goes. */
  soft = false;
  /** The children and sizes that the last placing was made for. */
  private seen: (Node | number)[] = [];

  override onEnable(): void {
    this.place();
  }

  /** Children that came or went while the others started. */
  override start(): void {
    this.update();
  }

  /** Looks for children that came, went or changed their size. */
  override update(): void {
    const { node, seen } = this;
    let at = 2;
    let same = seen[0] === node.width && seen[1] === node.height;
    for (const child of node.children) {
      if (!child.active) continue;
      same &&= seen[at++] === child && seen[at++] === child.width && seen[at++] === child.height;
    }
    if (same && at === seen.length) return;
    if (this.soft) dissolve();
    this.place();
  }

  place(): void {
    const { node, direction, gapX, gapY, padding } = this;
    const cells = node.children.filter((child) => child.active);
    const rows = this.rowsOf(cells);
    const width = Math.max(0, ...rows.map((row) => this.widthOf(row)));
    const height = rows.reduce((sum, row) => sum + heightOf(row) + gapY, -gapY);
    if (this.fitsNode) {
      if (direction !== 'grid' || this.columns) node.width = width + 2 * padding;
      node.height = Math.max(0, height) + 2 * padding;
    }
    const left = -node.width * node.anchorX + (node.width - width) / 2;
    let top = node.height * (1 - node.anchorY) - padding;
    for (const row of rows) {
      const rowHeight = heightOf(row);
      // The last row of a grid starts at the left like the others; single rows and columns are centred.
      let x = direction === 'column' ? left + (width - this.widthOf(row)) / 2 : left;
      for (const cell of row) {
        cell.x = x + cell.width * cell.anchorX;
        cell.y = top - rowHeight / 2 + (cell.anchorY - 0.5) * cell.height;
        x += cell.width + gapX;
      }
      top -= rowHeight + gapY;
    }
    this.seen = [node.width, node.height, ...cells.flatMap((cell) => [cell, cell.width, cell.height])];
  }

  private rowsOf(cells: Node[]): Node[][] {
    const { direction, gapX, padding, node } = this;
    if (direction === 'row') return [cells];
    const fitting = () =>
      Math.floor((node.width - 2 * padding + gapX) / ((cells[0]?.width ?? 0) + gapX || 1));
    const columns = direction === 'column' ? 1 : this.columns || Math.max(1, fitting());
    const rows: Node[][] = [];
    for (let i = 0; i < cells.length; i += columns) rows.push(cells.slice(i, i + columns));
    return rows;
  }

  private widthOf(row: Node[]): number {
    return row.reduce((sum, cell) => sum + cell.width + this.gapX, -this.gapX);
  }
}

function heightOf(row: Node[]): number {
  return Math.max(0, ...row.map((cell) => cell.height));
}
