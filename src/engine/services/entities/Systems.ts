import { type Entity, type EntityComponentClass, observeEntities } from './Entity';

/** Works on the entities that carry all components of its filter. */
export abstract class System {
  abstract readonly filter: readonly EntityComponentClass[];
  readonly entities = new Set<Entity>();
  private readonly entered = new Set<Entity>();

  /** Once for each entity that gained the components, at the next execution. */
  entityEnter?(entity: Entity): void;
  /** Once for each entity of the system, at each execution. */
  update?(entity: Entity, dt: number): void;

  execute(dt: number): void {
    for (const entity of [...this.entities]) {
      // One before it may have taken it out.
      if (!this.entities.has(entity)) continue;
      if (!this.entered.has(entity)) {
        this.entered.add(entity);
        this.entityEnter?.(entity);
      }
      if (this.update && this.entities.has(entity)) this.update(entity, dt);
    }
  }

  look(entity: Entity): void {
    if (entity.isValid && this.filter.every((type) => entity.has(type))) this.entities.add(entity);
    else this.forget(entity);
  }

  forget(entity: Entity): void {
    this.entities.delete(entity);
    this.entered.delete(entity);
  }
}

/** Several systems that run one after the other. */
export class SystemGroup {
  constructor(readonly systems: readonly System[]) {}
}

/** Runs all systems in the order in which they were added. */
export class Systems {
  private readonly all: System[] = [];

  add(added: System | SystemGroup): this {
    this.all.push(...(added instanceof SystemGroup ? added.systems : [added]));
    return this;
  }

  /** From now on the systems follow the entities. */
  init(): void {
    observeEntities({
      changed: (entity) => {
        for (const system of this.all) system.look(entity);
      },
      gone: (entity) => {
        for (const system of this.all) system.forget(entity);
      },
    });
  }

  execute(dt: number): void {
    for (const system of this.all) system.execute(dt);
  }
}
