/*
 * Plays whole challenges in a headless game, through touches, taps and messages, and checks both
 * the screen and the account. One game serves all the tests, so a reset before each test closes
 * the screens and sets the account back to known values. The helpers open a challenge, find the
 * goods at the front and drag them by world position. Time passes through game.run and game.until,
 * and tests write gameTime directly to reach the end quickly.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { shown, textOf } from '../../../test/playGame';
import { account } from '../../account/smc';
import { untakenRewards } from '../../account/untakenRewards';
import { GameEvent } from '../../core/GameEvent';
import { GameTool } from '../../core/GameTool';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import type { Node, Point } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { seededChance, setRandomSource } from '../../engine/services/random';
import { GuideView } from '../../hud/guide/GuideView';
import { openStreet } from '../../restaurant/testing/openStreet';
import { CompondGameCtr } from './CompondGameCtr';
import { CompoundView } from './CompoundView';
import { GoodsItem } from './GoodsItem';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1]);
});
// Screens go first, because closing a result still pays its foods; the account values are set only
// after that.
beforeEach(async () => {
  services.gui.popup.clear(true);
  for (const screen of [UIID.CompoundView, UIID.MarketView, UIID.GuideView]) services.gui.remove(screen);
  await game.run(0.5);
  // The lesson's deal, which is known: two of a kind in the first basket, the third in the second.
  Object.assign(account().usr, { isMergeGuideFinish: false, guideStep: 0 });
  Object.assign(account().map.markets[0], { maxScore: 0, marketLevel: 0, discount: 100 });
  // With no tools in stock, a test has to hand out the ones it uses, and a tap on any other leads
  // to the offer to get more.
  Object.assign(account(), { power: 2, refershToolNum: 0, autoMergeToolNum: 0, timePauseToolNum: 0 });
  // Replaces the contents in place, so whoever holds this array sees the new list.
  account().allNeedFoodMetarialList.splice(0, Infinity, 2, 6);
});

const screen = () => shown('CompoundView')!.getComponent(CompoundView)!;
const board = (name = 'game1') => shown(name)!.getComponent(CompondGameCtr)!;
/**
 * Sorted by cell, because the order of the children depends on which good landed last.
 */
const front = () =>
  shown('goodsLayer')!
    .children.map((node) => node.getComponent(GoodsItem)!)
    .sort((a, b) => a.good.cell - b.good.cell);

async function open(): Promise<void> {
  services.gui.open(UIID.CompoundView, 1);
  await game.run(1.5);
  // The lesson was wanted only for its known deal. Its view would get in the way of the play, so
  // it is removed and its step set back.
  services.gui.remove(UIID.GuideView);
  account().guideStep = 0;
  await game.run(0.3);
}

/**
 * Takes world positions and uses finger 1. The way is split into two moves with frames between
 * them, as GoodsItem adds up the deltas of the moves it receives.
 */
async function drag(item: Node, to: Point): Promise<void> {
  const from = item.worldPosition;
  tree.touches.down(1, from.x, from.y);
  await game.run(0.1);
  tree.touches.move(1, (from.x + to.x) / 2, (from.y + to.y) / 2);
  await game.run(0.05);
  tree.touches.move(1, to.x, to.y);
  tree.touches.up(1, to.x, to.y);
  await game.run(0.1);
}

/** The third good of the first kind, and the free place beside the other two. */
async function clearFirst(): Promise<void> {
  const goods = front();
  const [first, second] = goods;
  const third = goods.find(({ good }) => good.cell === 3)!;
  const { x, y } = second.node.worldPosition;
  // The free place is as far beyond the second good as the second is from the first: with x at 100
  // and 160, the target is 160 + 60 = 220.
  await drag(third.node, { x: x + x - first.node.worldPosition.x, y });
}

it('clears three of a kind, rates the market by the longest chain, and pays once', async () => {
  await open();
  const stock = () => account().map.foods.reduce((sum, { num }) => sum + num, 0);
  const before = { stock: stock(), inspiration: account().inspiration };
  await game.run(2);
  // Two seconds have passed without a move, and the clock still stands at its full time.
  expect(screen().gameTime).toBe(120);
  await clearFirst();
  await game.run(1);
  expect(screen().gameTime).toBeLessThan(120);
  expect(textOf('btnCombo')).toBe('1');

  // A chain of four would lift the market by a level.
  for (let i = 0; i < 3; i++) {
    // Stands in for a further clear. Together with the real one before, three of these make a
    // chain of 1 + 3 = 4.
    services.message.dispatchEvent(GameEvent.CompondGetScore, { x: 0, y: 0 });
    await game.run(1);
  }
  // Lets the challenge end after a second instead of playing out the full time.
  screen().gameTime = 1;
  await game.until(() => shown('successNode'), 'the result');
  const { maxScore, marketLevel } = account().map.markets[0];
  expect([maxScore, marketLevel, account().inspiration - before.inspiration]).toEqual([4, 1, 1]);
  // Closed now, the game would bring the foods the next time.
  expect(untakenRewards()).toHaveLength(1);
  // The foods are drawn and shown by now, but the stock must not grow before the panel closes.
  expect(stock()).toBe(before.stock);
  services.message.dispatchEvent(GameEvent.CompondNextGame);
  await game.tap(shown('successNode')!.find('btnClose')!);
  await game.run(0.5);
  // Exactly one food arrives, nothing is left waiting for next time, and the whole view is gone.
  expect([stock() - before.stock, untakenRewards(), shown('CompoundView')]).toEqual([1, [], null]);
});

