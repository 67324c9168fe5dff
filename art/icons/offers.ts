/*
 * Composes a picture for each store offer and returns them all in one record keyed by offer id. A
 * heap repeats one finished icon at several spots, and a container function then wraps that heap's
 * markup between or behind its own pieces. Because containers paint over the lower part of a heap,
 * the spots passed to them must reach above the rim to be seen. Single items go on a small stage
 * instead. Coins and ingots are prepared when the module loads, the other goods on each call of
 * the exported function.
 */
import { circle, ellipse, light, line, palette, place, rect, shade, shape } from '../kit/ink';
import * as goods from './goods';
import * as money from './money';
import * as signs from './signs';
import * as street from './street';

/** What the store sells, growing from a handful to a cartload; around 0, 0 within 140 by 120 points. */

type Heap = (...spots: [x: number, y: number, scale: number][]) => string;
/**
 * Takes the icon first and the spots later, so the markup is built once and reused. Each spot is
 * x, y and scale, and later spots cover earlier ones. Without spots the result is an empty string.
 */
const heapOf =
  (thing: string): Heap =>
  (...spots) =>
    spots.map(([x, y, scale]) => place(thing, x, y, scale)).join('');

const coins = heapOf(money.coin());
const ingots = heapOf(money.goldIngot());

function onString(): string {
  // The string goes under the coins, whose centres roughly follow its curve. The loose ends hang
  // from -54 34, the point where the string starts.
  return (
    line('M-54 34 Q-20 -44 54 -30', 6, palette.red) +
    coins([-42, 12, 0.5], [-28, -8, 0.5], [-9, -22, 0.5], [13, -29, 0.5], [36, -31, 0.5]) +
    line('M-54 34 v12 M-50 34 l4 12', 4, palette.red)
  );
}

/**
 * Here cloth is the colour of the bag, not a picture. The front of the bag is drawn over the heap
 * and starts near y = -10, so things at -18 and -30 look out at the top.
 */
function inBag(heap: string, cloth: string): string {
  return (
    heap +
    shape('M-34 -10 Q-58 22 -44 48 Q0 58 44 48 Q58 22 34 -10 Q0 2 -34 -10z', cloth) +
    shape('M-50 34 Q0 50 50 34 Q48 42 44 48 Q0 57 -44 48 Q-48 42 -50 34z', shade(cloth), 0) +
    line('M-33 -8 Q0 5 33 -8', 6, palette.gold) +
    line('M-34 10 Q-38 22 -36 32', 5, light(cloth))
  );
}

/**
 * Works like the bag, but the rim band reaches up to y = -24, so the heap has to sit higher: its
 * coins are at -28 and -40.
 */
function inJar(heap: string): string {
  const clay = '#b9734a';
  return (
    heap +
    shape('M-30 -16 Q-58 8 -40 46 Q0 56 40 46 Q58 8 30 -16z', clay) +
    shape('M-48 28 Q0 44 48 28 Q46 40 40 46 Q0 55 -40 46 Q-46 40 -48 28z', shade(clay), 0) +
    rect(-35, -24, 70, 14, 7, light(clay)) +
    line('M-36 6 Q-40 16 -38 26', 5, light(clay))
  );
}

function inChest(heap: string): string {
  const { wood, gold } = palette;
  // The order makes the depth: lid behind, heap in the middle, box in front. The front begins at y
  // = 0 and hides whatever part of the heap hangs below that.
  return (
    shape('M-54 -8 L-48 -44 Q0 -54 48 -44 L54 -8z', shade(wood)) +
    heap +
    rect(-56, 0, 112, 48, 6, wood) +
    shape('M-56 34 H56 V42 Q56 48 50 48 H-50 Q-56 48 -56 42z', shade(wood), 0) +
    rect(-44, 0, 10, 48, 0, gold, 2.5) +
    rect(34, 0, 10, 48, 0, gold, 2.5) +
    rect(-10, -4, 20, 22, 6, gold) +
    circle(0, 6, 3, palette.ink, 0)
  );
}

function inCart(heap: string): string {
  const wheel = (x: number) =>
    circle(x, 38, 17, palette.wood) +
    line(`M${x} 23 V53 M${x - 15} 38 H${x + 15}`, 3) +
    circle(x, 38, 5, palette.gold, 2.5);
  // The shaft reaches x = 68 on the right while the cart ends at -60 on the left. The shift by -5
  // makes that 63 and -65, which centres the whole.
  return place(
    line('M44 10 L68 -6', 9) +
      line('M44 10 L67 -5', 4, palette.wood) +
      heap +
      shape('M-60 0 H52 L44 32 H-50z', light(palette.wood)) +
      line('M-56 11 H49 M-53 22 H46', 2.5, shade(palette.wood)) +
      wheel(-30) +
      wheel(26),
    -5,
    0,
  );
}

