/*
 * Builds a late game in Node, sends it as JSON text to a browser page that saves it repeatedly,
 * and reports two points of the sorted times.
 */
import { lateGame } from '../src/account/testing/lateGame';
import { tableOrder } from '../src/boot/loading/tableOrder';
import type { LanguageManager } from '../src/core/language/LanguageManager';
import { services } from '../src/core/services';
import { loadTables } from '../src/tables/testing';
import { inPage } from './inPage';

/** What saving costs the second of play in which it happens. */
export default async function saving(): Promise<string> {
  loadTables(...tableOrder);
  services.language = { current: 'zh' } as LanguageManager;
  const text = JSON.stringify(lateGame());
  // The second stringify turns the text into a quoted script literal, so the page receives a
  // string and parses it itself.
  const times = await inPage((page) =>
    page.evaluate<number[]>(
      `import('/bench/savingPage.ts').then(({ measure }) => measure(${JSON.stringify(text)}))`,
    ),
  );
  times.sort((a, b) => a - b);
  // With the 90 times that the page returns, the shares pick indexes 9 and 45.
  const [undisturbed, middle] = [0.1, 0.5].map((share) => times[Math.floor(times.length * share)].toFixed(2));
  const size = Math.round(text.length / 1000);
  return `Saving a late game of ${size} KB: ${undisturbed} ms undisturbed (the fastest tenth), ${middle} ms in the middle`;
}
