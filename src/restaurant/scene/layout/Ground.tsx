/*
 * Builds the backdrop from three measures of the plan. Sky, houses and trees hang on the height of
 * the houses, the paving fills the way from there down to the street's lower end, and the aisles
 * meet at the crossing. Light pools follow the stalls, so a plan with more stalls needs no change
 * here.
 */
import type { Element } from '../../../engine/scene/prefab/Prefab';
import type { Plan } from './plan';

/**
 * Also the distance between rows. The sprites are given no height, so this has to agree with the
 * picture's own.
 */
const pavingHeight = 240;

/** The sky, the houses and the paved street: all that never moves. */
export function Ground({ plan }: { plan: Plan }): Element {
  // The sky's centre is 295 above the houses' line and half its height is 296, so it dips 1 below
  // the line where the paving begins, and no gap shows.
  const { houses, crossing, stalls } = plan;
  return (
    <node name="ground">
      <sprite picture="texture/street/sky" w={750} h={592} y={houses + 295} />
      <sprite picture="texture/street/hills" y={houses + 210} />
      <sprite picture="texture/street/tower" x={-190} y={houses + 206} />
      <sprite picture="texture/street/tower" x={226} y={houses + 206} scaleX={-1} />
      <Paving plan={plan} />
      <Aisles crossing={crossing} />
      <Trifles crossing={crossing} />
      <sprite picture="texture/street/lightPool" y={houses - 26} scaleX={1.3} />
      <sprite picture="texture/street/lightPool" x={-140} y={houses - 52} />
      {stalls.map(({ x, y }) => (
        <sprite picture="texture/street/lightPool" x={x} y={y - 20} scaleX={1.25} />
      ))}
      <sprite picture="texture/street/teaHouse" x={-322} y={houses + 180} />
      <sprite picture="texture/street/drapery" x={330} y={houses + 180} />
      <sprite picture="texture/street/inn" y={houses + 181} />
      <sprite picture="texture/street/tree" x={-262} y={houses + 92} />
      <sprite picture="texture/street/treeGreen" x={262} y={houses + 60} />
    </node>
  );
}

/**
 * Rows are counted downwards and rounded up, so the last may reach past the end but not fall
 * short. With houses at 500 and below at 700 there are 5, centred from 380 to -580, and the lowest
 * edge is at -700.
 */
function Paving({ plan: { houses, below } }: { plan: Plan }): Element {
  const top = houses - pavingHeight / 2;
  const rows = Math.ceil((houses + below) / pavingHeight);
  return (
    <>
      {Array.from({ length: rows }, (_, row) => (
        <sprite picture="texture/street/paving" y={top - row * pavingHeight} />
      ))}
    </>
  );
}

/**
 * Half an aisle's width of 76. The plain numbers in Aisles contain it as well: -272 is -310 + 38,
 * and -140 is -178 + 38. Whoever changes it must change those too.
 */
const corner = 38;

function Aisles({ crossing }: { crossing: number }): Element {
  return (
    <>
      <Aisle from={[-310, -140]} to={[-310, crossing - corner]} />
      <Aisle from={[310, -112]} to={[310, crossing - corner]} />
      <Aisle from={[-272, crossing]} to={[272, crossing]} />
      <Aisle from={[-648, -178]} to={[-348, -178]} />
      <Aisle from={[348, -150]} to={[648, -150]} />
      <sprite picture="texture/street/aisleCorner" x={-310} y={crossing} />
      <sprite picture="texture/street/aisleCorner" x={310} y={crossing} />
      <sprite picture="texture/street/aisleCorner" x={-310} y={-178} />
      <sprite picture="texture/street/aisleCorner" x={310} y={-150} />
    </>
  );
}

/**
 * Upright or level aisles only, as the angle has just two values. The one along the crossing, from
 * -272 to 272, becomes 544 long around 0.
 */
function Aisle({ from: [x1, y1], to: [x2, y2] }: { from: [number, number]; to: [number, number] }): Element {
  return (
    <sprite
      picture="texture/street/aisle"
      x={(x1 + x2) / 2}
      y={(y1 + y2) / 2}
      angle={x1 === x2 ? 0 : 90}
      w={76}
      h={Math.hypot(x2 - x1, y2 - y1)}
    />
  );
}

/**
 * What lies near the crossing moves with it; the rest keeps its place in any plan.
 */
function Trifles({ crossing }: { crossing: number }): Element {
  return (
    <>
      <sprite picture="texture/street/drain" x={236} y={66} />
      <sprite picture="texture/street/chalk" x={190} y={crossing + 90} />
      <sprite picture="texture/street/ball" x={236} y={crossing + 76} />
      <sprite picture="texture/street/leaves" x={-130} y={62} />
      <sprite picture="texture/street/leaves" x={120} y={crossing + 70} />
      <sprite picture="texture/street/leaves" x={330} y={-460} />
    </>
  );
}