function mountain(): string {
  // The rows are listed from the bottom up, three, two and one, so each ingot overlaps those it
  // rests on.
  return ingots(
    [-34, 32, 0.62],
    [34, 32, 0.62],
    [0, 36, 0.66],
    [-18, 8, 0.62],
    [18, 8, 0.62],
    [0, -18, 0.66],
  );
}

/** A house with its door open, full to the roof. */
function inHouse(heap: string): string {
  // The wall and the dark doorway lie behind the heap, and the roof in front. Goods should stay
  // within the doorway, x from -34 to 34: silk at 16 with scale 0.42 reaches about 33.
  return (
    rect(-46, -12, 92, 64, 4, '#fff0cf') +
    rect(-34, -4, 68, 56, 4, '#8a5b3e') +
    heap +
    shape('M-64 -8 Q-42 -14 -30 -44 H30 Q42 -14 64 -8 Q0 6 -64 -8z', palette.jade) +
    rect(-36, -52, 72, 11, 5, light(palette.jade))
  );
}

/**
 * The scale applies to the thing alone; the oval of ground keeps its size and place.
 */
const onStage = (thing: string, scale = 1.1) =>
  ellipse(0, 46, 50, 9, '#e6c48d', 0) + place(thing, 0, 0, scale);

/**
 * The cross is halved and moved to the lower right, so the video sign beneath stays recognisable.
 */
const noAdverts = () => signs.video() + place(signs.cross(), 26, 20, 0.5);

/** Each offer's picture by its id; heroes and cooks have their portraits. */
export function offers(): Record<string, string> {
  const silk = heapOf(money.silk());
  const pots = heapOf(goods.pot());
  const cloth = heapOf(money.cloth());
  return {
    101: coins([-22, 14, 0.66], [22, 18, 0.66], [0, -14, 0.66]),
    102: onString(),
    103: inBag(coins([-18, -18, 0.46], [18, -18, 0.46], [0, -30, 0.5]), '#d98f7a'),
    104: inJar(coins([-16, -28, 0.42], [16, -28, 0.42], [0, -40, 0.46])),
    105: inChest(coins([-32, -8, 0.46], [0, -14, 0.52], [32, -8, 0.46], [-16, -24, 0.44], [16, -24, 0.44])),
    106: inCart(coins([-38, -8, 0.5], [-10, -10, 0.54], [22, -8, 0.5], [-24, -28, 0.5], [6, -30, 0.5])),
    201: ingots([0, 6, 0.9]),
    202: ingots([-26, 16, 0.66], [26, 16, 0.66], [0, -10, 0.7]),
    203: inBag(ingots([-16, -18, 0.46], [16, -18, 0.46], [0, -32, 0.5]), '#8f7ae0'),
    204: inChest(ingots([-30, -8, 0.5], [30, -8, 0.5], [0, -18, 0.6])),
    205: inCart(ingots([-36, -8, 0.52], [18, -8, 0.52], [-9, -14, 0.56], [-10, -36, 0.5])),
    206: mountain(),
    401: onStage(noAdverts()),
    502: onStage(`${signs.video()}${place(goods.clock(), 28, 20, 0.5)}`),
    601: onStage(signs.monthCard(), 1.2),
    701: silk([0, 4, 1.1]),
    702: inChest(silk([-20, -12, 0.56], [22, -14, 0.56])),
    703: inHouse(silk([-14, 34, 0.42], [16, 34, 0.42], [0, 14, 0.42])),
    801: pots([-24, 22, 0.6], [24, 22, 0.6], [0, -14, 0.64]),
    802: inCart(pots([-34, -10, 0.52], [16, -10, 0.52], [-9, -34, 0.5])),
    803: inHouse(pots([-16, 34, 0.38], [16, 34, 0.38], [0, 12, 0.38])),
    804: cloth([0, 4, 1.05]),
    805: inChest(cloth([-22, -14, 0.5], [22, -14, 0.5])),
    806: inCart(cloth([-34, -12, 0.54], [18, -12, 0.54])),
    1001: onStage(street.gift()),
    1002: onStage(street.gift(palette.blue, '#ffd0d8')),
    1003: onStage(street.gift('#8f7ae0', palette.gold)),
    1004: onStage(street.gift(palette.gold, palette.red)),
    1101: onStage(street.gift(palette.jade, '#fff0b8')),
    1102: onStage(street.gift('#6f7ae6', '#ffd0d8')),
    1103: onStage(street.gift(palette.red, '#fff4dd')),
    1104: onStage(street.gift('#b3382c', palette.gold)),
    1201: onStage(street.redEnvelope()),
    1501: onStage(place(signs.monthCard(), -24, -12, 0.86) + place(noAdverts(), 24, 12, 0.86), 1.1),
    1301: onStage(goods.passMedal()),
  };
}
