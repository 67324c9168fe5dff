import { smc } from '../../account/smc';
import { GameTool } from '../../core/GameTool';
import { giveBack, takeNode } from '../../core/pools';
import type { Point } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { flightSpeed, fly } from '../battle/flight';
import { getSkill6Pos, getSkill6Rang, getSkill6Speed } from '../battle/sweepPath';
import { AdventureMgr } from '../rules/AdventureMgr';
import type { Blow } from './Blow';
import { Effect } from './Effect';
import type { Move } from './Master';

/* The ways to strike. A hero's style says which of them he uses, and with what. */

const sound = (name: string) => AdventureMgr.Instance.playAdvEffect(name);
const skin = () => smc.account.AccountModel.map.adventureInfo.curUseSkin;

// Things that are thrown

interface Thrown {
  /** Looks where it flies. */
  turns?: boolean;
}

/** Flies to where a monster that walks on will be. */
function throwAt(blow: Blow, key: string, { turns }: Thrown, land: () => void): void {
  const { view, at, pace, target } = blow;
  const { x, y } = view.bulletInitPos;
  const seconds = GameTool.getDistance(at, { x, y }) / flightSpeed;
  const node = view.bulletRoot.addChild(takeNode(key));
  const by = { x: (at.x + x) / 2, y: 350 + at.y + 0.4 * (at.x - x) };
  const to = { x: at.x - seconds * target.MonsterModel.moveSpeed, y: at.y + 20 };
  fly(node, { from: { x, y }, by, to, seconds, turns }, () => {
    giveBack(key, node);
    if (view.advData.isTarget(target)) land();
  }).timeScale = pace;
}

export const shot = (key: string, thrown: Thrown = {}): Move => ({
  keys: [key],
  strike: (blow) => throwAt(blow, key, thrown, () => blow.hit()),
});

/** Bursts where the target stands by then. */
export const bomb = (key: string, burst: string, noise: string): Move => ({
  keys: [key, burst],
  strike: (blow) =>
    throwAt(blow, key, {}, () => {
      const { x, y } = blow.target.MonsterView!.node;
      const { topFxRoot: parent } = blow.view;
      blow.master.effect(burst).play({ parent, at: { x, y }, pace: blow.pace });
      blow.hitAround({ x, y });
      sound(noise);
    }),
});

const fallHeight = 280;

/** Falls straight down, again to where the monster will be. */
export const drop = (key: string): Move => ({
  keys: [key],
  strike(blow) {
    const { view, at, target } = blow;
    const seconds = fallHeight / flightSpeed;
    const x = at.x - seconds * target.MonsterModel.moveSpeed;
    const node = view.bulletRoot.addChild(takeNode(key));
    node.setPosition(x, at.y + 20 + fallHeight);
    tween(node)
      .to(seconds, { y: at.y + 20 }, { easing: 'quadIn' })
      .call(() => {
        giveBack(key, node);
        blow.hit();
      })
      .start();
  },
});

// Things that happen on the spot

interface Spot {
  /** From the target's feet. */
  x?: number;
  y?: number;
  /** Into how many equal hits the blow is divided; each "attack" of the figure is one. */
  share?: number;
}

interface Strike extends Spot {
  /** Hits when it is over, not at an "attack" of the figure. */
  hitsLast?: boolean;
  /** One effect for all: a further blow takes it along, with the hits that are still due. */
  isShared?: boolean;
}

/** Strikes one monster, wherever it has walked to meanwhile. */
export const strike = (key: string, { x = 0, y = 0, share = 1, hitsLast, isShared }: Strike): Move => ({
  keys: [key],
  strike(blow) {
    const { view, at, pace, target } = blow;
    const effect = isShared ? blow.master.effect(key) : new Effect(key);
    effect.play({
      parent: isShared ? view.topFxRoot : view.bulletRoot,
      at: { x: at.x + x, y: at.y + y },
      pace,
      hear(event) {
        if (event !== 'attack' || hitsLast) return;
        const body = target.MonsterView?.node;
        blow.hit(share, isShared && body ? { x: body.x, y: body.y } : at);
      },
      ended() {
        if (hitsLast) blow.hit();
      },
    });
  },
});

interface Area extends Spot {
  /** What lies on the ground meanwhile, and the event of the figure that brings it; at once without one. */
  ground?: string;
  groundAt?: string;
  noise: string;
  /** The event at which it sounds; at the beginning without one. */
  noiseAt?: string;
  /** What a further blow does to one that still plays. */
  again: 'restarts' | 'moves' | 'joins';
}

