import type {
  AnimationData,
  AttachmentData,
  SkeletonData,
} from '../../../src/engine/scene/skeleton/SkeletonData';
import type { Figure } from '../../kit/Figure';
import { circle, ellipse, groundShadow, place, shape, stroke } from '../../kit/ink';
import type { Bundle, Picture } from '../../kit/Picture';
import { eyes, marks, mouths } from './face';
import type { Drawn, Look } from './Look';
import { mapValues } from './motion';

/** Pictures that lie on one atlas page, and how large they are drawn on it. */
export interface Sheet {
  name: string;
  bundle: Bundle;
  /** 1 is as large as the figure at play size; screens that show it larger need more. */
  detail: number;
}

/** Where the joints are when a person stands still, y up. */
const joints = {
  root: [0, 0, ''],
  ground: [0, 0, 'root'],
  legL: [-8, 0, 'root'],
  legR: [8, 0, 'root'],
  body: [0, 8, 'root'],
  back: [0, 32, 'body'],
  armL: [-12, 35, 'body'],
  handL: [-21.5, 14, 'armL'],
  armR: [12, 35, 'body'],
  handR: [21.5, 14, 'armR'],
  head: [0, 40, 'body'],
  behind: [0, 90, 'head'],
  face: [-3.5, 60, 'head'],
  mouth: [-3.5, 51.5, 'face'],
  hat: [0, 84, 'head'],
  mark: [24, 104, 'head'],
  /** What a cook works at, in front of the body, and what flies out of it. */
  work: [-4, 9, 'root'],
  food: [-4, 16, 'work'],
  steam: [26, 18, 'work'],
} satisfies Record<string, [number, number, string]>;

export type Joint = keyof typeof joints;

const bones: SkeletonData['bones'] = Object.entries(joints).map(([name, [x, y, parent]]) => {
  if (!parent) return { name };
  const [px, py] = joints[parent as Joint];
  return { name, parent, x: x - px, y: y - py };
});

/** Slots from back to front: name, joint, and what it shows when nothing says otherwise. */
const slots: [string, Joint, string?][] = [
  ['shadow', 'ground', 'shadow'],
  ['back', 'back', 'back'],
  ['behind', 'behind', 'behind'],
  ['legR', 'legR', 'foot'],
  ['legL', 'legL', 'foot'],
  ['body', 'body', 'body'],
  ['head', 'head', 'head'],
  ['eyes', 'face', 'open'],
  ['mouth', 'mouth', 'smile'],
  ['hat', 'hat', 'hat'],
  ['fire', 'work'],
  ['food', 'food'],
  ['work', 'work'],
  ['thing', 'handR', 'thing'],
  ['armR', 'armR', 'sleeve'],
  ['armL', 'armL', 'sleeve'],
  ['thingL', 'handL'],
  ['steam', 'steam'],
  ['mark', 'mark'],
];

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Room for the largest hat and cape; the atlas keeps only what is drawn. */
const stage: Box = { left: -95, top: -165, width: 190, height: 198 };
const small: Box = { left: -32, top: -24, width: 64, height: 48 };
const wide: Box = { left: -50, top: -50, width: 100, height: 80 };

/** Collects pictures and tells where they hang. */
class Parts {
  readonly pictures: Picture[] = [];
  readonly skin: Record<string, Record<string, AttachmentData>> = {};

  constructor(
    private readonly sheet: Sheet,
    private readonly folder: string,
  ) {}

  /** Adds a picture whose (0, 0) lies at x, y (up) of the joint. */
  add(
    slot: string,
    name: string,
    drawn: Drawn,
    x: number,
    y: number,
    box = stage,
    folder = this.folder,
  ): void {
    const { detail, bundle, name: sheet } = this.sheet;
    const path = `figure/${folder}/${name}`;
    this.skin[slot] ??= {};
    this.skin[slot][name] = {
      picture: path,
      x: x + box.left + box.width / 2,
      y: y - box.top - box.height / 2,
      scaleX: 1 / detail,
      scaleY: 1 / detail,
    };
    if (this.pictures.some((picture) => picture.path === path)) return;
    this.pictures.push({
      bundle,
      path,
      width: box.width * detail,
      height: box.height * detail,
      svg: `<g transform="scale(${detail}) translate(${-box.left} ${-box.top})">${drawn}</g>`,
      group: `figure/${sheet}`,
    });
  }

