/** What an entity carries. A class with an `entityName` is also reached as that property of its entity. */
export interface EntityComponent {
  entity?: Entity | null;
  /** Called when the component leaves its entity. */
  reset(): void;
}

export type EntityComponentClass<T extends EntityComponent = EntityComponent> = (abstract new () => T) & {
  readonly entityName?: string;
};

/** Told when an entity's components change; the systems listen. */
export interface EntityObserver {
  changed(entity: Entity): void;
  gone(entity: Entity): void;
}

const observers = new Set<EntityObserver>();

export function observeEntities(observer: EntityObserver): void {
  observers.add(observer);
}

let count = 0;

/** A thing of the game, put together from components; it may have children that end with it. */
export class Entity {
  /** Tells entities apart in messages. */
  readonly eid = ++count;
  parent: Entity | null = null;
  readonly children: Entity[] = [];
  isValid = true;
  private readonly parts = new Map<EntityComponentClass, EntityComponent>();

  /** Makes an entity and runs its set-up. */
  static create<T extends Entity>(this: new () => T): T {
    const entity = new this();
    entity.init();
    return entity;
  }

  /** Set-up of a new entity. */
  protected init(): void {}

  /** Adds a component: a new one of the class given, or an instance that exists, such as a scene component. */
  add<T extends EntityComponent>(part: T | (new () => T)): T {
    const made = typeof part === 'function' ? new part() : part;
    const type = made.constructor as EntityComponentClass;
    if (this.parts.get(type) === made) return made;
    this.remove(type);
    this.parts.set(type, made);
    made.entity = this;
    if (type.entityName) (this as unknown as Record<string, unknown>)[type.entityName] = made;
    for (const observer of observers) observer.changed(this);
    return made;
  }

  get<T extends EntityComponent>(type: EntityComponentClass<T>): T | null {
    return (this.parts.get(type) as T | undefined) ?? null;
  }

  has(type: EntityComponentClass): boolean {
    return this.parts.has(type);
  }

  remove(type: EntityComponentClass): void {
    const part = this.parts.get(type);
    if (!part) return;
    this.parts.delete(type);
    if (type.entityName) (this as unknown as Record<string, unknown>)[type.entityName] = null;
    part.reset();
    part.entity = null;
    for (const observer of observers) observer.changed(this);
  }

  addChild(child: Entity): void {
    child.parent?.removeChild(child);
    this.children.push(child);
    child.parent = this;
  }

  removeChild(child: Entity): void {
    const index = this.children.indexOf(child);
    if (index < 0) return;
    this.children.splice(index, 1);
    child.parent = null;
  }

  destroy(): void {
    if (!this.isValid) return;
    this.isValid = false;
    this.parent?.removeChild(this);
    for (const child of [...this.children]) child.destroy();
    for (const type of [...this.parts.keys()]) this.remove(type);
    for (const observer of observers) observer.gone(this);
  }
}
