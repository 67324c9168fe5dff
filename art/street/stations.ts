/*
 * Draws the furniture for the belt's ends and the stand with materials, in colours that lookOf
 * yields for a look number. table gives both workplaces the same base, and each adds its tools on
 * top. Produce and plates are drawn before the box, basket or rail that holds them, which then
 * hides their lower ends, so the order of the joined strings matters.
 */
import { circle, ellipse, INK, light, line, mix, place, rect, shade, shape } from '../kit/ink';
import { frontPanel, lookOf, worktop } from './looks';

/*
 * The belt's two ends: the cutting station and the washing place. Each is a table that its worker stands behind;
 * the origin is the middle of the table's back edge.
 */

const TABLE = 128;

/**
 * The panel is asked for 10 less than the worktop, which leaves an overhang of 5 on each side;
 * TABLE sets both.
 */
function table(look: number): string {
  return place(frontPanel(look, TABLE - 10, 42), 0, 42) + worktop(look, TABLE, 32);
}

export function cuttingStation(look: number): string {
  const { cloth, trim } = lookOf(look);
  const carrot =
    shape('M0 0 q3 -5 9 -3 l14 6 l-15 4 q-7 1 -8 -7z', '#f0894a', 2.2) +
    line('M1 0 l-7 -4 M0 3 l-8 1', 2.6, '#5f9a4a');
  return (
    table(look) +
    rect(-37, 6, 62, 18, 4, '#f2d5a2', 2.6) +
    line('M-31 20 h50', 2, '#cfa468') +
    place(carrot, -28, 11) +
    [2, 9, 16].map((x) => circle(x, 15, 3.6, '#ffab63', 1.8)).join('') +
    place(basket(cloth, trim), 47, 20)
  );
}

function basket(cloth: string, trim: string): string {
  return (
    circle(-7, -9, 7, '#8cc06a', 2.2) +
    circle(6, -10, 7.5, '#e8694c', 2.2) +
    line('M5 -16 l2 -5', 2.4, '#5f9a4a') +
    shape('M-16 -6 h32 l-4 14 h-24z', '#d9a566', 2.4) +
    rect(-17, -8, 34, 6, 3, cloth, 2.2) +
    line('M-12 -5 h20', 1.6, trim)
  );
}

export function washingPlace(look: number): string {
  const { edge, cloth } = lookOf(look);
  const foam = [
    [-34, 9, 5],
    [-24, 6, 6],
    [-8, 8, 5],
    [2, 5, 6.5],
    [13, 8, 5],
  ] as const;
  // Two ellipses about one centre make the tub: its rim is 6 wide at the sides but 3 at front and
  // back, as a round rim looks from a low angle.
  return (
    table(look) +
    ellipse(-11, 15, 38, 12, shade(edge), 2.6) +
    ellipse(-11, 15, 32, 9, '#8fd0d6', 2) +
    foam
      .map(([x, y, r]) => circle(x, y, r, '#f7fdff', 1.8) + circle(x - r / 3, y - r / 3, r / 4, '#cdeef2', 0))
      .join('') +
    place(rack(), 46, 20) +
    place(shape('M0 0 h16 v20 q-8 5 -16 0z', light(cloth), 2.2) + line('M2 14 h12', 2, cloth), -58, 36)
  );
}

function rack(): string {
  const plate = (x: number) =>
    `${ellipse(x, -10, 4.5, 11, '#f9f4e7', 2.2)}${line(`M${x + 1} -16 v11`, 1.6, '#5a8fc0')}`;
  // The rail comes last: the plates reach down to 1, behind its span from -3 to 4, so they seem to
  // stand in it.
  return plate(-8) + plate(0) + plate(8) + rect(-15, -3, 30, 7, 3, '#b87a4a', 2.2);
}

/** The stall's materials: baskets on a stand, from which the shop is restocked. The origin is on the ground below its middle. */
export function foodDesk(look: number): string {
  const { top, edge, cloth, trim } = lookOf(look);
  // The goods use the crate's own coordinates, and what lies below the box's top at -14 is hidden
  // by it. The shift to -36 brings the crate's foot to -32, where the stand's front edge begins.
  const crate = (x: number, fill: string, goods: string) =>
    place(goods + rect(-23, -14, 46, 18, 3, fill, 2.6) + line('M-18 -5 H18', 2, shade(fill)), x, -36);
  const cabbages = [-13, 0, 13]
    .map(
      (x, i) =>
        circle(x, -16 - (i % 2) * 3, 8.5, '#a9d07a', 2.2) +
        line(`M${x} ${-21 - (i % 2) * 3} v8`, 1.6, '#6f9a48'),
    )
    .join('');
  const tomatoes = [-13, 0, 13]
    .map(
      (x, i) =>
        circle(x, -16 - (i % 2) * 3, 8, '#e8694c', 2.2) + circle(x - 2, -19 - (i % 2) * 3, 2, '#ffc0a8', 0),
    )
    .join('');
  const fish = [-9, 8]
    .map((x, i) =>
      place(
        shape('M-12 0 q8 -9 18 0 l7 -5 v11 l-7 -5 q-10 8 -18 -1z', '#8fb4d0', 2.2) +
          circle(-6, -1, 1.2, INK, 0),
        x,
        -17 - i * 3,
        1,
        -12,
      ),
    )
    .join('');
  // The legs go behind the top and the cloth. The hem's six scallops, 20.7 or 20.6 wide, add up to
  // 124, so the path returns exactly to -62.
  return (
    ellipse(0, 1, 84, 11, 'rgba(59,36,23,.22)', 0) +
    line('M-66 -30 V-2 M66 -30 V-2', 8, mix(edge, -0.25)) +
    line('M-66 -30 V-4 M66 -30 V-4', 3, edge) +
    shape('M-74 -46 H74 L82 -30 H-82z', top) +
    rect(-84, -32, 168, 12, 5, edge) +
    shape(
      'M-62 -20 H62 V-8 q-10 6 -20.7 0 q-10.3 6 -20.7 0 q-10.3 6 -20.6 0 q-10.4 6 -20.7 0 q-10.3 6 -20.6 0 q-10.4 6 -20.7 0z',
      cloth,
      2.6,
    ) +
    line('M-56 -14 H56', 2, trim) +
    crate(-50, '#d9a566', cabbages) +
    crate(0, '#c98f5a', fish) +
    crate(50, '#d9a566', tomatoes)
  );
}