it('shows its result to who still taps the tools, and takes no tool after the end', async () => {
  await open();
  Object.assign(account(), { refershToolNum: 9, timePauseToolNum: 9 });
  await clearFirst();
  // World positions are noted while the tools can still be found, so that the same spots can be
  // pressed once the result covers them.
  const places = ['tool20', 'tool18'].map((name) => shown(name)!.worldPosition);
  screen().gameTime = 1;
  const press = async ({ x, y }: Point) => {
    tree.touches.down(1, x, y);
    await game.run(0.1);
    tree.touches.up(1, x, y);
  };
  // This finger goes down before the end and comes up after it, so its release must count neither
  // for the tool nor for closing the result.
  tree.touches.down(1, places[0].x, places[0].y);
  await game.until(() => shown('successNode'), 'the result');
  tree.touches.up(1, places[0].x, places[0].y);
  for (let i = 0; i < 3; i++) {
    await game.run(0.2);
    // Presses the second place, then the first, then the second again, all within the first second
    // of the result.
    await press(places[(i + 1) % 2]);
  }
  expect([account().refershToolNum, account().timePauseToolNum, !!shown('successNode')]).toEqual([
    9,
    9,
    true,
  ]);
  await game.run(1);
  // After a further second the same kind of press is taken as meant, and closes the result.
  await press(places[1]);
  expect(shown('successNode')).toBeNull();
});

it('lets a good return that finds no basket, and congratulates nobody on no chain at all', async () => {
  // A deal without three of a kind side by side, which would clear by themselves.
  setRandomSource(seededChance(3));
  await open();
  const [first] = front();
  const home = first.node.worldPosition;
  // A point away from the baskets, so the drop is refused and the good flies back.
  await drag(first.node, { x: 300, y: -600 });
  await game.run(1);
  expect(first.node.worldPosition).toEqual(home);
  expect(screen().isGaming).toBe(true);
  screen().gameTime = 1;
  await game.until(() => shown('successNode'), 'the result');
  // A score of 0 chooses the closing title instead of the congratulation.
  expect([textOf('textScoreNum'), textOf('title')]).toEqual(['0', '挑战结束']);
});

it('plays for the player until a clear, mixes the goods and stops the clock, each for a tool', async () => {
  await open();
  await game.tap(shown('btnMergeAuto')!);
  await game.run(0.5);
  // With none in stock, the tap opens the offer instead of starting to play.
  expect(services.gui.has(UIID.AddItemTipsView)).toBe(true);
  services.gui.popup.clear(true);
  services.gui.remove(UIID.AddItemTipsView);
  Object.assign(account(), { refershToolNum: 1, autoMergeToolNum: 1, timePauseToolNum: 1 });
  await game.run(0.5);
  await game.tap(shown('btnMergeAuto')!);
  await game.until(() => board().isCompund, 'a clear', 20);
  await game.tap(shown('tool20')!);
  const { gameTime } = screen();
  await game.tap(shown('tool18')!);
  // A clear has made room by the time the player would be asked what to do about full baskets.
  services.message.dispatchEvent(GameEvent.CompondShowEndNode);
  await game.run(3);
  // Three seconds after the tool was used, the clock has not moved at all.
  expect(screen().gameTime).toBe(gameTime);
  await game.tap(shown('btnPause')!);
  await game.run(2);
  expect(screen().gameTime).toBe(gameTime);
  await game.tap(shown('pauseNode')!.find('btn_close')!);
  await game.run(3);
  expect(screen().gameTime, 'a pause lets the clock go on').toBeLessThan(gameTime);
  expect([account().refershToolNum, account().autoMergeToolNum, account().timePauseToolNum]).toEqual([
    0, 0, 0,
  ]);
  expect(front().length).toBeGreaterThan(8);
});

// The restart comes while the tool is still at work. The new board must clear without a second
// tool being taken, and with its clock still at the full 120.
it('goes on playing for the player after a new start', async () => {
  await open();
  account().autoMergeToolNum = 1;
  await game.run(0.5);
  await game.tap(shown('btnMergeAuto')!);
  await game.run(0.45);
  await game.tap(shown('btnPause')!);
  await game.tap(shown('btnRestart')!);
  await game.until(() => board().isCompund, 'a clear on the new board', 20);
  expect([account().autoMergeToolNum, screen().gameTime]).toEqual([0, 120]);
});

