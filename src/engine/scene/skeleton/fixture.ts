/*
 * Gives the skeleton tests a figure whose results can be worked out by hand: raise turns the root
 * and sends events, swap changes only the picture, and still has no length.
 */
import type { SkeletonData } from './SkeletonData';

/** For tests: an arm of two bones that holds one picture. */
export const arm: SkeletonData = {
  bones: [
    { name: 'root', x: 10 },
    { name: 'hand', parent: 'root', x: 100 },
  ],
  slots: [{ name: 'thing', bone: 'hand', attachment: 'bowl' }],
  skins: {
    default: { thing: { bowl: { picture: 'bowl', y: 5 }, cup: { picture: 'cup' } } },
    gold: { thing: { bowl: { picture: 'goldBowl' } } },
  },
  animations: {
    raise: {
      duration: 1,
      bones: {
        root: {
          rotate: [
            { t: 0, v: 0, ease: 'linear' },
            { t: 1, v: 90 },
          ],
        },
      },
      events: [
        { t: 0, name: 'start' },
        { t: 0.5, name: 'half' },
      ],
    },
    swap: {
      duration: 2,
      slots: {
        thing: [
          { t: 0, name: 'cup' },
          { t: 1, name: null },
        ],
      },
    },
    still: { duration: 0 },
  },
};

/**
 * Without x and y the visible part is centred, so bowl, raised by its y of 5, spans 0 to 10 above
 * its bone.
 */
export const boxOf = () => ({ width: 20, height: 10 });
