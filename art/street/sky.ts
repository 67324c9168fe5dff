/** Only a few pixels high: stretched over the screen they run into each other, where a tall sky shows streaks. */
export const SKY_SIZE = { width: 8, height: 32 };

export function sky(colours: readonly string[]): string {
  const stops = colours.map(
    (colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`,
  );
  const { width, height } = SKY_SIZE;
  return `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient><rect width="${width}" height="${height}" fill="url(#sky)"/>`;
}
