/*
 * Tests the adventure's rules through AdventureMgr, and draws and skin purchases through their own
 * functions, on the save of a newly started device. A test writes gear, chefs or counters straight
 * into the save, has the totals recounted where they matter, and compares the answers. Chance
 * comes from a seeded source, so the tests that roll hundreds of pieces repeat exactly.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { EquipInfo } from '../../account/save/AdventureInfo';
import { StateEnum } from '../../account/save/restaurant';
import { Device } from '../../account/testing/device';
import { FightAttEnum as Att } from '../../core/enums/FightAttEnum';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import { seededChance, setRandomSource } from '../../engine/services/random';
import type { AdventureField } from '../../restaurant/game/AdventureField';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { AdventureBoxConfigData } from '../../tables/AdventureBoxConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { byId, keyValue } from '../../tables/lists';
import { AdventureMgr } from './AdventureMgr';
import { drawPrice, payDraw } from './draws';
import { buyForCloth } from './skinRewards';

let device: Device;
let account: AccountModelComp;
/**
 * One instance serves all tests, so totals counted in an earlier test remain until setTotalAttNum
 * or another recount replaces them.
 */
const rules = AdventureMgr.Instance;
/**
 * A function rather than a value, because beforeEach replaces the account and a kept reference
 * would point to the previous save.
 */
const info = () => account.map.adventureInfo;
const chef = (id: number) => byId(account.map.chefs, id)!;

beforeEach(async () => {
  device = new Device();
  account = await device.start();
  services.gui.toastPowerNum = () => {};
  setRandomSource(seededChance(7));
  // GameMgr is shared by all tests as well, so a battle or a paused automatic opening set by one
  // of them must not reach the next.
  Object.assign(GameMgr.Instance, { adventure: null, adv_isAutoOpenBox: false, adv_autoBoxPause: false });
});

const gear = (rank: number, attack: number, hp: number, extras: [Att, number][] = [], seconds = 1) =>
  new EquipInfo(
    101,
    1,
    rank,
    attack,
    hp,
    extras.map(([kind, n]) => new keyValue(kind, n)),
    seconds,
  );

describe('strength', () => {
  test('gear, chefs, masters and treasures add up', () => {
    info().part1_equip = gear(5, 40, 300, [[Att.leech, 500]]);
    info().part2_equip = gear(5, 60, 450, [[Att.combo, 70]]);
    Object.assign(info(), { skins: [1, 9], curUseSkin: 1 });
    Object.assign(chef(1), { isUnlock: true, skins: [{ id: 102, startLevel: 2, chips: 0 }] });
    // This chef is locked, so the stars of the skin must not count.
    Object.assign(chef(2), { isUnlock: false, skins: [{ id: 202, startLevel: 2, chips: 0 }] });
    // Counted twice on purpose: sums that were not cleared first would come out doubled.
    for (let i = 0; i < 2; i++) rules.setTotalAttNum();

    // Attack is 40 + 60. The hit points are 300 + 450 = 750, raised by an hpAdd of 1600, which is
    // 16 percent; the floating-point product falls short of 870 and is rounded down.
    expect(rules.getTotalAttNumByType(Att.attack)).toBe(100);
    // Just below 870.
    expect(rules.getTotalAttNumByType(Att.hp)).toBe(869);
    // The share is the default: 500 of 10,000 is 0.05. With false the raw sum comes back.
    expect(rules.getTotalAttNumByType(Att.leech)).toBe(0.05);
    expect(rules.getTotalAttNumByType(Att.leech, false)).toBe(500);
    expect(rules.getChefAttByEnum(Att.attackAdd_part1)).toBe(100);
    expect(rules.getChefAttByEnum(Att.creatSpeedAdd_part3)).toBe(1000);
    // The first master in use adds 500 to what everybody has.
    expect(rules.getChefAttByEnum(Att.fenlieDamage)).toBe(10_500);
    // Rates are kept in hundredths of a percent, so a sum of 240 reads as 2.4.
    expect(rules.getChefAttByEnum(Att.fenlieRate, true)).toBe(2.4);
    expect(rules.getChefAttByEnum(Att.zhongjiRate)).toBe(0);
    expect(rules.getChefAttByEnum(Att.tuizouLength)).toBe(20);
  });

  // The roll lies between 1 and 9999 and must not exceed the value: 10,000 passes each time and 0
  // never does. Leech is not among the rolled kinds, so even 10,000 grants nothing.
  test('chance grants nothing at 0 and everything at 10000', () => {
    const always = (kind: Att) => Array.from({ length: 200 }, () => rules.isTrigger(kind));
    info().part1_equip = gear(2, 1, 1, [
      [Att.criticalHit, 10_000],
      [Att.leech, 10_000],
    ]);
    rules.setTotalAttNum();
    expect(always(Att.criticalHit)).not.toContain(false);
    for (const kind of [Att.combo, Att.leech]) expect(always(kind)).not.toContain(true);
  });

  test('new gear changes the power, the battle and what is told of it', () => {
    const battle = { waiteAttackPart: [] as number[], base_hp: 1, realHp: 1, tempPointEndShow: 0 };
    GameMgr.Instance.adventure = { AdventureModel: battle } as unknown as AdventureField;
    // Comes before the listener is added, so that `told` holds only what useNewEquip sends.
    rules.setTotalPower(false);
    const told: unknown[] = [];
    services.message.on(GameEvent.RefreshAdventurePower, (_, change) => void told.push(change));
    const extras: [Att, number][] = [
      [Att.criticalHit, 100],
      [Att.leech, 30],
    ];
    // The same piece is put on twice to show that the second time changes nothing. Its power is
    // (2.5 * 40 + 300) / 1.2 = 333.3, which the two extras lift to 366.
    for (let i = 0; i < 2; i++) rules.useNewEquip(gear(5, 40, 300, extras, 1.2), 1);
    // Each entry reads as the power before, the change and the power after.
    expect(told).toEqual([
      [0, 366, 366],
      [366, 0, 366],
    ]);
    // Part 1 waits for its attack only once despite two calls. The new maximum is 300, but the hit
    // points left stay at 1, so changing gear does not heal.
    expect(battle).toMatchObject({ waiteAttackPart: [1], base_hp: 300, realHp: 1 });
  });
});

