/*
 * Checks the finished figures by posing their skeletons and comparing the corners of what would be
 * drawn. `poseOf` makes a pose that can look up its pictures, and `quadsAt` sets it to one moment
 * of an animation and returns the corners. With these the tests compare a loop's start with its
 * end and measure a walking foot's speed; another test only compares picture names.
 */
import { describe, expect, it } from 'vitest';
import { SkeletonPose } from '../../src/engine/scene/skeleton/SkeletonPose';
import { allArt } from '../index';
import type { Figure } from '../kit/Figure';
import { person } from './kit/person';
import { walk } from './kit/walking';
import { guestLooks } from './looks/guests';

/**
 * Built once while the module loads, and shared by the tests that go through all figures.
 */
const { figures } = await allArt();

/** Played once; they hold their last frame. */
const endings = /(fall|lift|cooking2|animation|am_chefDoor reward\d|rank\d)$/;

function poseOf({ data, pictures }: Figure): SkeletonPose {
  const sizes = new Map(pictures.map((picture) => [picture.path, picture]));
  return new SkeletonPose(data, (path) => sizes.get(path)!);
}

function quadsAt(pose: SkeletonPose, animation: string, time: number): Float32Array {
  // One pose serves all animations of a figure, so it must be reset, or bones that this animation
  // leaves alone would keep their last place.
  pose.reset();
  pose.apply(pose.findAnimation(animation)!, time);
  pose.updateWorld();
  // Eight numbers a slot: x and y of four corners.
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
    const jumps = figures.flatMap((figure) => {
      const pose = poseOf(figure);
      return Object.entries(figure.data.animations).flatMap(([name, { duration }]) => {
        if (endings.test(`${figure.path} ${name}`)) return [];
        const start = quadsAt(pose, name, 0);
        // Has to be read before the next line, which moves the same pose on to the end.
        const shown = figure.data.slots.map((_, slot) => pose.attachmentOf(slot));
        const end = quadsAt(pose, name, duration);
        // Pictures may change at the loop's end, and what has shrunk to nothing may be anywhere.
        const jump = Math.max(
          ...start.map((value, i) => {
            const slot = Math.floor(i / 8);
            // Values 0 and 4 of a slot are the x of two opposite corners; when they are equal, the
            // picture has no width. Value 19, for instance, belongs to slot 2 and looks at values
            // 16 and 20.
            const seen = pose.attachmentOf(slot) === shown[slot] && start[slot * 8] !== start[slot * 8 + 4];
            return seen ? Math.abs(value - end[i]!) : 0;
          }),
        );
        return jump > 0.5 ? [`${figure.path} ${name}: ${jump.toFixed(1)}`] : [];
      });
    });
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
    // The first corner of the leg, at 10 and 40 percent of the walk, while that foot is on the
    // ground. The distance between them over 30 percent of the duration must match the speed to
    // within half a point.
    const [early, late] = [0.1, 0.4].map((part) => quadsAt(poseOf(walker), 'walk', duration * part)[foot]!);
    expect((late! - early!) / (duration * 0.3)).toBeCloseTo(speed, 0);
  });
});
