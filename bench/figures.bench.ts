import type { Times } from './figuresPage';
import { inPage } from './inPage';

const middle = (numbers: number[]) => numbers.sort((a, b) => a - b)[numbers.length >> 1];

/** What the scene tree costs: a frame of moving figures against the same sprites moved by hand in bare PixiJS. */
export default async function frames(): Promise<string> {
  const times = await inPage((page) =>
    page.evaluate<Times>("import('/bench/figuresPage.ts').then(({ measure }) => measure())"),
  );
  const byHand = middle(times['by hand']);
  const lines = (['by tweens', 'by bones'] as const).map((name) => {
    const time = middle(times[name]);
    return `  ${name} ${time.toFixed(2)} ms, ${(time / byHand).toFixed(2)} times`;
  });
  return [
    `Script time of a frame with 60 figures of 14 parts; by hand ${byHand.toFixed(2)} ms`,
    ...lines,
  ].join('\n');
}