test.each([
  ['总生命值', () => rules.getAttTitle(Att.hpAdd)],
  ['锅铲速度', () => rules.getAttTitle(Att.creatSpeedAdd_part1)],
  ['15.00%', () => rules.getAttNumDesc(new keyValue(Att.criticalHit, 1500))],
  ['1.5', () => rules.getAttNumDesc(new keyValue(Att.jiansuTime, 1.5))],
  ['减伤+15.00%', () => rules.getSkillAttByEnum(Att.damageReduction, 1500)],
  ['挂机时间+30分钟', () => rules.getSkillAttByEnum(Att.idleTimeAdd, 30)],
  ['', () => rules.getSecondAttDesc(Att.hp)],
  ['暴击时伤害提高', () => rules.getSecondAttDesc(Att.criticalHitDamage)],
  ['0.00%发出两次攻击，对不同敌人造成105.00%伤害', () => rules.getChefSkillDesc(1)],
  ['0.00%使敌人减速30.00%，持续1.5秒', () => rules.getChefSkillDesc(3)],
  ['0.00%使敌人后退20', () => rules.getChefSkillDesc(6)],
])('the player reads "%s"', (expected, text) => {
  // The skill texts read the counted totals, so these must be fresh. The 105.00% are the innate
  // 10,000 plus 500 from the master in use.
  rules.setTotalAttNum();
  expect(text()).toBe(expected);
});

