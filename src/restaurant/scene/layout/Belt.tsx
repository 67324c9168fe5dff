/*
 * Draws the belt as an open arch: in from the start, up the left lane, across the top, down the
 * right lane and out to the end. The lanes are fixed and the plan gives just the height of the
 * top, so a taller street stretches the upright rails and the canal between them.
 */
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { line } from '../../facilities/line';
import { lanes, type Plan } from './plan';

/**
 * Half a rail's width of 52. Straight rails stop this far from a corner's centre, which leaves the
 * room to the bend.
 */
const bend = 26;
const { left, right, bottom, start, end } = lanes;

/** The track that carries plates and bowls, around a little canal. */
export function Track({ plan: { beltTop } }: { plan: Plan }): Element {
  return (
    <node name="chuansongNode" bindNode="chuansongNode">
      <Rail from={[left, bottom + bend]} to={[left, beltTop - bend]} />
      <Rail from={[right, bottom + bend]} to={[right, beltTop - bend]} />
      <Rail from={[left + bend, beltTop]} to={[right - bend, beltTop]} />
      <Rail from={[start, bottom]} to={[left - bend, bottom]} />
      <Rail from={[right + bend, bottom]} to={[end - 14, bottom]} />
      <sprite picture="texture/street/trackBend" x={left} y={bottom} angle={180} />
      <sprite picture="texture/street/trackBend" x={left} y={beltTop} />
      <sprite picture="texture/street/trackBend" x={right} y={beltTop} angle={-90} />
      <sprite picture="texture/street/trackBend" x={right} y={bottom} angle={90} />
      <sprite picture="texture/street/trackEnd" x={start - bend} y={bottom} angle={90} />
      <sprite picture="texture/street/trackEnd" x={end + 12} y={bottom} angle={-90} />
      <Canal from={bottom + 52} to={beltTop - 44} />
    </node>
  );
}

/**
 * Takes upright or level rails only: whatever is not exactly upright is turned by -90. From [0,
 * 20] to [80, 20] gives a centre of [40, 20] and a height of 80, which the turn lays flat.
 */
function Rail({ from: [x1, y1], to: [x2, y2] }: { from: [number, number]; to: [number, number] }): Element {
  return (
    <sprite
      picture="texture/street/track"
      x={(x1 + x2) / 2}
      y={(y1 + y2) / 2}
      angle={x1 === x2 ? 0 : -90}
      w={52}
      h={Math.hypot(x2 - x1, y2 - y1)}
    />
  );
}

const water = ['canal', 'canalKoi', 'canalLotus'];

function Canal({ from, to }: { from: number; to: number }): Element {
  const x = -4.2;
  // Whole pieces are stretched to fill the canal: a span of 400 rounds to 3 pieces of about 133.
  // Under 60 there are none, and the two ends remain.
  const pieces = Math.round((to - from) / 120);
  const height = (to - from) / pieces;
  return (
    <>
      {Array.from({ length: pieces }, (_, i) => (
        <sprite
          picture={`texture/street/${water[i % 3]}`}
          x={x}
          y={from + height * (i + 0.5)}
          w={34}
          h={height}
        />
      ))}
      <sprite picture="texture/street/canalEnd" x={x} y={to + 12} />
      <sprite picture="texture/street/canalEnd" x={x} y={from - 12} scaleY={-1} />
    </>
  );
}

/** The plates of the belt, which never stop while the kitchen keeps up. */
export function Plates(): Element {
  // Bound apart from the track, so showMaskNode has to switch both.
  return <node name="lineNode" bindNode="lineNode" use={line} />;
}
