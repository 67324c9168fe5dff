/*
 * Plays through the style screen in a running game, then earns a style by raising a stall's star.
 * It checks the save, the screen and the pictures drawn in the street against one another, so the
 * steps build on each other and their order matters.
 */
import { expect, it } from 'vitest';
import { shown, shownParts, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { picture } from '../../engine/services/pictures';
import { Part } from '../../restaurant/facilities/Part';
import { openStreet } from '../../restaurant/testing/openStreet';

it('dresses all open facilities in the chosen style, and in a new one as soon as it is earned', async () => {
  // Styles 1 and 2 are unlocked and 2 is worn, so the third card is locked and the first can be
  // changed to.
  const game = await openStreet([1], ({ facilites, saveDecorate }) => {
    for (const facility of facilites) Object.assign(facility, { starLv: 1, nowShowStar: 1, level: 51 });
    Object.assign(saveDecorate, { unlockList: [1, 2], nowId: 2 });
  });
  services.gui.open(UIID.DecorateView);
  await game.until(() => shown('DecorateView'), 'the styles');
  await game.run(0.5);
  const cards = (): Node[] => shown('memberList')!.find('content')!.children;
  const title = () => textOf('labelTitle');
  // A set of one value proves that the open facilities agree on their look.
  const looks = () =>
    new Set(
      account()
        .map.facilites.filter(({ state }) => state)
        .map((one) => one.nowShowStar),
    );
  // Pictures count from 1 but nowShowStar from 0, so look 1 goes with the value 0. An empty list
  // would pass for any look; that isDrawn(2) is false below shows that there are parts to check.
  const isDrawn = (look: number) =>
    shownParts(Part)
      .filter((part) => part.picture && part.facilityId === 10)
      .every(
        (part) => part.getComponent(Sprite)!.frame === picture(`texture/shop_1/${part.picture}_${look}`),
      );

  // A locked style can be looked at: the title changes, the worn id stays 2.
  await game.tap(cards()[2]);
  expect([title(), account().map.saveDecorate.nowId]).toEqual(['豪华餐馆', 2]);
  expect(shown('btnChange', cards()[2])).toBeNull();
  await game.tap(shown('btnChange', cards()[0])!);
  await game.run(0.2);
  expect(title()).toBe('简陋餐馆');
  expect([account().map.saveDecorate.nowId, looks()]).toEqual([1, new Set([0])]);
  // Wearing a plainer style leaves the earned star alone.
  expect([account().map.facilites[0].starLv, isDrawn(1), isDrawn(2)]).toEqual([1, true, false]);
  await game.tap(shown('btn_close')!);

  // With the first facility alone one star behind, a single upgrade completes the set, which
  // unlocks style 3 and puts it on.
  for (const facility of account().map.facilites) facility.starLv = 2;
  account().map.facilites[0].starLv = 1;
  account().StallUpgradeStar(1);
  expect(account().map.saveDecorate).toEqual({ unlockList: [1, 2, 3], nowId: 3 });
  expect(looks()).toEqual(new Set([2]));
  expect(isDrawn(3)).toBe(true);
});