describe('pieces', () => {
  const many = <T>(roll: () => T) => Array.from({ length: 400 }, roll);

  test('a new game finds spatulas of the four lowest ranks', () => {
    const found = many(() => rules.getNewEquipByBox());
    expect([...new Set(found.map(({ rank }) => rank))].sort()).toEqual([1, 2, 3, 4]);
    expect(new Set(found.map(({ id }) => id)).size).toBe(9);
    // Rank 1 is known to be among the pieces from the check above, so this loop cannot pass by
    // being empty.
    for (const piece of found.filter(({ rank }) => rank === 1)) {
      expect(piece.secondAttList).toEqual([]);
      // The attack is rounded down before the fixed factor multiplies it, which is why it lands on
      // multiples of 4.
      expect(piece.baseAtt1 % 4).toBe(0);
      expect(piece.baseAtt1).toBeGreaterThanOrEqual(8);
      expect(piece.baseAtt1).toBeLessThanOrEqual(28);
      expect(piece.baseAtt2).toBeGreaterThanOrEqual(105);
      expect(piece.baseAtt2).toBeLessThanOrEqual(194);
      // The speed strays by up to 0.15 from 1; the extra thousandth leaves room for floating-point
      // error.
      expect(Math.abs(piece.creatSpeed - 1)).toBeLessThan(0.151);
    }
  });

  // The odds are weights and need not add up to 1, hence the division by their sum. With 4000 pots
  // a share has a standard deviation of at most 0.008, so 0.03 is a wide margin.
  test('pots hold each rank as often as their level says', () => {
    info().boxLevel = 8;
    const { rankRandomArray } = AdventureBoxConfigData.getDataById(8)!;
    const whole = rankRandomArray.reduce((sum, odds) => sum + odds, 0);
    const ranks = Array.from({ length: 4000 }, () => rules.getNewEquipByBox().rank);
    for (const [i, odds] of rankRandomArray.entries()) {
      const share = ranks.filter((rank) => rank === i + 1).length / ranks.length;
      expect(Math.abs(share - odds / whole)).toBeLessThan(0.03);
    }
  });

  test('levels lie below the upper end of their range, ranks bring different extras', () => {
    info().level = 60;
    const found = many(() => rules.getRandomEquipByLevel(5));
    // The upper end of the range is left out, so a player at level 60 finds levels 59 and 60, but
    // never 61.
    expect(new Set(found.map(({ level }) => level))).toEqual(new Set([59, 60]));
    for (const { secondAttList } of found) expect(new Set(secondAttList.map(({ key }) => key)).size).toBe(2);
    expect(rules.getRandomEquipByLevel(3, 25).level).toBe(25);
    info().level = 1;
    // Found at level 4 at the earliest, but given all the same.
    expect(rules.getEquip(612, 2)).toMatchObject({ id: 612, rank: 2, level: 1 });
  });

  // Every case changes only the named settings and leaves the others as a new game has them.
  // Meeting a demand exactly is enough to be kept: the least rank itself, or the strength of the
  // worn piece. A 0 in attTypeArray names no kind, so [12, 0] wants kind 12, while [0, 0] accepts
  // any extra.
  test.each<[string, object, EquipInfo, boolean]>([
    ['a lower rank', { miniRank: 3 }, gear(2, 9, 9), true],
    ['the least rank', { miniRank: 3 }, gear(3, 1, 1), false],
    ['weaker than worn', { condi1: true }, gear(3, 1, 1), true],
    ['as strong as worn', { condi1: true }, gear(3, 8, 80), false],
    ['no extras', { attTypeEnable: true, attTypeArray: [12, 0] }, gear(3, 9, 9), true],
    ['a wanted extra', { attTypeEnable: true, attTypeArray: [12, 0] }, gear(3, 9, 9, [[12, 1]]), false],
    ['other extras', { attTypeEnable: true, attTypeArray: [12, 0] }, gear(3, 9, 9, [[13, 1]]), true],
    ['any extra', { attTypeEnable: true, attTypeArray: [0, 0] }, gear(3, 9, 9, [[13, 1]]), false],
  ])('automatic opening judges %s', (_, setting, piece, isSold) => {
    // By equipPower this piece is worth 2.5 * 8 + 80 = 100, against 3 for one with 1 attack and 1
    // hit point.
    info().part1_equip = gear(3, 8, 80);
    Object.assign(info().autoOpenBoxSetting, setting);
    expect(rules.checkEquipIsSeal(piece)).toBe(isSold);
  });

  test('a sale pays once, whether or not somebody watches it fly', () => {
    // The device hears everything.
    services.message.targetOff(device);
    // With nobody listening, the sale itself adds the silver to the account.
    const { silver } = account;
    rules.sealEquip(gear(10, 1, 1));
    expect([account.silver - silver, info().boxExp]).toEqual([9, 19]);
    const flying: number[] = [];
    services.message.on(GameEvent.AdventureFlyCoin, (_, [reward]) => void flying.push(reward.rewardNum));
    rules.sealEquip(gear(1, 1, 1));
    expect(flying).toEqual([5, 10]);
    // Once somebody listens, the rewards travel with the event and the account is left alone, so
    // the silver still shows only the 9 of the first sale. Paying in both places would count a
    // sale twice.
    expect(account.silver - silver).toBe(9);
  });
});

