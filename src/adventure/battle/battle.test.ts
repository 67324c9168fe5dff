/*
 * Plays fights on a field without a screen and checks what comes of them: points won and lost,
 * damage, stuns and pushes, sounds, the choice of targets, drops and pools. One game and one field
 * serve all tests. A test dresses the hero with `begin`, which also ends the point before, and
 * often opens an empty point to place its own monsters. Tests that change the point, the skin or
 * the shop flag set them back, because later ones start from there.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { account } from '../../account/smc';
import { CommonRewardData } from '../../core/CommonRewardData';
import { DropType } from '../../core/enums/DropType';
import { FightAttEnum as Att } from '../../core/enums/FightAttEnum';
import { ObjectPoolMgr } from '../../core/ObjectPoolMgr';
import { services } from '../../core/services';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { seededChance, setRandomSource } from '../../engine/services/random';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { keyValue } from '../../tables/lists';
import type { Monster } from '../monsters/Monster';
import { AdventureMgr } from '../rules/AdventureMgr';
import { gear, openField, place } from '../testing/openField';
import type { Adventure } from './Adventure';
import { getNearest, SearchEnemyType } from './getNearest';

let game: Headless;
let field: Adventure;
const info = () => account().map.adventureInfo;
const hero = AdventureMgr.Instance;

beforeAll(async () => {
  ({ game, field } = await openField([gear(1, 40, 400)], ({ adventureInfo }) => {
    adventureInfo.idleReward = [new CommonRewardData(DropType.silver, 0, 5)];
  }));
});
// Each test starts from the same sequence of chances, so its rolls do not depend on how many the
// tests before it drew.
beforeEach(() => setRandomSource(seededChance(5)));

/** The hero wears this, and the field is as after a point. */
function begin(...worn: ReturnType<typeof gear>[]): void {
  // All six slots are emptied first, or gear from an earlier test would go on striking and
  // counting.
  Object.assign(info(), { part1_equip: null, part2_equip: null, part3_equip: null, part4_equip: null });
  Object.assign(info(), { part5_equip: null, part6_equip: null });
  // The hundreds of an id give the part: an id from 300 to 399 goes into `part3_equip`.
  for (const piece of worn) Object.assign(info(), { [`part${Math.floor(piece.id / 100)}_equip`]: piece });
  hero.setTotalAttNum();
  field.PointPassFail();
}

/** A point to which only those come whom the test places. */
function emptyPoint(): void {
  field.model.monsterGroupCfgs = [];
  field.startPoint();
  // The point now asks for 99 kills, so a monster that falls in a test does not win it by
  // accident.
  field.model.curPointMaxMonsterNum = 99;
}

describe('a point', () => {
  test('is won unseen, and the next one follows once the player knows', async () => {
    begin(gear(1, 60, 4000));
    field.startPoint();
    expect(field.model.idle_monsterArrayAll).toEqual([]);
    await game.run(60);
    // `tempPointEndShow` is 1 after a win and -1 after a loss. It stays so until the player has
    // seen the result, which the tests play by setting it to 0.
    expect(field.model).toMatchObject({ killMonsterNum: 5, tempPointEndShow: 1, isIdleModel: false });

    field.model.tempPointEndShow = 0;
    field.PointPassSuccess();
    expect(info().pointId).toBe(2);
    expect(field.model.idle_monsterArray).toHaveLength(5);
    // The save is shared, and the next test expects to find the hero at point 1 still.
    info().pointId = 1;
  });

  test('is lost by a weak hero, who fights on afterwards', async () => {
    begin(gear(1, 1, 1));
    field.startPoint();
    await game.until(() => field.model.tempPointEndShow, 'the end', 120);
    expect(field.model.tempPointEndShow).toBe(-1);
    const seen = field.model.monstersArray.length;
    await game.run(30);
    expect(field.model.monstersArray, 'nobody comes or goes any more').toHaveLength(seen);

    field.model.tempPointEndShow = 0;
    begin(gear(1, 60, 400));
    const [first] = field.model.idle_monsterArray;
    await game.until(() => first.MonsterModel.realHp <= 0, 'a blow that fells an idle monster', 60);
    expect(info().pointId).toBe(1);
  });

  test('stays won, whatever is still in the air', async () => {
    begin(gear(1, 1, 10));
    emptyPoint();
    field.checkSuccessPoint(99);
    expect(info().isPointWon, 'also if the game is closed now').toBe(true);
    // A blow of a million against a hero with 10 hit points would surely fell him, but the point
    // is already decided and must stay won.
    field.beAttack(1e6, 0, 1e6);
    await game.run(2);
    expect(field.model.tempPointEndShow).toBe(1);
    field.model.tempPointEndShow = 0;
  });
});

