import type { Point } from '../../engine/scene/Node';

/** What the bubble beside a hole says at a guide step. */
export interface Tip {
  text: number;
  /** Beside the hole when absent. */
  place?: Point;
}

export const tips: Readonly<Record<number, Tip | undefined>> = {
  8: { text: 811001 },
  11: { text: 811201 },
  301: { text: 840101 },
  511: { text: 851301 },
  512: { text: 851302 },
  514: { text: 851501 },
  515: { text: 851601 },
  517: { text: 851801 },
  519: { text: 852001 },
  703: { text: 870201, place: { x: -135, y: -80 } },
  801: { text: 880101, place: { x: -200, y: -70 } },
  903: { text: 900201 },
  905: { text: 900301 },
  906: { text: 900401 },
  907: { text: 900501 },
  908: { text: 900601 },
  1002: { text: 1100201 },
  1003: { text: 1100301 },
  1005: { text: 1100401 },
  1007: { text: 1100601 },
  8801: { text: 890101 },
  8803: { text: 890201 },
  8805: { text: 890301, place: { x: -200, y: -70 } },
};
