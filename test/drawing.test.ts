/*
 * Opens the screens one after another on a prepared game and compares the saved data before and
 * after, since merely looking must not alter it. Street and timers are stopped first, so that a
 * difference can be laid to the screen. Offenders are gathered in a list and reported together at
 * the end.
 */
import { expect, test } from 'vitest';
import { account } from '../src/account/smc';
import { midGame } from '../src/account/testing/midGame';
import { fullDropList } from '../src/adventure/rules/idle';
import { CommonRewardData } from '../src/core/CommonRewardData';
import { DropType } from '../src/core/enums/DropType';
import { GameSceneType } from '../src/core/enums/GameSceneType';
import type { Opening } from '../src/core/screens/ScreenArguments';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import { mainScreen } from '../src/hud/main/mainScreen';
import { GameMgr } from '../src/restaurant/game/GameMgr';
import { fillLists, opensInAdventure, usualOf } from './browser/lookArguments';
import { startGame } from './playGame';

/** These belong to the start of the game, and are no place to come back to. */
const ofStart = [UIID.Loading, UIID.Loading2, UIID.Main];

/** The paths of all values that differ. */
function changed(before: unknown, after: unknown, path = ''): string[] {
  if (Object.is(before, after)) return [];
  if (typeof before !== 'object' || typeof after !== 'object' || !before || !after) return [path];
  // Keys of both sides are joined, so that a value that was added or removed is found as well.
  const keys = new Set([...Object.keys(before), ...Object.keys(after)]);
  return [...keys].flatMap((key) =>
    changed((before as never)[key], (after as never)[key], path ? `${path}.${key}` : key),
  );
}

test('a screen that opens shows the saved game and changes nothing in it', async () => {
  const game = await startGame({}, () => {
    const map = midGame();
    fillLists(map);
    // No more drops fall on a full field.
    map.adventureInfo.idleReward = Array.from(
      { length: fullDropList },
      () => new CommonRewardData(DropType.silver, 0, 1),
    );
    return map;
  });
  // The first look brings the first offers.
  account().RefreshRestockData();
  // Whatever goes on by itself stands still.
  GameMgr.Instance.clearStreetForLesson();
  services.timer.unscheduleAllCallbacks();
  // Copies by way of JSON, because the live map is changed in place and would otherwise be
  // compared with itself.
  const stored = () => JSON.parse(JSON.stringify(account().map));
  const screens = Object.values(UIID).filter(
    (id): id is UIID => typeof id === 'number' && !ofStart.includes(id) && services.gui.canOpen(id),
  );
  const guilty: string[] = [];
  for (const scene of [GameSceneType.SceneShop, GameSceneType.SceneAdventure]) {
    mainScreen.running!.changeScene(scene);
    await game.run(6);
    for (const screen of screens) {
      if (opensInAdventure(screen) !== (scene === GameSceneType.SceneAdventure)) continue;
      for (const argument of usualOf(screen)) {
        // Closing comes before the copy, so that what the previous screen does on closing is not
        // blamed on the next one.
        services.gui.clearWithOutView(UIID.Main);
        const before = stored();
        services.gui.open(screen, ...([argument] as Opening<typeof screen>));
        await game.run(0.6, 1 / 30);
        // Without this a screen that never opened would pass as one that changes nothing.
        if (!services.gui.has(screen)) guilty.push(`${UIID[screen]} did not open`);
        const paths = changed(before, stored());
        if (paths.length) guilty.push(`${UIID[screen]}: ${paths.slice(0, 5)}`);
      }
    }
  }
  expect(guilty).toEqual([]);
}, 60_000);
