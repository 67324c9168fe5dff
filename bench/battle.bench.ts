import type { Fight } from './battlePage';
import { inPage } from './inPage';
import { undisturbed } from './undisturbed';

/** What a frame costs when the hero has a whole crowd before him. */
export default async function battle(): Promise<string> {
  const { monsters, drawCalls, frames } = await inPage((page) =>
    page.evaluate<Fight>("import('/bench/battlePage.ts').then(({ measure }) => measure())"),
  );
  const sorted = [...frames].sort((a, b) => a - b);
  return [
    `A stage with ${monsters} monsters: ${drawCalls} draw calls`,
    `  script time of a frame ${undisturbed(frames).toFixed(2)} ms; one in a hundred takes over ${sorted[Math.floor(sorted.length * 0.99)].toFixed(1)} ms`,
  ].join('\n');
}
