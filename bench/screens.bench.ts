import { inPage } from './inPage';
import type { Opened } from './screensPage';

/** How long the player waits for a large screen, and whether its lists run smoothly. */
export default async function screens(): Promise<string> {
  const opened = await inPage((page) =>
    page.evaluate<Opened[]>("import('/bench/screensPage.ts').then(({ measure }) => measure())"),
  );
  const row = ({ name, opening, scrolling }: Opened) =>
    `  ${name.padEnd(18)} ${opening.toFixed(0).padStart(5)} ms to its first picture, longest frame of its list ${scrolling.toFixed(0)} ms`;
  return ['Large screens of a late game', ...opened.map(row)].join('\n');
}
