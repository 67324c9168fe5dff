/*
 * Real entities are changed and systems executed by hand, with the log or the list of entered
 * entities showing who was served. Changes reach a system at once through the observers, but its
 * own calls wait for `execute`. Observers are never taken off, so systems of an earlier test still
 * hear of later entities, without being executed.
 */
import { expect, it } from 'vitest';
import { Entity, type EntityComponent } from './Entity';
import { System, Systems } from './Systems';

class Hungry implements EntityComponent {
  static readonly entityName = 'Hunger';
  entity: Entity | null = null;
  resets = 0;
  reset(): void {
    this.resets++;
  }
}
class Seated implements EntityComponent {
  reset(): void {}
}
class Guest extends Entity {
  Hunger: Hungry | null = null;
}

it('runs a system on the entities that have all its components, from the next execution on', () => {
  const seen: string[] = [];
  class Serve extends System {
    readonly filter = [Hungry, Seated];
    /**
     * Ids run on through the whole module, so they are told relative to `first`: 0 is `first`, 1
     * is `second`.
     */
    override entityEnter = (entity: Entity) => void seen.push(`enter ${entity.eid - first.eid}`);
    override update = (entity: Entity, dt: number) => void seen.push(`${entity.eid - first.eid} ${dt}`);
  }
  const systems = new Systems().add(new Serve());
  systems.init();
  const first = Guest.create();
  const second = Guest.create();
  for (const guest of [first, second]) guest.add(Hungry);
  first.add(Seated);
  expect(seen).toEqual([]);
  systems.execute(1);
  systems.execute(2);
  expect(seen.splice(0)).toEqual(['enter 0', '0 1', '0 2']);
  first.remove(Seated);
  second.add(Seated);
  systems.execute(3);
  expect(seen.splice(0)).toEqual(['enter 1', '1 3']);
  second.destroy();
  systems.execute(4);
  expect(seen).toEqual([]);
});

it('passes by an entity that an earlier one took out in the same execution', () => {
  const entered: Entity[] = [];
  class Rival extends System {
    readonly filter = [Seated];
    override entityEnter(entity: Entity): void {
      entered.push(entity);
      // Removing the component makes the system forget `b` at once, so the loop, which runs over a
      // copy of [a, b], skips it.
      for (const other of [a, b]) if (other !== entity) other.remove(Seated);
    }
  }
  const systems = new Systems().add(new Rival());
  systems.init();
  const [a, b] = [Guest.create(), Guest.create()];
  a.add(Seated);
  b.add(Seated);
  systems.execute(1);
  expect(entered).toEqual([a]);
});

it('reaches a named component as a property, resets it as it leaves, and ends children with their parent', () => {
  const guest = Guest.create();
  const child = Guest.create();
  guest.addChild(child);
  const hunger = guest.add(Hungry);
  expect([guest.Hunger, hunger.entity, guest.get(Hungry)]).toEqual([hunger, guest, hunger]);
  // A second one of the same class replaces the first, which is reset once and loses its entity.
  guest.add(Hungry);
  expect([hunger.resets, hunger.entity]).toEqual([1, null]);
  const next = guest.Hunger!;
  guest.destroy();
  expect([next.resets, guest.Hunger, child.isValid]).toEqual([1, null, false]);
});
