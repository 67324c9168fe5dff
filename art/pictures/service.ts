/*
 * Draws the small signs of the service: hearts, anger, a timer and a missing plate. Unlike the
 * other simple picture lists, these go to the 'maps' bundle, which picture() sets together with
 * the folder. The timer is two pictures, a frame that can stretch and a filling for it.
 */
import { cord, ellipse, INK, line, palette, shape, stroke } from '../kit/ink';
import type { Picture } from '../kit/Picture';

/**
 * Both hearts use this one outline in the same 34 by 33 picture, so one can replace the other
 * without a shift.
 */
const heart = 'M17 29 Q3 18 4 10.5 Q5 4 11 4 Q15 4 17 8 Q19 4 23 4 Q29 4 30 10.5 Q31 18 17 29z';

/** Small things over the heads of guests and workers. */
export function pictures(): Picture[] {
  // The filling is 52 by 10 and the frame 60 by 18, which leaves a border of 4 on each side when
  // it is centred.
  return [
    picture('heartEmpty', 34, 33, shape(heart, '#fff4dd', 3)),
    picture('heartFull', 34, 33, shape(heart, palette.red, 3) + ellipse(11, 11, 3, 2.2, '#ffffff', 0)),
    picture('angry', 44, 44, angry()),
    picture(
      'timer',
      60,
      18,
      `<rect x="1.5" y="1.5" width="57" height="15" rx="7.5" fill="${INK}" ${stroke(3)}/>`,
      [12, 8, 12, 8],
    ),
    picture('timerFill', 52, 10, bar()),
    picture('plateMissing', 60, 48, plateMissing()),
  ];
}

function picture(
  name: string,
  width: number,
  height: number,
  svg: string,
  slice?: Picture['slice'],
): Picture {
  return { bundle: 'maps', path: `texture/service/${name}`, width, height, svg, slice };
}

/** The throbbing vein of comic figures. */
function angry(): string {
  const bend = 'M18 6 Q18 18 6 18';
  // One bend is turned around 22,22, the middle of the 44 square. The red line of 5 lies on a line
  // of 10, so 2.5 of the lower one shows on either side.
  return [0, 90, 180, 270]
    .map((turn) => `<g transform="rotate(${turn} 22 22)">${line(bend, 10)}${line(bend, 5, palette.red)}</g>`)
    .join('');
}

function bar(): string {
  return (
    `<rect width="52" height="10" rx="5" fill="${palette.amber}"/>` +
    `<rect x="4" y="2" width="44" height="3" rx="1.5" fill="#ffffff" opacity="0.45"/>`
  );
}

/** An empty plate with a question. */
function plateMissing(): string {
  return (
    ellipse(30, 32, 26, 12, '#fffaf0', 3) +
    ellipse(30, 30, 17, 6.5, '#e9dcc0', 2) +
    cord('M24 10 Q25 4 31 4 Q38 5 36 11 Q34 15 31 17 V19', 8, 4, palette.red)
  );
}
