/** Marks what a record may also hold no value for. */
export class Maybe<T> {
  constructor(readonly of: T) {}
}

/** Marks a number that can't be just any: the game would count up to it, or look for something of that name. */
export class Limited {
  constructor(
    /** The nearest number that will do; none when the record is of no use with this one. */
    readonly nearest: (value: number) => number | undefined,
    readonly usual?: number,
  ) {}
}

/** A sample of a record in which each list holds one entry, as the sample of all its entries. */
export type ShapeOf<T> = [null] extends [T]
  ? Maybe<ShapeOf<NonNullable<T>>>
  : [T] extends [number | string | boolean]
    ? T | ([T] extends [number] ? Limited : never)
    : [T] extends [readonly (infer I)[]]
      ? [ShapeOf<I>]
      : { [K in keyof T]: ShapeOf<T[K]> };

type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Brings a stored value into the form that the game relies on: what is missing or of a wrong type
 * comes from the fallback, numbers keep to their limits, fields that the game does not know stay as they are.
 */
export class Repair {
  /** Where something stood that could not be read. */
  readonly spoiled: string[] = [];

  read<T>(value: unknown, shape: ShapeOf<T>, fallback: T): T {
    return this.value(value, shape, fallback, '') as T;
  }

  private value(value: unknown, shape: unknown, fallback: unknown, path: string): unknown {
    if (value === undefined) return fallback;
    if (shape instanceof Maybe) return value === null ? null : this.value(value, shape.of, fallback, path);
    if (shape instanceof Limited) return this.number(value, shape, fallback, path);
    if (Array.isArray(shape) && Array.isArray(value)) return this.list(value, shape[0], fallback, path);
    if (isRecord(shape) && isRecord(value)) return this.record(value, shape, fallback, path);
    if (typeof value === typeof shape && typeof shape !== 'object' && value !== Infinity) return value;
    this.spoiled.push(path);
    return fallback;
  }

  private number(value: unknown, { nearest }: Limited, fallback: unknown, path: string): unknown {
    const read = typeof value === 'number' ? nearest(value) : undefined;
    if (read !== value) this.spoiled.push(path);
    return read ?? fallback;
  }

  private record(value: Fields, shape: Fields, fallback: unknown, path: string): unknown {
    const given = isRecord(fallback) ? fallback : (blank(shape) as Fields);
    for (const key of Object.keys(shape)) {
      value[key] = this.value(value[key], shape[key], given[key], `${path}.${key}`);
      if (value[key] === undefined) return fallback;
    }
    return value;
  }

  /** Entries that can't be read are left out. */
  private list(value: unknown[], shape: unknown, fallback: unknown, path: string): unknown[] {
    const given = Array.isArray(fallback) ? fallback : [];
    return value.flatMap((entry, i) => {
      const same = isRecord(entry) ? given.find((one) => isRecord(one) && one.id === entry.id) : undefined;
      const read = this.value(entry, shape, same, `${path}[${i}]`);
      return read === undefined ? [] : [read];
    });
  }
}

/** The sample's own values, with empty lists. */
function blank(shape: unknown): unknown {
  if (Array.isArray(shape)) return [];
  if (shape instanceof Maybe) return null;
  if (shape instanceof Limited) return shape.usual;
  if (!isRecord(shape)) return shape;
  return Object.fromEntries(Object.entries(shape).map(([key, sample]) => [key, blank(sample)]));
}
