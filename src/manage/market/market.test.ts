/*
 * Plays the market screen in a headless game, with touches, wheel turns and taps, and reads the
 * result from the pages' places and nodes. Before each case the screen is closed and markets 1 and
 * 2 are set open, the rest locked. Scores and power are not reset, so a case sets those it relies
 * on.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { tree } from '../../engine/scene/SceneTree';
import { Sprite } from '../../engine/scene/ui/Sprite';
import { openStreet } from '../../restaurant/testing/openStreet';
import { MarketView } from './MarketView';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});
beforeEach(async () => {
  services.gui.remove(UIID.MarketView);
  // Makes market 2 the newest open one, which is page index 1.
  for (const market of account().map.markets) market.isUnlock = market.id < 3;
  await game.run(0.5);
});

async function openMarket(id: number): Promise<MarketView> {
  services.gui.open(UIID.MarketView, id);
  await game.run(1);
  return shown('MarketView')!.getComponent(MarketView)!;
}

/** The page in the middle of the screen. */
const pageShown = (view: MarketView): number =>
  view.marketContent.children.findIndex(({ worldPosition }) => Math.abs(worldPosition.x) < 1);

/**
 * One step is one frame, so `steps` sets the speed: 250 in 90 steps is a slow pull of a second and
 * a half, 160 in 5 steps a flick. A negative `way` pulls the next page in.
 */
async function swipe(way: number, steps: number): Promise<void> {
  tree.touches.down(1, 0, 0);
  for (let step = 1; step <= steps; step++) {
    tree.touches.move(1, (way * step) / steps, 0);
    await game.run(1 / 60);
  }
  tree.touches.up(1, way, 0);
  await game.run(1);
}

it('opens at the newest open market and turns by arrow, finger and wheel', async () => {
  const view = await openMarket(0);
  expect(pageShown(view)).toBe(1);
  await game.tap(shown('rightArrow')!);
  await game.run(0.5);
  expect([pageShown(view), shown('rightArrow')]).toEqual([2, null]);
  // A slow pull of less than half a page falls back, a longer one turns it, and so does a short flick.
  for (const [way, steps, page] of [
    [250, 90, 2],
    [400, 60, 1],
    [-160, 5, 2],
    [-300, 5, 2],
    [250, 6, 1],
  ]) {
    // Each swipe starts from the page where the one before ended, so the order of the rows
    // matters.
    await swipe(way, steps);
    expect(pageShown(view)).toBe(page);
  }
  // All that a wheel tells in one spin turns one page.
  for (const [down, page] of [
    [100, 2],
    [100, 2],
    [-100, 1],
  ]) {
    // Four wheel events 0.05 seconds apart count as one spin. The second spin down finds the last
    // page already open and stays there.
    for (let i = 0; i < 4; i++) {
      tree.touches.wheel(0, 0, 0, down);
      await game.run(0.05);
    }
    await game.run(0.5);
    expect(pageShown(view)).toBe(page);
  }
});

it('tells how far the player has come, and what a locked market waits for', async () => {
  // Changed before the screen opens, because the pages read the records while they are being
  // built.
  Object.assign(account().map.markets[0], { maxScore: 20, marketLevel: 4 });
  const view = await openMarket(3);
  const pages = view.marketContent.children;
  const shows = (page: number, name: string) => !!pages[page].find(name)?.activeInHierarchy;
  expect([0, 2].map((page) => [shows(page, 'btnChallenge'), shows(page, 'lockedNode')])).toEqual([
    [true, false],
    [false, true],
  ]);
  expect(pages[0].find('fill')!.getComponent(Sprite)!.fillRange).toBe(1);
  expect(shows(0, 'gou')).toBe(true);
  expect(shows(1, 'gou')).toBe(false);
});

it('shows when the next power comes only while some is missing', async () => {
  account().power = 5;
  await openMarket(1);
  expect(shown('timeNode')).toBeNull();
  account().power = 2;
  // Runs for a little over a second so that the timer has been written before its text is read.
  await game.run(1.1);
  expect(textOf('timeNode')).toMatch(/^0[12]:\d\d$/);
});
