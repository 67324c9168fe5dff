/*
 * Starts the game from launch and follows it through loading screen, start button and curtain to
 * the open main screen, checking on the way that the five bundles are there by the time the button
 * appears.
 */
import { expect, it } from 'vitest';
import BundleConfig from '../src/core/BundleConfig';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import { bootGame, shown } from './playGame';

it('leads from launch through start button and curtain to the main screen', async () => {
  const game = await bootGame();
  await game.until(() => shown('loading'), 'the loading screen');
  expect(shown('logo')).toBeTruthy();
  expect(shown('logo2')).toBeNull();
  await game.until(() => shown('starBtn'), 'the start button');
  expect(shown('progress')).toBeNull();
  const { homeBundle, animationsBundle, gameBundle, mapsBundle, audioBundle } = BundleConfig.instance;
  const loaded = [homeBundle, animationsBundle, gameBundle, mapsBundle, audioBundle];
  expect(loaded.map((bundle) => bundle?.name)).toEqual(['home', 'animations', 'game', 'maps', 'audio']);

  await game.tap(shown('starBtn')!);
  // An impatient second tap must do no harm. The button is still on show after the first one.
  await game.tap(shown('starBtn')!);
  await game.until(() => shown('Loading2'), 'the curtain');
  await game.until(() => shown('mainMenu'), 'the main screen');
  expect(services.gui.has(UIID.Loading)).toBe(false);
  await game.until(() => !shown('Loading2'), 'the open curtain', 6);
});