  /** Adds a part drawn where the figure at rest has it. */
  addWorn(slot: string, name: string, joint: Joint, drawn: Drawn | undefined): void {
    const [x, y] = joints[joint];
    if (drawn) this.add(slot, name, drawn, -x, -y);
  }
}

export interface Extras {
  /** Adds the skins "monster", before supper, and "main", after it. */
  hungry?: boolean;
  /** More pictures for slots, drawn around their joint. */
  tools?: Partial<Record<'fire' | 'food' | 'work' | 'thing' | 'thingL' | 'steam', Record<string, Drawn>>>;
  /** Cooks come in two layers: the counter stands between. */
  layer?: 'behind' | 'front';
  /** Children and small beasts are smaller than one. */
  size?: number;
}

const inFront = new Set(['fire', 'food', 'work', 'thing', 'armR', 'armL', 'thingL', 'steam']);

/** Builds a person: the look tells the pictures, the animations come from the motion library. */
export function person(
  path: string,
  look: Look,
  sheet: Sheet,
  animations: Record<string, AnimationData>,
  { hungry = false, tools = {}, layer, size = 1 }: Extras = {},
): Figure {
  const parts = new Parts(sheet, path.slice(path.lastIndexOf('/') + 1));
  const { clothes } = look;

  parts.add('shadow', 'shadow', groundShadow(0, 0, 25, 6), 0, 0, small, sheet.name);
  parts.addWorn('back', 'back', 'back', look.back);
  parts.addWorn('behind', 'behind', 'behind', look.behind);
  parts.add('legL', 'foot', clothes.foot, 0, 0);
  parts.add('legR', 'foot', clothes.foot, 0, 0);
  parts.addWorn('body', 'body', 'body', clothes.body);
  parts.addWorn('hat', 'hat', 'hat', look.hat);
  addSkin(parts, look);
  if (look.thing) parts.add('thing', 'thing', look.thing, 0, 0);
  addShared(parts, look, sheet);
  const skins: SkeletonData['skins'] = { default: parts.skin };
  if (hungry) {
    skins.main = {};
    skins.monster = hungrySkin(look, parts, sheet);
  }

  for (const [slot, drawings] of Object.entries(tools))
    for (const [name, drawn] of Object.entries(drawings))
      parts.add(slot, name, drawn, 0, 0, wide, `${sheet.name}/tools`);

  const worn = slots
    .filter(([name]) => !layer || inFront.has(name) === (layer === 'front'))
    .map(([name, bone, attachment]) => ({
      name,
      bone,
      attachment: name === 'armR' ? 'sleeveR' : attachment,
    }));
  return trimmed({
    path,
    data: { bones: sized(size), slots: worn, skins, animations },
    pictures: parts.pictures,
  });
}

const sized = (size: number): SkeletonData['bones'] =>
  size === 1 ? bones : bones.map((bone) => (bone.parent ? bone : { ...bone, scaleX: size, scaleY: size }));

/** Leaves out what no animation ever shows. */
function trimmed({ path, data, pictures }: Figure): Figure {
  const shown = new Map(data.slots.map(({ name, attachment }) => [name, new Set([attachment])]));
  for (const { slots = {} } of Object.values(data.animations))
    for (const [slot, keys] of Object.entries(slots))
      for (const { name } of keys) if (name) shown.get(slot)?.add(name);

  const slots = data.slots.filter(({ name }) =>
    [...shown.get(name)!].some((attachment) => attachment && data.skins.default![name]?.[attachment]),
  );
  const kept = new Set(slots.map(({ name }) => name));
  const skins = mapValues(data.skins, (skin) =>
    Object.fromEntries(
      Object.entries(skin)
        .filter(([slot]) => kept.has(slot))
        .map(([slot, all]) => [
          slot,
          Object.fromEntries(Object.entries(all).filter(([name]) => shown.get(slot)!.has(name))),
        ]),
    ),
  );
  const used = new Set(
    Object.values(skins).flatMap((skin) =>
      Object.values(skin).flatMap((all) => Object.values(all).map(({ picture }) => picture)),
    ),
  );
  const animations = mapValues(data.animations, (animation) => ({
    ...animation,
    slots: Object.fromEntries(Object.entries(animation.slots ?? {}).filter(([slot]) => kept.has(slot))),
  }));
  return {
    path,
    data: { ...data, slots, skins, animations },
    pictures: pictures.filter((picture) => used.has(picture.path)),
  };
}

