import { ellipse, line, mix, palette, rect, shade, shape } from '../kit/ink';

/** What dishes are served in. Food stands on the middle of the vessel, at about 0, 12; all fits into 96 by 96 points. */

export function steam(y = -24): string {
  return line(`M-13 ${y} q-5 -6 0 -12 M1 ${y - 3} q-5 -6 0 -12 M15 ${y} q-5 -6 0 -12`, 3.5, '#fffaf0');
}

/** A flat plate with a coloured rim; the food is drawn over it. */
export function plate(food: string, rim: string = palette.blue, sauce?: string): string {
  return (
    ellipse(0, 24, 44, 18, shade(palette.china)) +
    ellipse(0, 20, 45, 18, palette.china) +
    ellipse(0, 20, 38, 14.5, 'none', 0).replace(
      'fill="none"',
      `fill="none" stroke="${rim}" stroke-width="3"`,
    ) +
    (sauce ? ellipse(0, 20, 32, 11, sauce, 0) : ellipse(0, 21, 30, 10, mix(palette.china, -0.1), 0)) +
    food
  );
}

/** A deep bowl. Its filling is a pool of this colour, on which the food swims. */
export function bowl(
  food: string,
  filling: string,
  band: string = palette.red,
  clay: string = palette.china,
): string {
  return (
    shape('M-42 0 H42 Q39 30 17 38 H-17 Q-39 30 -42 0z', clay) +
    shape('M-35 21 Q0 36 35 21 Q29 33 17 36 H-17 Q-29 33 -35 21z', shade(clay), 0) +
    line('M-38 13 Q0 28 38 13', 4.5, band) +
    ellipse(0, 0, 42, 15, mix(clay, 0.3)) +
    ellipse(0, 1.5, 37, 12, filling, 2) +
    line('M-26 -3 Q-14 -8 2 -8', 3, mix(filling, 0.55)) +
    food
  );
}

/** A glazed clay pot with two ears; it comes to the table boiling. */
export function clayPot(food: string, filling: string, clay = '#9a5f3f'): string {
  return (
    rect(-47, 6, 14, 11, 5, clay) +
    rect(33, 6, 14, 11, 5, clay) +
    shape('M-38 2 H38 Q42 34 20 38 H-20 Q-42 34 -38 2z', clay) +
    shape('M-37 22 Q0 34 37 22 Q34 34 20 36 H-20 Q-34 34 -37 22z', shade(clay), 0) +
    line('M-28 12 Q-27 22 -22 27', 4, mix(clay, 0.45)) +
    ellipse(0, 1, 39, 14, mix(clay, 0.3)) +
    ellipse(0, 2.5, 34, 11, filling, 2) +
    food
  );
}

/** A bamboo steamer without its lid. */
export function steamer(food: string): string {
  const bamboo = '#e8bd78';
  return (
    shape('M-42 10 V28 Q-42 42 0 42 Q42 42 42 28 V10z', bamboo) +
    line('M-42 24 Q-40 36 0 36 Q40 36 42 24', 3) +
    line('M-26 22 V33 M-9 25 V36 M9 25 V36 M26 22 V33', 2.2, mix(bamboo, -0.4)) +
    ellipse(0, 10, 42, 16, mix(bamboo, 0.25)) +
    ellipse(0, 11, 35, 12, '#d9a45d', 2) +
    line('M-26 5 H26 M-33 11 H33 M-26 17 H26', 2, '#b98243') +
    food
  );
}

/** A hot iron plate on its board. */
export function ironPlate(food: string): string {
  return (
    rect(-46, 22, 92, 18, 8, palette.wood) +
    line('M-38 34 H38', 3, shade(palette.wood)) +
    shape('M-44.5 14 H-38 M38 14 H44.5', '#4c5460', 9) +
    ellipse(0, 18, 41, 15, '#4c5460') +
    ellipse(0, 16, 35, 11.5, '#646e7c', 2) +
    food
  );
}

/** A wooden board for what comes off the grill. */
export function board(food: string): string {
  return (
    shape('M-44 12 L-34 2 H36 L45 12 V24 L43 32 H-42 L-44 24z', palette.wood) +
    shape('M-43 23 H44 L42 31 H-41z', shade(palette.wood), 0) +
    line('M-43 23 H44', 2.5) +
    line('M-30 12 H-4 M6 17 H32', 2, mix(palette.wood, -0.25)) +
    food
  );
}

/** A woven basket lined with paper, for crisp things. */
export function basket(food: string, paper = '#fff4dd'): string {
  const straw = '#dba659';
  return (
    shape('M-42 6 L-30 -4 L-18 4 L-4 -6 L10 3 L26 -5 L42 6 L34 24 H-34z', paper, 2.5) +
    food +
    shape('M-40 16 Q0 28 40 16 L33 37 Q32 40 28 40 H-28 Q-32 40 -33 37z', straw) +
    line('M-36 25 Q0 36 36 25 M-34 33 Q0 42 34 33', 2.2, mix(straw, -0.35)) +
    line('M-22 22 L-19 39 M-7 25 L-6 40 M8 25 L7 40 M23 22 L20 39', 2.2, mix(straw, -0.35))
  );
}

/** A broad lotus leaf on a plate. */
export function leafPlate(food: string): string {
  const leaf = '#74a85a';
  return (
    ellipse(0, 26, 42, 15, palette.china) +
    shape(
      'M-46 18 Q-40 4 -24 6 Q-12 -4 4 3 Q22 -4 32 6 Q48 8 45 20 Q42 34 24 32 Q10 40 -6 34 Q-26 38 -34 30 Q-46 28 -46 18z',
      leaf,
    ) +
    line('M0 18 L-36 14 M0 18 L34 12 M0 18 L-22 31 M0 18 L24 29', 2.2, mix(leaf, -0.3)) +
    food
  );
}
