import { Component } from '../Component';

/** Puts the active children in a row, a column or a grid, and gives the node the size they need. */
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
  private seen = '';

  override onEnable(): void {
    this.place();
  }

  /** Looks for children that came, went or changed their size. */
  override update(): void {
    let state = '';
    for (const child of this.node.children) {
      if (child.active) state += `${child.width * child.scaleX},${child.height * child.scaleY};`;
    }
    if (state !== this.seen) this.place(state);
  }

  place(state = ''): void {
    this.seen = state;
    const { node, direction, gapX, gapY, padding } = this;
    const cells = node.children.filter((child) => child.active);
    const rows: (typeof cells)[] = [];
    if (direction === 'row') rows.push(cells);
    else if (direction === 'column') for (const cell of cells) rows.push([cell]);
    else {
      const width = cells[0] ? cells[0].width * cells[0].scaleX : 1;
      const columns =
        this.columns || Math.max(1, Math.floor((node.width - 2 * padding + gapX) / (width + gapX)));
      for (let i = 0; i < cells.length; i += columns) rows.push(cells.slice(i, i + columns));
    }
    const widthOf = (row: typeof cells) =>
      row.reduce((sum, cell) => sum + cell.width * cell.scaleX + gapX, -gapX);
    const heightOf = (row: typeof cells) => Math.max(0, ...row.map((cell) => cell.height * cell.scaleY));
    const width = Math.max(0, ...rows.map(widthOf));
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
      let x = direction === 'column' ? left + (width - widthOf(row)) / 2 : left;
      for (const cell of row) {
        cell.x = x + cell.width * cell.scaleX * cell.anchorX;
        cell.y = top - rowHeight / 2 + (cell.anchorY - 0.5) * cell.height * cell.scaleY;
        x += cell.width * cell.scaleX + gapX;
      }
      top -= rowHeight + gapY;
    }
  }
}