/** Head and arms: all that shows skin. */
function addSkin(parts: Parts, look: Look, suffix = ''): void {
  parts.addWorn('head', `head${suffix}`, 'head', head(look));
  const sleeve = circle(-21.5, -14, 4.6, look.skin, 2.4) + look.clothes.sleeve;
  parts.addWorn('armL', `sleeve${suffix}`, 'armL', sleeve);
  parts.addWorn('armR', `sleeveR${suffix}`, 'armR', place(sleeve, 0, 0, [-1, 1]));
}

/** The same person before supper: hunger has turned skin and eyes. Names match those of the usual skin. */
function hungrySkin(look: Look, { pictures, skin }: Parts, sheet: Sheet): SkeletonData['skins'][string] {
  const folder = skin.head!.head!.picture.split('/')[1]!;
  const parts = new Parts(sheet, folder);
  addSkin(parts, { ...look, skin: '#b9c7d9', cheeks: '#8f7fc4' }, 'Hungry');
  pictures.push(...parts.pictures);
  return {
    head: { head: parts.skin.head!.headHungry! },
    armL: { sleeve: parts.skin.armL!.sleeveHungry! },
    armR: { sleeveR: parts.skin.armR!.sleeveRHungry! },
    eyes: { open: skin.eyes!.wild!, blink: skin.eyes!.wild! },
    mouth: { smile: skin.mouth!.fangs! },
  };
}

/** What everybody on a sheet has in common: faces, signs, tableware. */
function addShared(parts: Parts, look: Look, { name }: Sheet): void {
  for (const [kind, draw] of Object.entries(eyes))
    parts.add('eyes', kind, draw(), 0, 0, small, `${name}/eyes`);
  parts.skin.eyes!.open = parts.skin.eyes![look.eyes ?? 'open']!;
  for (const [kind, draw] of Object.entries(mouths))
    parts.add('mouth', kind, draw(), 0, 0, small, `${name}/mouth`);
  for (const [kind, draw] of Object.entries(marks))
    parts.add('mark', kind, draw(), 0, 0, small, `${name}/mark`);
  parts.add('thing', 'chopsticks', chopsticks, 0, 0, small, `${name}/hand`);
  parts.add('thingL', 'bowl', bowl, 0, 0, small, `${name}/hand`);
  parts.add('thingL', 'book', book, 0, 0, small, `${name}/hand`);
  parts.add('thingL', 'present', present, 0, 0, small, `${name}/hand`);
}

const chopsticks = `<path d="M-2 5 L-21 -14 M2 3 L-18 -17" fill="none" ${stroke(3.6)}/><path d="M-2 5 L-21 -14 M2 3 L-18 -17" fill="none" ${stroke(1.8, '#d9a05f')}/>`;
const bowl =
  shape('M-12 -5 h24 q-1.4 11 -8 12 h-8 q-6.6 -1 -8 -12z', '#f9f4e7', 2.4) +
  ellipse(0, -5, 12, 4, '#fff8ea', 2.2) +
  `<path d="M-9.5 0 q9.5 4 19 0" fill="none" stroke="#6a86c4" stroke-width="2.2"/>`;

const present =
  shape('M-11 -10 h22 v18 h-22z', '#e0604a', 2.4) +
  shape('M-2.5 -10 h5 v18 h-5z', '#ffd877', 0) +
  shape('M0 -10 Q-12 -20 -8 -10z M0 -10 Q12 -20 8 -10z', '#ffd877', 2.2);
const book =
  shape('M1 4 Q-7 0 -15 3 L-14 -14 Q-7 -17 1 -12 Q9 -17 16 -14 L17 3 Q9 0 1 4z', '#fff4dd', 2.4) +
  `<path d="M1 -12 V4 M-10 -10 l6 1 M-10 -5 l6 1 M6 -9 l6 -1 M6 -4 l6 -1" fill="none" ${stroke(1.6)}/>`;

function head({ skin, hair, cheeks = '#ff9a86', face = '', ears }: Look): Drawn {
  const sides =
    ears === false ? '' : ellipse(-27, -60, 4.6, 6, skin, 2.6) + ellipse(27, -60, 5.6, 6.4, skin, 2.6);
  const skull = shape(
    'M0 -93 Q28.5 -93 28.5 -65 Q29.5 -38.5 0 -38.5 Q-29.5 -38.5 -28.5 -65 Q-28.5 -93 0 -93z',
    skin,
  );
  const blush = [-22, 14.5]
    .map((x) => `<ellipse cx="${x}" cy="-51.5" rx="5.2" ry="3.4" fill="${cheeks}" opacity=".75"/>`)
    .join('');
  return sides + skull + blush + face + hair;
}
