/*
 * Draws the cooks' materials and returns them as markup under their ids, 1 to 11 and 101 to 107.
 * Most have a function of their own that layers shapes from back to front, so reordering the
 * joined strings changes what covers what. Others reuse the small pieces made for dishes, scaled
 * up to fill the larger picture. Nothing is kept between calls.
 */
import {
  circle,
  cord,
  ellipse,
  enlarge,
  light,
  line,
  mirrored,
  mix,
  palette,
  place,
  rect,
  shade,
  shape,
} from '../kit/ink';
import * as food from './pieces';

/** A tied sack; what it holds heaps up at its mouth. */
function sack(cloth: string, heap: string, badge: string): string {
  // The heap is painted before the cloth, which cuts it off at y -16. The two ellipses at that
  // height then form the opening: a light rim with a smaller one in the heap's colour inside it.
  // The badge comes last so that the cloth's shading can't cover it.
  return (
    shape('M-26 -16 Q-20 -36 0 -36 Q20 -36 26 -16z', heap) +
    shape('M-30 -16 Q-42 10 -34 34 Q-32 40 -24 40 H24 Q32 40 34 34 Q42 10 30 -16z', cloth) +
    shape('M-36 24 Q0 36 36 24 L34 34 Q32 40 24 40 H-24 Q-32 40 -34 34z', shade(cloth), 0) +
    ellipse(0, -16, 31, 8, light(cloth)) +
    ellipse(0, -16, 24, 5, heap, 2) +
    badge
  );
}

function wheat(): string {
  // Three pairs of grains at y 2, 9 and 16 and one at the tip make seven; they hide most of the
  // stem painted before them.
  return (
    line('M0 28 V2', 3, '#b98838') +
    [2, 9, 16]
      .map((y) => ellipse(-6, y, 5, 3.4, palette.gold, 1.8) + ellipse(6, y, 5, 3.4, palette.gold, 1.8))
      .join('') +
    ellipse(0, -3, 3.6, 5.5, palette.gold, 1.8)
  );
}

function greens(): string {
  // A leaf is turned about its own 0, 0 and then set at 0, 10, so leaves with different turns fan
  // out from one place.
  const leaf = (turn: number, colour: string) =>
    place(
      shape('M0 8 Q-20 -4 -14 -28 Q-6 -44 6 -38 Q20 -28 14 -8 Q10 4 0 8z', colour) +
        line('M0 6 Q0 -14 2 -28 M0 -6 L-8 -16 M1 -12 L9 -20', 2.2, light(colour)),
      0,
      10,
      1,
      turn,
    );
  // Side leaves first, the upright one over them, and the pale stalk last to hide where all three
  // meet.
  return (
    leaf(-42, '#5f9a45') +
    leaf(42, '#5f9a45') +
    leaf(0, '#78b552') +
    shape('M-16 -4 Q0 -12 16 -4 Q24 24 14 36 Q0 44 -14 36 Q-24 24 -16 -4z', '#f4f8df') +
    line('M-6 -4 Q-10 20 -5 36 M6 -4 Q10 20 5 36', 2.5, '#bcd392')
  );
}

function lotusRoot(): string {
  const flesh = '#f6dcc0';
  // Body and cut end sit inside one outer `place`, so they tilt by -20 together. The slice is
  // stretched more in height, 1.75 against 1.35, which makes it a tall oval that closes the left
  // end.
  return place(
    shape(
      'M-12 -17 Q4 -24 22 -17 Q28 -14 32 -18 Q40 -16 42 0 Q40 16 32 18 Q28 14 22 17 Q4 24 -12 17z',
      flesh,
    ) +
      line('M24 -15 Q20 0 24 15', 2.5, mix(flesh, -0.4)) +
      line('M-2 -13 H12', 4, '#fffaf0') +
      place(food.lotus('#fff1de'), -20, 1, [1.35, 1.75]),
    0,
    2,
    1.05,
    -20,
  );
}

function hen(): string {
  // Tail and comb come before the body, whose outline covers their roots; beak, eye, wing and legs
  // follow on top.
  return (
    shape('M24 0 Q44 -16 40 -24 Q30 -28 16 -14z', '#e9a94d') +
    shape('M-22 -28 Q-24 -40 -14 -36 Q-10 -44 -4 -36 Q6 -38 2 -26z', palette.red) +
    shape(
      'M-28 -16 Q-26 -32 -10 -32 Q4 -32 6 -16 Q20 -18 30 -8 Q38 14 18 26 Q-2 34 -20 22 Q-34 8 -28 -16z',
      '#fff3dc',
    ) +
    shape('M-28 8 Q0 26 34 4 Q34 20 16 26 Q-2 32 -18 22 Q-26 16 -28 8z', shade('#fff3dc'), 0) +
    shape('M-28 -20 L-40 -14 L-27 -11z', palette.amber, 2.5) +
    circle(-17, -20, 2.8, palette.ink, 0) +
    shape('M-2 2 Q18 -6 22 6 Q14 20 0 14z', '#f6d9a8', 2.5) +
    line('M-8 30 V40 M-14 40 H-4 M8 30 V40 M2 40 H12', 3.5, palette.amber)
  );
}

