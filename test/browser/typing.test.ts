/*
 * Taps the name field of the built game on a phone-sized touch page, types into it, and checks
 * that the text reaches the game's own input box.
 */
import { expect, inject, test } from 'vitest';
import { UIID } from '../../src/core/UIID';
import { Player } from './Player';
import { useBrowser } from './useBrowser';

const browser = useBrowser();

test('a finger on a text field brings the keyboard, and what is typed arrives', async () => {
  const page = await browser.newPage({ viewport: { width: 412, height: 915 }, hasTouch: true });
  const player = new Player(page);
  await page.goto(inject('game'));
  await player.enter();
  await page.evaluate(`services.gui.open(${UIID.ChangeNamePopView})`);
  await player.until(() => player.place('inputBox'), 'the field');
  await player.pass(1);
  const { x, y } = (await player.place('inputBox'))!;
  await page.touchscreen.tap(x, y);
  // Keys go to whatever has the focus, so typing has to wait until the tap has brought the page's
  // text element.
  await page.locator('.text-input').waitFor();
  await page.keyboard.type('Mei');
  await page.keyboard.press('Enter');
  const typed = "tree.root.find('ChangeNamePopView').components.find((part) => part.inputBox).inputBox.value";
  expect(await page.evaluate(typed)).toBe('Mei');
}, 120_000);