describe('the hero is hit', () => {
  test.each([
    ['plainly', [], 0, 100],
    ['with less force', [[Att.damageReduction, 2500]], 0, 75],
    ['critically', [], 1, 150],
    ['critically in vain', [[Att.reduceCritical, 10_000]], 1, 100],
    ['but parries', [[Att.parry, 10_000]], 1, 0],
  ] as [string, [number, number][], 0 | 1, number][])('%s', (_, extras, isCritical, loss) => {
    begin(gear(1, 1, 5000, extras));
    emptyPoint();
    const before = field.model.realHp;
    // The last argument is the blow without its critical share. A critical blow of 150 that is
    // fully reduced thus costs 100, while a plain one against a reduction of 2500 in 10,000 costs
    // 75.
    field.beAttack(isCritical ? 150 : 100, isCritical, 100);
    expect(before - field.model.realHp).toBe(loss);
  });
});

describe('a blow', () => {
  const certain = 10_000;
  const loss = ({ MonsterModel: { base_hp, realHp } }: Monster) => base_hp - realHp;
  const weaken = (monster: Monster, kind: Att, value: number) =>
    monster.MonsterModel.secondAttList.push(new keyValue(kind, value));

  test('may be critical, is reduced by armour, and heals the hero', () => {
    begin(gear(1, 0, 100, [[Att.leech, 300]]));
    emptyPoint();
    const monster = place(field, 0, 200);
    // Calling `hits` directly leaves out the swing and the flight. No time passes between the two
    // blows, so the second heal finds the first number still low enough to be added to it.
    field.view.hits.calcuAttackType4(100, monster.MonsterView!.node, monster);
    field.view.hits.calcuAttackType4(100, monster.MonsterView!.node, monster);
    expect(loss(monster)).toBe(200);
    // Leech of 300 in 10,000 gives 3 for each blow of 100. Two blows lift him from 100 to 106,
    // above his full hit points.
    expect(field.model.realHp).toBe(106);
    const numbers = field.view.addHpRoot.children.map((node) => node.getComponent(Label)?.text);
    expect(numbers, 'two heals of one moment are one number').toEqual(['+6']);

    begin(gear(1, 0, 100, [[Att.criticalHit, certain]]));
    emptyPoint();
    const armoured = place(field, 0, 200);
    weaken(armoured, Att.damageReduction, 500);
    field.view.hits.calcuAttackType4(100, armoured.MonsterView!.node, armoured);
    // The critical blow makes 150 of 100, and armour of 500 in 10,000 takes off 5 percent: 142.5,
    // rounded down to 142.
    expect(loss(armoured)).toBe(142);
  });

  test('that kills at once only hurts a boss, eleven times as much', () => {
    begin(gear(5, 0, 100, [[Att.jisiRate, certain]]));
    emptyPoint();
    const [boss, other] = [place(field, 0, 200), place(field, 50, 200)];
    boss.MonsterModel.isBoss = true;
    for (const monster of [boss, other]) {
      field.view.hits.calcuAttackType5(37, monster.MonsterView!.node, monster);
    }
    // The boss takes 37 × 11 = 407: once the blow itself, and ten times more through
    // `bossDamageAdd`.
    expect(loss(boss)).toBe(407);
    expect(other.MonsterModel.realHp).toBe(0);
    expect(field.model).toMatchObject({ killMonsterNum: 1, monstersEnableArray: [boss] });
    field.view.hits.calcuAttackType5(37, other.MonsterView!.node, other);
    expect(field.model.killMonsterNum, 'who has fallen falls no second time').toBe(1);
  });

  test('that stuns or pushes a striker does not disarm it for good', async () => {
    begin(gear(4, 0, 1e6, [[Att.yunxuanRate, certain]]), gear(6, 0, 0, [[Att.tuizouRate, certain]]));
    emptyPoint();
    // The hero stands back: each blow is the test's.
    field.view.stopAttack();
    const monster = place(field, 0, 200);
    await game.until(() => monster.MonsterModel.hasAttack, 'its first strike');
    const { x, y } = monster.MonsterView!.node;

    field.view.hits.calcuAttackType4(1, { x, y }, monster);
    // Cleared by hand, so that the flag can turn true again only through a new strike.
    monster.MonsterModel.hasAttack = false;
    await game.run(0.9);
    expect(monster.MonsterModel.hasAttack).toBe(false);
    await game.until(() => monster.MonsterModel.hasAttack, 'a strike after the stun', 5);

    // The wave starts 10 points to the left of its target. The monster is pushed to the right and
    // has to walk back to its old place before it strikes again.
    field.view.hits.calcuAttackType6(1, { x: x - 10, y }, monster);
    await game.run(0.5);
    expect(monster.MonsterView!.node.x).toBeGreaterThan(x + 5);
    monster.MonsterModel.hasAttack = false;
    await game.until(() => monster.MonsterModel.hasAttack, 'a strike after the push', 5);
    expect(monster.MonsterView!.node.x).toBeCloseTo(x);
  });
});