function steak(): string {
  // The dark first shape reaches 6 to 8 points lower than the pale one over it, and that strip
  // reads as the thickness of the cut. The marbling uses the same colour as the fat.
  return (
    shape(
      'M-38 6 Q-42 -24 -12 -30 Q20 -34 36 -12 Q44 8 26 22 Q6 36 -18 28 Q-36 24 -38 6z',
      shade('#c24d3f'),
    ) +
    shape('M-38 0 Q-40 -26 -12 -31 Q20 -34 35 -14 Q42 4 24 16 Q6 28 -18 20 Q-36 16 -38 0z', '#ffe3d2') +
    shape(
      'M-30 -2 Q-30 -20 -10 -24 Q16 -26 28 -12 Q32 2 18 10 Q2 20 -16 13 Q-29 10 -30 -2z',
      '#c9503f',
      2.5,
    ) +
    line('M-16 -12 Q-4 -8 2 -16 M4 2 Q12 -6 22 -4 M-14 6 Q-8 0 -2 4', 3.5, '#ffe3d2') +
    circle(-20, -3, 4.5, '#fffaf0', 2.2)
  );
}

function porkCut(): string {
  // Both edges bow by the same amount, so a band stays 12 high along its width. At the sides, the
  // bands at -8 and 9 span -8 to 4 and 9 to 21, leaving 5 points of fat between them.
  const layer = (y: number, colour: string) =>
    shape(`M-36 ${y} Q0 ${y - 12} 36 ${y} V${y + 12} Q0 ${y} -36 ${y + 12}z`, colour, 0);
  return (
    shape('M-38 -14 Q0 -32 38 -14 V22 Q36 30 28 28 Q0 18 -28 28 Q-36 30 -38 22z', '#ffe8d2') +
    layer(-8, '#e5796a') +
    layer(9, '#e5796a') +
    shape('M-38 -14 Q0 -32 38 -14 Q0 -22 -38 -14z', '#f2b78a', 2.5) +
    line('M-20 -17 Q-4 -22 8 -21', 2.5, '#fff1e4')
  );
}

function prawn(): string {
  const shell = '#f58a63';
  // The feelers are painted first so that the shell covers where they start.
  return (
    line('M-26 -16 Q-42 -24 -40 -40 M-22 -20 Q-28 -34 -20 -42', 2.5) +
    shape(
      'M-32 -8 Q-20 -30 8 -26 Q38 -18 34 12 Q30 34 6 32 L2 22 Q18 18 14 6 Q8 -6 -8 0 Q-24 6 -32 -8z',
      shell,
    ) +
    line('M-6 -26 L-6 -2 M10 -25 L6 0 M26 -14 L12 4 M33 4 L15 10 M26 24 L12 17', 2.5, mix(shell, -0.35)) +
    shape('M4 24 L-18 22 L-8 30 L-16 40 L6 34z', palette.red) +
    circle(-21, -11, 3, palette.ink, 0)
  );
}

function crab(): string {
  const shell = '#e8603f';
  // Legs, arm and claw are written for the right side alone; `mirrored` supplies the left, so a
  // change here alters both.
  const side =
    cord('M24 10 L40 6 M22 18 L38 22 M16 24 L28 34', 7, 3, shell) +
    line('M22 -2 L32 -14', 8) +
    shape('M24 -14 Q22 -34 36 -36 L34 -24 L44 -26 Q46 -10 34 -8z', shell);
  // The sides and eye stalks start within the shell's outline and must come before it, or their
  // inner ends would show.
  return (
    mirrored(side) +
    line('M-8 -10 V-20 M8 -10 V-20', 4) +
    ellipse(0, 8, 28, 20, shell) +
    line('M-16 0 Q-10 -6 0 -6', 4, light(shell)) +
    circle(-8, -21, 4, '#fffaf0', 2.5) +
    circle(8, -21, 4, '#fffaf0', 2.5) +
    line('M-6 14 q6 5 12 0', 3)
  );
}

function riceNoodles(): string {
  // All strands are painted 11 wide, then again 7 wide in white, which leaves a 2 point outline.
  // Doing it in two passes matters where they crowd together: the white of one strand then can't
  // be crossed by its neighbour's outline. Multiplying x by 0.3 pulls the middles inwards to about
  // -17 and 16, near the edges of the red band.
  return (
    [-24, -14, -4, 6, 16, 26].map((x) => line(`M${x - 2} -34 Q${x * 0.3} 0 ${x - 2} 34`, 11)).join('') +
    [-24, -14, -4, 6, 16, 26]
      .map((x) => line(`M${x - 2} -34 Q${x * 0.3} 0 ${x - 2} 34`, 7, '#fffaf0'))
      .join('') +
    rect(-17, -7, 32, 14, 4, palette.red)
  );
}

