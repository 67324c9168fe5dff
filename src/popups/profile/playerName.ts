const longest = 14;
const letters = new Intl.Segmenter();
/** Line breaks and the like, and marks that would turn the text around the name as well. */
const unprintable = /[\p{Cc}\u2028\u2029\u202a-\u202e\u2066-\u2069]/gu;

/** A name as typed, cut between letters: an emoji of several signs stays whole or goes. */
export function playerName(typed: string): string {
  const shown = [...letters.segment(typed.replace(unprintable, ''))];
  return shown
    .slice(0, longest)
    .map(({ segment }) => segment)
    .join('');
}
