import { services } from '../core/services';
import { type TableColumns, toRows } from './columns';

/** A cell is a number or a text; lists are texts with separators. */
export type Cell = number | string;
export type Row = Readonly<Record<string, Cell>>;
export type TableJson = Readonly<Record<string, Row>>;

/** Loads the design tables and keeps them by name for the whole run. */
export class JsonUtil {
  static readonly path = 'config/game/';
  private static readonly cache = new Map<string, TableJson>();

  static get(name: string): TableJson | undefined {
    return JsonUtil.cache.get(name);
  }

  static load(name: string, callback: (table: TableJson) => void): void {
    const cached = JsonUtil.cache.get(name);
    if (cached) callback(cached);
    else JsonUtil.loadAsync(name).then(callback, () => {});
  }

  static async loadAsync(name: string): Promise<TableJson> {
    const cached = JsonUtil.cache.get(name);
    if (cached) return cached;
    try {
      const table = toRows(await services.res.loadJson<TableColumns>('resources', JsonUtil.path + name));
      JsonUtil.cache.set(name, table);
      return table;
    } catch (error) {
      console.error(error instanceof Error ? error.message : error);
      throw error;
    }
  }

  static release(name: string): void {
    JsonUtil.cache.delete(name);
    services.res.release(JsonUtil.path + name, 'resources');
  }

  /** Puts a table in place without loading it: for tests and tools. */
  static put(name: string, table: TableJson): void {
    JsonUtil.cache.set(name, table);
  }
}
