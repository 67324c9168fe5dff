import { describe, expect, it } from 'vitest';
import { SkeletonPose } from '../../src/engine/scene/skeleton/SkeletonPose';
import { allArt } from '../index';
import type { Figure } from '../kit/Figure';
import { person } from './kit/person';
import { walk } from './kit/walking';
import { guestLooks } from './looks/guests';

const { figures } = await allArt();

/** Played once; they hold their last frame. */
const endings = new Set(['fall', 'lift', 'cooking2', 'animation']);

function quadsAt({ data, pictures }: Figure, animation: string, time: number): Float32Array {
  const sizes = new Map(pictures.map((picture) => [picture.path, picture]));
  const pose = new SkeletonPose(data, (path) => sizes.get(path)!);
  pose.apply(pose.findAnimation(animation)!, time);
  pose.updateWorld();
  const quads = new Float32Array(pose.slotCount * 8);
  pose.writeQuads(quads);
  return quads;
}

describe('figures', () => {
  it('bring along every picture that they show', () => {
    for (const { path, data, pictures } of figures) {
      const drawn = new Set(pictures.map((picture) => picture.path));
      for (const skin of Object.values(data.skins))
        for (const slot of Object.values(skin))
          for (const { picture } of Object.values(slot)) expect(drawn, path).toContain(picture);
    }
  });

  it('end each animation where it begins, so that loops have no jump', () => {
    const jumps = figures.flatMap((figure) =>
      Object.entries(figure.data.animations).flatMap(([name, { duration, slots }]) => {
        if (endings.has(name)) return [];
        // Pictures may change at the loop's end: compare only the bones.
        const still = { ...figure, data: structuredClone(figure.data) };
        if (slots) still.data.animations[name]!.slots = {};
        const start = quadsAt(still, name, 0);
        const end = quadsAt(still, name, duration);
        const jump = Math.max(...start.map((value, i) => Math.abs(value - end[i]!)));
        return jump > 0.5 ? [`${figure.path} ${name}: ${jump.toFixed(1)}`] : [];
      }),
    );
    expect(jumps).toEqual([]);
  });

  it('tread firmly: a foot on the ground goes back as fast as the walker goes on', () => {
    const speed = 60;
    const walker = person(
      'test/walker',
      guestLooks[1]!,
      { name: 'test', bundle: 'game', detail: 1 },
      { walk: walk({ speed }) },
    );
    const foot = walker.data.slots.findIndex((slot) => slot.name === 'legL') * 8;
    const { duration } = walker.data.animations.walk!;
    const [early, late] = [0.1, 0.4].map((part) => quadsAt(walker, 'walk', duration * part)[foot]!);
    expect((late! - early!) / (duration * 0.3)).toBeCloseTo(speed, 0);
  });
});