/** Hits everyone around the place where the target stood. */
export const area = (key: string, look: Area): Move => ({
  keys: look.ground ? [key, look.ground] : [key],
  strike(blow) {
    const { view, at: centre, master, pace } = blow;
    const { x = 0, y = 0, share = 1, ground, groundAt, noise, noiseAt, again } = look;
    const at = { x: centre.x + x, y: centre.y + y };
    const effectOf = (name: string) => (again === 'joins' ? new Effect(name) : master.effect(name));
    const upper = effectOf(key);
    const cover = () => {
      if (ground) effectOf(ground).play({ parent: view.bottomFxRoot, at, pace });
    };
    const hear = (event: string) => {
      if (event === noiseAt) sound(noise);
      if (event === groundAt) cover();
      if (event === 'attack') blow.hitAround(centre, share);
    };
    if (!noiseAt) sound(noise);
    if (again === 'moves' && upper.isPlaying) {
      upper.turnTo(at, hear);
      if (ground) master.effect(ground).node.setPosition(at.x, at.y);
      return;
    }
    if (!groundAt) cover();
    upper.play({ parent: view.topFxRoot, at, pace, hear });
  },
});

const meteorTime = 0.8;

/** Comes down from the sky and bursts where the target stood. */
export const meteor = (key: string, ground: string, noise: string): Move => ({
  keys: [key, ground],
  strike(blow) {
    const { view, at, pace } = blow;
    const place = { x: at.x, y: at.y - 50 };
    const rock = new Effect(key);
    rock.play(
      { parent: view.topFxRoot, at: { x: at.x - 400, y: at.y + 840 }, pace, isEndless: true },
      'start',
    );
    tween(rock.node)
      .to(meteorTime, place)
      .call(() => {
        rock.finish('end');
        new Effect(ground).play({ parent: view.bottomFxRoot, at: place, pace });
        sound(noise);
        blow.hitAround(at);
      })
      .start();
  },
});

// Waves along a lane

function roll(blow: Blow, key: string, start: Point, parent = blow.view.topFxRoot): void {
  const wave = new Effect(key);
  wave.play({ parent, at: start, pace: blow.pace, isEndless: true });
  const way = tween(wave.node)
    .to(1, { x: start.x + getSkill6Speed })
    .call(() => wave.end())
    .start();
  way.timeScale = blow.pace;
}

export const sweep = (key: string, noise: string): Move => ({
  keys: [key],
  strike(blow) {
    const start = getSkill6Pos(skin(), blow.at);
    roll(blow, key, start);
    sound(noise);
    blow.hitLane(start);
  },
});

/** Something beside the hero lets the wave go. */
export const boilOver = (cast: string, wave: string, noise: string): Move => ({
  keys: [cast, wave],
  strike(blow) {
    const { view, master, pace, at } = blow;
    const place = getSkill6Pos(skin(), at);
    // Above him it stands behind him.
    const parent = place.y < view.guestNode.y ? view.topFxRoot : view.bottomFxRoot;
    master.effect(cast).play({
      parent,
      at: place,
      pace,
      hear(event) {
        if (event !== 'attack') return;
        const start = { x: place.x + 250, y: place.y + 80 };
        roll(blow, wave, start);
        blow.hitLane(start);
      },
    });
    sound(noise);
  },
});

/** A blade comes down beside the hero; when it is gone three waves set off, the outer ones on either side of the lane. */
export const bladeWaves = (blade: string, wave: string, noises: readonly [string, string]): Move => ({
  keys: [blade, wave],
  strike(blow) {
    const { view, master, pace, at } = blow;
    const start = getSkill6Pos(skin(), at);
    const effect = master.effect(blade);
    const wide = getSkill6Rang(skin());
    const ended = () => {
      // Among the monsters, so that each is drawn over those behind it.
      const { x, y } = effect.node;
      for (const lane of [wide, 0, -wide]) roll(blow, wave, { x, y: y + lane }, view.monsterRoot);
      sound(noises[1]);
      blow.hitLane({ x, y });
    };
    sound(noises[0]);
    if (effect.isPlaying) effect.turnTo(start);
    else effect.play({ parent: view.topFxRoot, at: start, pace, ended });
  },
});
