/*
 * Runs the challenge's measurement in a browser page and words the result. The deal and the mixing
 * are single events, so their longest frame counts; dragging goes on, so it is summed up over all
 * its frames.
 */
import type { Challenge } from './challengePage';
import { inPage } from './inPage';
import { undisturbed } from './undisturbed';

/** What the largest board of the procurement challenge costs. */
export default async function challenge(): Promise<string> {
  // The import is a string because it runs in the page, where the project's server answers the
  // path.
  const { sprites, deal, shuffle, dragging, bare } = await inPage((page) =>
    page.evaluate<Challenge>("import('/bench/challengePage.ts').then(({ measure }) => measure())"),
  );
  const longest = (times: number[]) => Math.max(...times).toFixed(1);
  return [
    `The largest board of the challenge: longest frame ${longest(deal)} ms at the deal, ${longest(shuffle)} ms when it is mixed`,
    `  script time of a frame while a good is dragged ${undisturbed(dragging).toFixed(2)} ms, with ${sprites} sprites; as many in bare PixiJS ${undisturbed(bare).toFixed(2)} ms`,
  ].join('\n');
}
