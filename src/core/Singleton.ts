const instances = new Map<unknown, object>();

/** Base of the managers: every class that extends it has one instance, made at its first use. */
export class Singleton {
  static GetInstance<T extends object>(this: new () => T): T {
    let instance = instances.get(this) as T | undefined;
    if (!instance) {
      instance = new this();
      instances.set(this, instance);
    }
    return instance;
  }
}
