/** Room for eight Chinese letters or sixteen Latin ones. */
const room = 16;
const letters = new Intl.Segmenter();
/** Line breaks and the like, and marks that would turn the text around the name as well. */
const unprintable = /[\p{Cc}\u2028\u2029\u202a-\u202e\u2066-\u2069]/gu;

const widthOf = (letter: string): number => (letter >= '\u2e80' ? 2 : 1);

/** A name as typed, cut between letters: an emoji of several signs stays whole or goes. */
export function playerName(typed: string): string {
  let name = '';
  let width = 0;
  for (const { segment } of letters.segment(typed.replace(unprintable, ''))) {
    width += widthOf(segment);
    if (width > room) break;
    name += segment;
  }
  return name;
}
