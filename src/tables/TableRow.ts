import { type Cell, JsonUtil, type Row, type TableJson } from './JsonUtil';

/** Column kinds, for the column list of a row class. */
export const number: number = 0;
export const text: string = '';

/** One row of a design table. Row classes add a getter per column, accessor classes the derived values. */
export class TableRow {
  static readonly TableName: string = '';
  /** The column kinds by name, as the row class declares them; the table check compares the data with them. */
  static readonly columns: Readonly<Record<string, Cell>> = {};

  data: Row | undefined = undefined;
  id = 0;

  constructor(id?: number) {
    if (id !== undefined) this.init(id);
  }

  init(id: number): void {
    this.data = JsonUtil.get((this.constructor as typeof TableRow).TableName)?.[id];
    this.id = id;
  }
}

type Accessor<T extends TableRow> = { new (id?: number): T; readonly TableName: string };

/** What a row class offers: its accessor class inherits the look-ups, typed as the accessor itself. */
interface RowClass<C> {
  new (id?: number): TableRow & Readonly<C>;
  readonly TableName: string;
  readonly columns: Readonly<C>;
  /** The rows made so far: none before the first look-up. */
  readonly allData: readonly TableRow[];
  /** All rows in ascending id order; the same list at every call. */
  getAllData<T extends TableRow>(this: Accessor<T>): readonly T[];
  /** The row of this id, given as a number or as its decimal text. */
  getDataById<T extends TableRow>(this: Accessor<T>, id: Cell): T | undefined;
}

interface Rows {
  table: TableJson;
  list: readonly TableRow[];
  byId: ReadonlyMap<number, TableRow>;
}

const built = new WeakMap<object, Rows>();

function build(accessor: Accessor<TableRow>): void {
  const table = JsonUtil.get(accessor.TableName);
  if (!table || built.get(accessor)?.table === table) return;
  // An object keeps whole numbers as names in ascending order.
  const list = Object.keys(table).map((id) => new accessor(Number(id)));
  built.set(accessor, { table, list, byId: new Map(list.map((row) => [row.id, row])) });
}

/**
 * Makes the base of a row class: `class TableFood extends tableRow('Food', { price: number, name: text }) {}`.
 * Every column becomes a getter that gives the stored value unconverted.
 */
export function tableRow<C extends Record<string, Cell>>(name: string, columns: C): RowClass<C> {
  class Table extends TableRow {
    static override readonly TableName = name;
    static override readonly columns = columns;
    static get allData() {
      return built.get(this)?.list ?? [];
    }
    static getAllData() {
      build(this);
      return this.allData;
    }
    static getDataById(id: Cell) {
      build(this);
      return built.get(this)?.byId.get(Number(id));
    }
  }
  for (const column of Object.keys(columns)) {
    Object.defineProperty(Table.prototype, column, {
      get(this: TableRow) {
        return this.data?.[column];
      },
    });
  }
  return Table as unknown as RowClass<C>;
}
