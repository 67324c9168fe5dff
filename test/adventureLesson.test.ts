/*
 * Plays the adventure lesson from several starting points and breaks it off at awkward moments.
 * playAdventure plays until the given condition holds, and guideStep tells how far the lesson has
 * come, so most tests first play to a certain step and then do something unexpected. Each test
 * starts its own game. They check that the lesson can be taken up again, that leaving it clears
 * the screen, and that the street and the adventure stay usable afterwards.
 */
import { expect, it } from 'vitest';
import { StateEnum } from '../src/account/save/restaurant';
import { playAdventure, playUntil, type Run, start } from './newPlayer';

/** A game that has come to this level without the lesson. */
const untaught = (shopLevel: number): Promise<Run> =>
  start(undefined, ({ user, facilites }) => {
    // Changes the save before the game starts with it, so the lesson meets this shop level from
    // the outset.
    Object.assign(user, { guideStep: 12, shopLevel });
    facilites[0].state = StateEnum.Unlock;
  });

it('leads through the first fights, also who leaves the page at any step', async () => {
  const first = await untaught(3);
  const left = new Map<number, Map<string, string>>();
  // The condition doubles as an observer: the first time it sees a step, it stores what a player
  // leaving there would find on return.
  await playAdventure(first, () => {
    const step = first.account.guideStep;
    if (!left.has(step)) {
      first.services.message.dispatchEvent('app-left');
      // A copy is needed, since the game goes on writing to the same items. The event goes first,
      // so that anything saved on leaving is included.
      left.set(step, new Map(first.game.items));
    }
    return step === 520;
  });
  const { adventureInfo } = first.account.map;
  expect(adventureInfo.part1_equip?.rank, 'what the first victory brought').toBe(4);
  expect(adventureInfo.part2_equip?.rank, 'what the pot held').toBe(1);
  expect(adventureInfo.pointId).toBeGreaterThan(1);

  for (const step of [503, 509, 510, 512, 513, 514, 515, 516, 517, 518]) {
    // Each of these steps must have been met in the first run. Without stored items, start would
    // be given undefined, as for a new game.
    const run = await start(left.get(step));
    const { usr, map } = run.account;
    // A player who comes back in the middle of the lesson is spared its fight.
    await playAdventure(
      run,
      () => usr.guideStep === 520 || (map.adventureInfo.pointId > 1 && usr.guideStep < 513),
    );
    // Both ways out of the condition must have brought the first piece: the end of the lesson at
    // 520, and a return before step 513 with the first point already won.
    expect(map.adventureInfo.part1_equip, `left at ${step}`).not.toBeNull();
  }
}, 200_000);

it('sends the ghosts into sight at once, and lets nobody wait for the first word', async () => {
  const run = await untaught(2);
  const { game, shown, account } = run;
  const { startAdventureLesson } = await import('../src/account/lessons');
  startAdventureLesson(account);
  await game.run(0.5);
  const { ghost1, ghost2 } = run.street;
  // Checked after only half a unit of time, so the ghosts have to start near the edge and not far
  // down the street.
  for (const { node } of [ghost1, ghost2]) expect(node.worldPosition.x).toBeLessThan(380);
  await game.run(2);
  expect(shown('talkNode')).not.toBeNull();
});

it('lets the first monsters come once the player has read what to do, and can see them', async () => {
  const run = await untaught(3);
  const { game, shown, account } = run;
  await playAdventure(run, () => account.guideStep === 512 && !!shown('ring'));
  const monsters = () => shown('monsterRoot')!.children.length;
  // Long enough for monsters to turn up if they did not wait for the tap on the ring.
  await game.run(10);
  expect(monsters()).toBe(0);
  await game.tap(shown('ring')!);
  await game.until(monsters, 'the first monster');
  expect(shown('GuideView')).toBeNull();
  await game.run(5);
  // The lesson must not move on by itself so soon: the first monsters have to survive this time.
  expect(account.guideStep, 'they last a while').toBe(512);
});

