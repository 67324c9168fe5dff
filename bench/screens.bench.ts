import { inPage } from './inPage';
import { timeOnPhone } from './phone';

interface Opened {
  name: string;
  /** Milliseconds of a cheap phone up to the first picture. */
  opening: number;
  /** Milliseconds of the longest frame of its list. */
  scrolling: number;
}

/** How long the player waits for a large screen on a cheap phone, and whether its lists run smoothly. */
export default async function screens(): Promise<string> {
  const visits = [await openAll(true), await openAll(), await openAll()];
  const row = ({ name, scrolling }: Opened, i: number) => {
    const opening = Math.min(...visits.map((opened) => opened[i].opening));
    return `  ${name.padEnd(24)} ${opening.toFixed(0).padStart(4)} ms to its first picture on a cheap phone, longest frame of its list here ${scrolling.toFixed(0)} ms`;
  };
  return ['Large screens of a late game', ...visits[0].map(row)].join('\n');
}

/** Each for the first time on its page: at the next time much is ready. */
function openAll(withLists = false): Promise<Opened[]> {
  return inPage(async (page, browser) => {
    const devtools = await browser.newCDPSession(page);
    await page.addStyleTag({ url: '/bundles/fonts/fonts.css' });
    const count = await page.evaluate<number>(
      "import('/bench/screensPage.ts').then((screens) => (window.screens = screens).prepare())",
    );
    const opened: Opened[] = [];
    for (let index = 0; index < count; index++) {
      await page.evaluate('screens.clear()');
      let name = '';
      const opening = await timeOnPhone(devtools, async () => {
        name = await page.evaluate(`screens.open(${index})`);
      });
      const scrolling = withLists ? await page.evaluate<number>(`screens.scroll(${index})`) : 0;
      opened.push({ name, opening, scrolling });
    }
    return opened;
  });
}