test.each([
  [4, ['master4_4', 'master4_4']],
  [5, ['master5_3', 'master5_3']],
  [6, []],
])('a wave of hero %i sounds like no ordinary blow where it hits', async (skin, sounds) => {
  begin(gear(6, 0, 1e6));
  emptyPoint();
  // His own blows would add their sounds to those that are counted.
  field.view.stopAttack();
  // Both stand at the height at which the wave starts, so it reaches both, and two equal sounds
  // mean one for each monster hit.
  const [target] = [0, 100].map((x) => place(field, x, 200));
  const played = vi.spyOn(services.audio, 'playEffect');
  GameMgr.Instance.isInShopPart = false;
  info().curUseSkin = skin;
  field.view.hits.calcuAttackType6(1, { x: -100, y: 200 }, target);
  await game.run(0.5);
  expect(played.mock.calls.map(([name]) => name)).toEqual(sounds);
  info().curUseSkin = 1;
  GameMgr.Instance.isInShopPart = true;
  played.mockRestore();
});

test.each([100, 200, 300])(
  'each master hits with the gear of every part, at height %i',
  async (y) => {
    // Ten masters with six parts at 3.5 seconds each make 210 seconds of game time for one height,
    // hence the long time limit below.
    for (let skin = 1; skin <= 10; skin++) {
      info().curUseSkin = skin;
      field.view.changeMaster();
      for (let part = 1; part <= 6; part++) {
        begin(gear(part, 50, 1e7));
        emptyPoint();
        const monster = place(field, 100, y);
        await game.run(3.5);
        // Some blows kill at once.
        expect(
          monster.isValid ? monster.MonsterModel.realHp : 0,
          `master ${skin}, part ${part}`,
        ).toBeLessThan(1e6);
      }
    }
    info().curUseSkin = 1;
    field.view.changeMaster();
  },
  120_000,
);

test('whom the gear goes for', () => {
  // The hero stands at 0, so `x` is the distance. The monster at 651 is out of reach: it is
  // neither the farthest found nor, with its single hit point, the weakest.
  const monsters = [
    { x: 300, hp: 5, hasAttack: false },
    { x: 100, hp: 5, hasAttack: false },
    { x: 200, hp: 9, hasAttack: true },
    { x: 651, hp: 1, hasAttack: false },
  ].map(
    ({ x, hp, hasAttack }) =>
      ({ MonsterView: { node: { x, y: 0 } }, MonsterModel: { realHp: hp, hasAttack } }) as unknown as Monster,
  );
  const found = (count: number, rule: SearchEnemyType, strikersFirst = false) =>
    getNearest(monsters, { x: 0, y: 0 }, count, rule, strikersFirst).map((one) => monsters.indexOf(one));
  expect(found(1, SearchEnemyType.nearest)).toEqual([1]);
  expect(found(1, SearchEnemyType.farthest)).toEqual([0]);
  expect(found(1, SearchEnemyType.maxHp)).toEqual([2]);
  expect(found(2, SearchEnemyType.minHp), 'of two alike the later one').toEqual([1, 0]);
  expect(found(1, SearchEnemyType.nearest, true), 'who has struck comes first').toEqual([2]);
  // Only the monster at 200 has struck. When two are wanted, that preference is dropped and plain
  // distance decides: 100, then 200.
  expect(found(2, SearchEnemyType.nearest, true), 'unless there are too few of them').toEqual([1, 2]);
});

test('a drop is paid once, also when it lay there at the start', async () => {
  begin(gear(1, 0, 10));
  const items = field.view.dropRoot.children;
  expect(items.length).toBeGreaterThan(0);
  const before = account().silver;
  const [drop] = info().idleReward;
  expect(drop.rewardNum).toBe(5);
  await field.show();
  await game.tap(items[0]);
  expect(account().silver).toBe(before + 5);
  expect(info().idleReward).not.toContain(drop);
  field.hide();
});

test('a fight leaves nothing behind', async () => {
  const pools = ObjectPoolMgr.getInstance();
  const keys = ['monster', 'monsterDamageLabel', 'bullet', 'bullet1_2', 'ellipticFx', 'type6Fx'];
  // One won point, then a second one broken off after two seconds with monsters still coming, so
  // that nodes in use must find their way back too.
  const round = async () => {
    begin(...[1, 2, 3, 6].map((part) => gear(part, 30, 1e5)));
    field.startPoint();
    await game.run(60);
    expect(field.model.tempPointEndShow).toBe(1);
    field.model.tempPointEndShow = 0;
    field.PointPassFail();
    field.startPoint();
    field.model.monsterGroupCfgs = [];
    await game.run(2);
    begin(gear(1, 0, 10));
    // The loop runs over a copy, so it reaches every monster even if the list shrinks meanwhile.
    for (const monster of [...field.model.idle_monsterArrayAll]) monster.destroy();
    // Time for numbers and effects to end and go back to their pools before these are counted.
    await game.run(3);
    return keys.map((key) => pools.getPoolSize(key));
  };
  // The pools grow to what one whole round needs.
  await round();
  const second = await round();
  // Equal sizes show that the third round gave back as many nodes as it took.
  expect(await round()).toEqual(second);
});
