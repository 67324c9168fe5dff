/*
 * Has a browser page measure the street and turns the lists of times into three lines of text. A
 * ratio of 1.00 would mean that the game's frame costs no more script time than moving the same
 * sprites by hand.
 */
import { inPage } from './inPage';
import type { Result } from './streetPage';
import { undisturbed } from './undisturbed';

/** What a frame of the full street of six stalls costs. */
export default async function busyStreet(): Promise<string> {
  const { game, byHand, restyled, guests, sprites, drawCalls } = await inPage((page) =>
    page.evaluate<Result>("import('/bench/streetPage.ts').then(({ measure }) => measure())"),
  );
  const [street, plain] = [undisturbed(game), undisturbed(byHand)];
  return [
    `The street with ${guests} guests: ${drawCalls} draw calls`,
    `  script time of a frame ${street.toFixed(2)} ms, ${(street / plain).toFixed(2)} times that of its ${sprites} sprites moved by hand`,
    `  a frame in which all of it changes its style ${undisturbed(restyled).toFixed(2)} ms`,
  ].join('\n');
}