test('idle time has a limit that can be raised, and fills a chest', () => {
  expect(rules.getIdleSilverLimit()).toBe(7200);
  info().idleAddNum = 1;
  // The first extension adds half an hour to the two hours at the start: 2.5 * 3600 = 9000.
  expect(rules.getIdleSilverLimit()).toBe(9000);
  // The stages begin at 30 and 60, and a step counts as reached when it is met exactly: 29.9 is
  // stage 0, 30 is stage 1. Beyond the last step the stage stays at 2.
  expect([29.9, 30, 59.9, 60, 100].map((percent) => rules.getIdleRewardIntarval(percent))).toEqual([
    0, 1, 1, 2, 2,
  ]);
});

test('the first chef is promised, the others come from open stalls', () => {
  // Chefs are drawn only if their getLimit is met, so a stall has to be open before others than
  // the promised one can come.
  account.map.facilites[0].state = StateEnum.Unlock;
  const drawn = [...rules.drawChefSkinMutipul(), ...Array.from({ length: 200 }, () => rules.drawChefSkin())];
  expect(drawn[0].id).toBe(101);
  expect(new Set(drawn.map(({ id }) => id))).toEqual(new Set([1, 101, 102, 103]));
});

test('one draw a day costs nothing, all others a hammer each', () => {
  account.hammerNum = 7;
  // The order matters: the free draw sets freeDrawCd, so the second single draw costs a hammer.
  // From 7 hammers that leaves 7, then 6, then 1.
  const paid = [1, 1, 5].map((draws) => {
    const price = drawPrice(info(), draws);
    payDraw(account, price);
    return [price, account.hammerNum];
  });
  expect(paid).toEqual([
    [0, 7],
    [1, 6],
    [5, 1],
  ]);
  expect(info().freeDrawCd).toBeGreaterThan(0);
  expect(info().freeDrawCd).toBeLessThanOrEqual(86_400);
});

test('cloth buys a skin at its price, or nothing', () => {
  const skin = ChefConfigData.getAllData().find(({ price }) => price > 0)!;
  // One cloth short of two skins: the first purchase leaves price - 1, and the second must give
  // null and take nothing.
  info().cloth = 2 * skin.price - 1;
  const bought = [1, 2].map(() => buyForCloth(account.map, skin)?.rewardId ?? null);
  expect([bought, info().cloth]).toEqual([[skin.id, null], skin.price - 1]);
});

// Every hammer uses up the price of its row and moves one row on. From row 1, 17 pots pay 15 for
// two hammers, keep 2 and reach row 3. Row 16 is the last and repeats: 230 pots pay 100 twice and
// keep 30.
test.each([
  [4, 1, 0, 4, 1],
  [17, 1, 2, 2, 3],
  [230, 16, 2, 30, 16],
])('%i opened pots at row %i are worth %i hammers', (openBoxTimes, drawId, hammers, left, row) => {
  Object.assign(info(), { openBoxTimes, drawId });
  // Asking without true only counts, so pots and row must be as before; the call with true then
  // stores what is left.
  expect(rules.getTempHammer()).toBe(hammers);
  expect(info()).toMatchObject({ openBoxTimes, drawId });
  expect(rules.getTempHammer(true)).toBe(hammers);
  expect(info()).toMatchObject({ openBoxTimes: left, drawId: row });
});

test('the red dot shows while something of the adventure waits', () => {
  expect(rules.getBaseRootRedDot()).toBe(false);
  info().idleTime = 7200;
  expect(rules.getBaseRootRedDot()).toBe(true);
  // Emptied again, so that the next answer can come only from the automatic opening that is
  // paused.
  info().idleTime = 0;
  Object.assign(GameMgr.Instance, { adv_isAutoOpenBox: true, adv_autoBoxPause: true });
  expect(rules.getBaseRootRedDot()).toBe(true);
});