it('teaches the first challenge by taps, from the market to the first good', async () => {
  services.gui.open(UIID.MarketView, 1);
  await game.run(1);
  await game.tap(shown('btnChallenge')!);
  // The reset gave 2 power, so entering the challenge costs 1.
  expect(account().power).toBe(1);
  await game.until(
    () => account().guideStep === 1001 && !shown('Loading2') && shown('talkNode'),
    'the lesson',
  );
  // Taps through the talk until the wanted step comes. The talk node can be away between two
  // steps, so a round without it just waits; eight rounds are the limit, and the check after the
  // loop reports a lesson that got stuck.
  const talk = async (next: number) => {
    for (let i = 0; i < 8 && account().guideStep !== next; i++) {
      const node = shown('talkNode');
      if (node) await game.tap(node);
      await game.run(0.4);
    }
    expect(account().guideStep).toBe(next);
  };
  await talk(1002);
  await game.tap(shown('btnCombo')!);
  await game.run(0.5);
  await game.tap(shown('btnMergeAuto')!);
  await game.until(() => account().guideStep === 1005, 'the move');
  await game.run(0.5);
  // Two of them, and the good that was moved there.
  const three = [0, 1, 3].map((cell) => front().find(({ good }) => good.cell === cell)!.node);
  // One tap is enough for all three to clear. Their nodes were collected beforehand, since front()
  // would no longer find them.
  await game.tap(three[0]);
  await game.run(1);
  // vanish destroys a node after 0.1 + 0.1 + 0.12 + 0.08 = 0.4 seconds, well within the second
  // that was waited.
  expect(three.map(({ isValid }) => isValid)).toEqual([false, false, false]);
  await talk(1007);
  await game.run(0.5);
  const { gameTime } = screen();
  await game.run(3);
  expect(screen().gameTime, 'time to read').toBe(gameTime);
  const { x, y } = shown('GuideView')!.getComponent(GuideView)!.aimPos;
  // Taps where the guide itself points, so the test follows the lesson wherever the target lies.
  await game.tapAt(x, y);
  await game.run(0.5);
  expect([shown('GuideView'), account().usr.isMergeGuideFinish]).toEqual([null, true]);
});

it('waits while the player gets a tool that has run out', async () => {
  await open();
  account().autoMergeToolNum = 1;
  await game.tap(shown('btnMergeAuto')!);
  await game.run(3);
  await game.tap(shown('tool20')!);
  expect(services.gui.has(UIID.AddItemTipsView)).toBe(true);
  const { gameTime } = screen();
  await game.run(5);
  // The clock stands for as long as the offer is open, and goes on once it is removed.
  expect(screen().gameTime).toBe(gameTime);
  services.gui.remove(UIID.AddItemTipsView);
  await game.run(3);
  expect(screen().gameTime).toBeLessThan(gameTime);
});

it('keeps picture and rules together through wild play with two fingers and all tools', async () => {
  account().usr.isMergeGuideFinish = true;
  Object.assign(account(), { refershToolNum: 9, autoMergeToolNum: 99 });
  services.gui.open(UIID.CompoundView, 3);
  await game.run(1.5);
  const held = new Set<number>();
  for (let turn = 0; turn < 400 && !shown('successNode'); turn++) {
    const finger = GameTool.randInt(1, 2);
    const [x, y] = [GameTool.randInt(-360, 360), GameTool.randInt(-400, 240)];
    // delete tells whether the finger was down: if so it is moved and lifted, otherwise it goes
    // down on a random good, or on a random point when there are none.
    if (held.delete(finger)) {
      tree.touches.move(finger, x, y);
      await game.run(0.03);
      tree.touches.up(finger, x, y);
    } else {
      const goods = front();
      const from = GameTool.randArray(goods)?.node.worldPosition ?? { x, y };
      tree.touches.down(finger, from.x, from.y);
      held.add(finger);
    }
    // Autoplay is pressed at turns 20, 70, 120 and so on, mixing at 60, 150, 240 and 330, so both
    // fall into drags that are under way.
    if (turn % 50 === 20) screen().OnBtnAutoMerge();
    if (turn % 90 === 60) screen().OnBtnRefershClick();
    await game.run(GameTool.randFloat(0, 0.3));
  }
  // Fingers still down would keep their goods in the air, and autoplay would keep moving others.
  // Both have to stop before the board can come to rest.
  for (const finger of held) tree.touches.up(finger, 0, 600);
  board('game3').SetAutoMerge(false);
  await game.run(2);
  const goods = front();
  const places = goods.map(({ node }) => `${Math.round(node.x)} ${Math.round(node.y)}`);
  // Two goods in one place would give the same text, and the set would be smaller than the list.
  expect(new Set(places).size).toBe(goods.length);
  expect(goods.every(({ isFront, node }) => isFront && node.scale === 1)).toBe(true);
  expect(shown('airLayer')!.children).toEqual([]);
  expect(goods.map(({ good }) => good)).toEqual(expect.arrayContaining(board('game3').frontGoods));
  // arrayContaining alone would let extra goods on the screen pass. With equal lengths as well,
  // picture and rules hold the same goods, in whatever order.
  expect(goods.length).toBe(board('game3').frontGoods.length);
});
