/*
 * Checks the finished list of pictures from the outside: that wanted paths exist, that the styles
 * differ and that the geometry yields numbers. The pictures are drawn once, while the module
 * loads, and the tests share the resulting map from "bundle:path" to picture.
 */
import { expect, it } from 'vitest';
import { pictures } from './index';

const drawn = new Map(pictures().map((picture) => [`${picture.bundle}:${picture.path}`, picture]));
const LOOKS = [1, 2, 3, 4];
const STALLS = [1, 2, 3, 4, 5, 6];

it('draws every look under the paths that the street and the upgrade screens make up from numbers', () => {
  const asked = [
    ...LOOKS.flatMap((look) => [
      ...[0, 1, 2].map((piece) => `maps:texture/shop_1/zaotai_${look}/zaotai_${look}_${piece}`),
      `maps:texture/shop_1/chuansong_${look}`,
      `maps:texture/shop_1/shicai${look}`,
      ...[...STALLS, 7, 8, 9, 10, 11].map((id) => `game:texture/StallUpgradeStarView/shengjie_${id}.${look}`),
      `game:texture/StallUpgradeStarView/shengjie_ditan${look}`,
      `game:texture/DecorateView/zh_bg${look}`,
      `game:texture/DecorateView/zh_kapai${look}`,
    ]),
    ...STALLS.flatMap((id) => [
      `game:texture/ShopLevelView/kzxq_${id}`,
      `game:texture/stallUnlock/jiesuo_${id}`,
    ]),
  ];
  // Comparing the missing paths with an empty list makes a failure name them.
  expect(asked.filter((path) => !drawn.has(path))).toEqual([]);
});

it('shows each style of a facility differently', () => {
  const styles = LOOKS.map((look) => drawn.get(`maps:texture/shop_1/zaotai_${look}/zaotai_${look}_1`)?.svg);
  expect(new Set(styles).size).toBe(LOOKS.length);
});

it('draws with numbers alone: a slip in the geometry would leave a shape out', () => {
  // A miscalculated number ends up as a word inside the SVG text, so searching the text finds it
  // in any picture and reports the path.
  const broken = [...drawn].filter(([, { svg }]) => /NaN|undefined|Infinity/.test(svg)).map(([path]) => path);
  expect(broken).toEqual([]);
});