function osmanthus(): string {
  // Adding 45 sets the four petals on the diagonals, and the core is painted last over their inner
  // ends.
  const flower = (x: number, y: number) =>
    [0, 90, 180, 270]
      .map((turn) => place(ellipse(0, -6, 4.5, 5.5, '#ffc22e', 2), x, y, 1, turn + 45))
      .join('') + circle(x, y, 2.5, '#fff2b5', 0);
  return (
    line('M-32 36 Q-4 10 28 -36', 4, palette.wood) +
    place(shape('M0 0 Q10 -20 30 -18 Q26 2 0 0z', palette.leaf), -8, 14, 1.1, 20) +
    place(shape('M0 0 Q10 -20 30 -18 Q26 2 0 0z', palette.leaf), 8, -8, 1.1, -110) +
    flower(-14, 8) +
    flower(4, 6) +
    flower(-3, -12) +
    flower(18, -14) +
    flower(14, -32)
  );
}

function wineJar(): string {
  // The square label is turned by 45 into a diamond around 0, 10, the same middle as the drop,
  // which runs from y 2 to 18.
  return (
    shape('M-16 -22 Q-42 -10 -38 16 Q-34 38 0 38 Q34 38 38 16 Q42 -10 16 -22z', '#9a5f3f') +
    shape('M-38 14 Q0 30 38 14 Q34 36 0 36 Q-34 36 -38 14z', shade('#9a5f3f'), 0) +
    shape('M-22 -20 Q-26 -40 0 -40 Q26 -40 22 -20 Q0 -12 -22 -20z', palette.red) +
    line('M-19 -21 Q0 -14 19 -21', 4.5, palette.gold) +
    place(rect(-13, -13, 26, 26, 3, '#fff0cf', 2.5), 0, 10, 1, 45) +
    shape('M0 2 Q8 11 0 18 Q-8 11 0 2z', palette.blue, 2)
  );
}

function teaLeaves(): string {
  // The pointed base is at 0, 0, so whatever its turn or scale, a leaf sprouts from 0, 22, where
  // the stem begins.
  const leaf = (turn: number, colour: string, scale = 1) =>
    place(
      shape('M0 0 Q-16 -18 0 -44 Q16 -18 0 0z', colour) + line('M0 -4 V-32', 2.2, light(colour)),
      0,
      22,
      scale,
      turn,
    );
  // The stem is two lines, a green one 2 wide over one 5 wide, which leaves an outline of 1.5 on
  // either side.
  return (
    leaf(-58, '#5f9a45', 0.95) +
    leaf(58, '#5f9a45', 0.95) +
    leaf(-22, '#78b552', 1.15) +
    leaf(24, '#8cc65e', 1.1) +
    line('M0 22 V38', 5) +
    line('M0 22 V37', 2, '#78b552')
  );
}

/** The cooks' materials by their id, drawn around 0, 0 within 96 by 96 points. */
export function materials(): Record<number, string> {
  // Both sacks share one helper and the same white heap; cloth and badge tell 1 and 7 apart. Where
  // a material shows two things, as in 4, 6 and 107, the second is painted over the first.
  return {
    1: sack('#efe0c0', '#fffdf8', place(wheat(), 0, 10, 0.92)),
    2: greens(),
    3: enlarge(food.tofu(), 2.9),
    4:
      place(enlarge(food.mushroom(), 2.4), -13, 2, 1, -10) +
      place(enlarge(food.mushroom('#c98f62'), 1.7), 20, 14, 1, 12),
    5: porkCut(),
    6:
      place(
        ellipse(0, 0, 15, 20, '#f2c79a') + line('M-7 -8 Q-5 -13 0 -14', 3.5, '#fff1dd'),
        -17,
        4,
        1.2,
        -14,
      ) +
      place(ellipse(0, 0, 15, 20, '#ffe3c2') + line('M-7 -8 Q-5 -13 0 -14', 3.5, '#fffaf0'), 15, 8, 1.25, 12),
    7: sack(
      '#d9a566',
      '#fffdf8',
      place(food.ball('#fffdf8', 12), 0, 12) + line('M-5 10 l3 1 M3 8 l3 1 M-1 16 l3 1', 2.2, '#d8b184'),
    ),
    8: place(food.fish('#6fa3c4', '#dcecf2'), 0, 2, 1.08, -10),
    9: hen(),
    10: lotusRoot(),
    11: steak(),
    101: prawn(),
    102: crab(),
    103: riceNoodles(),
    104: osmanthus(),
    105: wineJar(),
    106: teaLeaves(),
    107:
      place(food.fish('#e28a5a', '#fbe0c4'), 0, -10, 0.85, -8) +
      place(food.fish('#d8735a', '#fbe0c4'), 2, 18, 0.85, 6),
  };
}