it('clears the field for who leaves it twice, the second time at the explanation', async () => {
  const run = await untaught(3);
  const { game, shown, account } = run;
  await playAdventure(run, () => account.guideStep === 511 && !!shown('ring'));
  // Taps well away from the ring, often enough to make the lesson give up, and makes sure that its
  // screen is gone.
  const leave = async () => {
    for (let tap = 0; tap < 10; tap++) await game.tapAt(-300, -560);
    await game.run(2);
    expect(shown('GuideView')).toBeNull();
  };
  await leave();
  // Brings the guide back after the first leave, this time to the explanation, where leaving has
  // to clear guideNode as well.
  await game.tap(shown('equip1')!);
  expect(shown('guideNode')).not.toBeNull();
  await game.until(() => shown('ring'), 'the hand at the explanation');
  await leave();
  expect(shown('guideNode')).toBeNull();
});

it('lets a player fight and go home who broke it off for another lesson', async () => {
  const run = await start();
  const { game, account, shown } = run;
  await playUntil(run, () => account.guideStep === 12);
  const { mapMgr } = (await import('../src/restaurant/game/GameMgr')).GameMgr.Instance;
  // Kept for comparison, because the lesson moves the street and breaking it off has to bring it
  // back to the same height.
  const before = mapMgr.node.y;
  account.usr.shopLevel = 2;
  account.shopLevel++;
  await playAdventure(run, () => account.guideStep === 509 && !!shown('ring'));
  for (let tap = 0; tap < 10; tap++) await game.tapAt(-300, -560);
  // Puts the account at a step of another lesson while this one is broken off.
  account.guideStep = 1008;
  await game.run(0.2);
  expect(mapMgr.node.y, 'the street lies where it lay').toBe(before);

  const { shop, isGuiding } = (await import('../src/restaurant/game/GameMgr')).GameMgr.Instance;
  expect(isGuiding, 'the task bar answers again').toBe(false);
  const guests = shop.guestCurrent;
  // A growing count of guests shows that business goes on after the lesson.
  await game.until(() => shop.guestCurrent > guests, 'the next guest');

  await game.tap(shown('tab2')!);
  // Waits for the curtain to be gone too, as it could still cover the screen.
  await game.until(() => shown('AdventureView') && !shown('Loading2'), 'the adventure');
  await game.until(() => shown('monsterRoot')?.children.length, 'monsters');
  await game.tap(shown('btnBack')!);
  await game.until(() => !shown('AdventureView'), 'the street');
});

it('leads who has found out about the pot by himself to no weaker piece', async () => {
  const run = await start(undefined, ({ user, adventureInfo }) => {
    Object.assign(user, { guideStep: 515, shopLevel: 3, isAdventGuideFinish: true });
    const piece = { level: 1, rank: 4, baseAtt1: 900, baseAtt2: 900, secondAttList: [], creatSpeed: 2 };
    // Two pieces that differ only in baseAtt1, 900 for the one worn and 999 for the one waiting.
    // Ending with 999 proves that the lesson led to the better of the two.
    const [worn, better] = [{ ...piece }, { ...piece, baseAtt1: 999 }].map((one) => ({
      ...one,
      id: 206,
      sellPrice: 0,
    }));
    Object.assign(adventureInfo, { part2_equip: worn, tempEquips: [better], boxNum: 3 });
  });
  const { adventureInfo } = run.account.map;
  await playAdventure(run, () => run.account.guideStep === 520);
  expect(adventureInfo.part2_equip?.baseAtt1).toBe(999);
});

it('opens the way home to a player who left it before the first fight', async () => {
  const run = await untaught(3);
  const { game, shown, account } = run;
  await playAdventure(run, () => account.guideStep === 510 && !!shown('ring'));
  for (let tap = 0; tap < 10; tap++) await game.tapAt(-300, -560);
  await game.run(2);
  await game.tap(shown('btnBack')!);
  await game.until(() => !shown('AdventureView'), 'the street');
});

it('plays on the larger street too', async () => {
  const run = await untaught(5);
  await playAdventure(run, () => run.account.guideStep === 510);
  // At step 510 the first piece is still of rank 1; the first victory brings the one of rank 4.
  expect(run.account.map.adventureInfo.part1_equip?.rank).toBe(1);
});
