/*
 * Plays the pop-ups in one headless game that all tests share: they open screens, let time pass
 * with `game.run`, tap on nodes or places, and read the account and the labels. Before each test
 * the pop-ups are cleared and copper and gold set to 0. The rest of the account, such as owned
 * treasures, the main task or the guide step, carries over, so the order of the tests matters and
 * a test that moves the guide puts it back.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { shown, startGame } from '../../test/playGame';
import { newGame } from '../account/save/newGame';
import { StateEnum } from '../account/save/restaurant';
import { account } from '../account/smc';
import { DropType } from '../core/enums/DropType';
import { GameEvent } from '../core/GameEvent';
import type { RewardItem } from '../core/RewardItem';
import { services } from '../core/services';
import { UIID } from '../core/UIID';
import type { Headless } from '../engine/headless/Headless';
import type { Node } from '../engine/scene/Node';
import { tree } from '../engine/scene/SceneTree';
import { Button } from '../engine/scene/ui/Button';
import { Label } from '../engine/scene/ui/Label';
import { setTextInput } from '../engine/services/textInput';
import { GameMgr } from '../restaurant/game/GameMgr';

let game: Headless;
/** Behind all lessons, so that none interferes. */
const afterLessons = 9999;

// Starts from a new save with the guide already past its lessons and the guests unlocked. Starting
// the game may take long, hence the limit of 30 seconds.
beforeAll(async () => {
  game = await startGame({}, () => {
    const map = newGame();
    map.user.guideStep = afterLessons;
    map.user.mainTaskId = 5;
    for (const guest of map.guests) guest.isUnlock = true;
    return map;
  });
}, 30_000);

// The purses are emptied after the second has passed, so that nothing paid while the old pop-ups
// go away is left in them.
beforeEach(async () => {
  services.gui.popup.clear(true);
  await game.run(1);
  Object.assign(account(), { copper: 0, gold: 0 });
});

/**
 * With `isDeal` false the tests mark a thing that is shown but not handed out, such as a treasure
 * owned already.
 */
const reward = (type: DropType, rewardId = 0, rewardNum = 1, isDeal = true): RewardItem => ({
  type,
  rewardId,
  rewardNum,
  isDeal,
});
const open: typeof services.gui.open = (...opening) => services.gui.open(...opening);
/**
 * Gives undefined when the node, the child or its label is not there, so a failed lookup shows up
 * in the comparison.
 */
const textOf = (node: Node | null, name: string) => node?.find(name)?.getComponent(Label)?.text;

/** A finger that comes down twice before the game has drawn anything. */
function tapTwice(x: number, y: number): void {
  for (let i = 0; i < 2; i++) {
    tree.touches.down(1, x, y);
    tree.touches.up(1, x, y);
  }
}
/**
 * The origin is in the middle of the screen, so this is 40 above its lower edge: with a height of
 * 1280 the tap lands at y = -600.
 */
const besideBoard = (): [number, number] => [0, -tree.root.height / 2 + 40];

test('what replaces an owned treasure stands in the same row, and the longest draw still has room', async () => {
  const one = reward(DropType.copper, 0, 1);
  const pair = [reward(DropType.treasure, 1101, 1, false), reward(DropType.treasureGold, 0, 5)];
  const rows = async (list: RewardItem[]) => {
    open(UIID.CommonRewardGetView, { reward: list });
    await game.run(0.5);
    const lengths = [1, 2, 3, 4, 5].map(
      (i) => shown(`rewardContent${i}`)?.children.filter(({ active }) => active).length ?? 0,
    );
    services.gui.popup.clear(true);
    await game.run(1);
    return lengths;
  };
  // Six things make two rows of three: after the first and a pair one place is left, and the next
  // pair is not torn apart to fill it.
  expect(await rows([one, ...pair, ...pair, one])).toEqual([3, 3, 0, 0, 0]);
  // Nineteen things, one and nine pairs: 3 in the first row and 4 in each of the other four fill
  // all five rows.
  expect(await rows([one, ...Array(9).fill(pair).flat()])).toEqual([3, 4, 4, 4, 4]);
});

test('rewards are granted when the pop-up is closed, and once, however fast the player taps', async () => {
  // Checks the order as well: the copper must be in the account by the time the callback runs.
  const callback = vi.fn(() => expect(account().copper).toBe(100));
  open(UIID.CommonRewardGetView, { reward: [reward(DropType.copper, 0, 100)], callback });
  await game.run(0.05);
  // Too early, 0.05 seconds after opening: these taps must neither close the pop-up nor be
  // remembered for later.
  tapTwice(...besideBoard());
  await game.run(0.6);
  expect([account().copper, callback.mock.calls.length]).toEqual([0, 0]);
  tapTwice(...besideBoard());
  await game.run(0.1);
  // Falls into the time in which the pop-up is closing; a second grant would make 200 copper and
  // two calls.
  tapTwice(...besideBoard());
  await game.run(2);
  expect([account().copper, callback.mock.calls.length]).toEqual([100, 1]);
  expect(services.gui.has(UIID.CommonRewardGetView)).toBe(false);
});

test('a double tap on a cross leaves one board and presses nothing behind it; who taps on leaves them all', async () => {
  // Opened in this order, so the last one lies on top and its cross is the one that gets the
  // double tap.
  const boards = [UIID.StallUpgradeView, UIID.FirstChargeView, UIID.DecorateView] as const;
  open(boards[0], [{ x: 0, y: 0 }, 1]);
  await game.run(0.5);
  open(boards[1]);
  await game.run(0.5);
  open(boards[2]);
  await game.run(0.5);
  const isOpen = () => boards.map((screen) => services.gui.has(screen));
  const cross = shown('DecorateView')!.find('btn_close')!;
  await game.doubleTap(cross);
  expect(isOpen()).toEqual([true, true, false]);
  const { x, y } = cross.worldPosition;
  // Taps go to the place where the cross was, not to a node, and so hit whatever lies there now.
  // Twelve are enough to close the two boards that are left.
  for (let taps = 0; taps < 12; taps++) await game.tapAt(x, y);
  expect(isOpen()).toEqual([false, false, false]);
});

test('a reward flies to its own purse, whose number waits for it', async () => {
  const purse = () => textOf(shown('GoldNode'), 'amount');
  await game.run(1);
  open(UIID.CommonRewardGetView, { reward: [reward(DropType.gold, 0, 70)] });
  await game.run(1);
  await game.tapAt(...besideBoard());
  await game.run(0.3);
  // The account has the gold at once, while the number in the purse stays at 0 until the flight is
  // over.
  expect([account().gold, purse()]).toEqual([70, '0']);
  await game.run(1);
  expect(purse()).toBe('70');
});

test('what flies away is what was won, not the owned treasure that it replaces', async () => {
  account().map.saveTreasure.find(({ id }) => id === 1101)!.isUnlock = true;
  // Different amounts, so that each flying cell can be told by its label.
  const [one, two, three, four] = [1, 2, 3, 4].map((count) => reward(DropType.gold, 0, count));
  const owned = reward(DropType.treasure, 1101, 1, false);
  open(UIID.CommonRewardGetView, { reward: [one, two, three, owned, four] });
  await game.run(1);
  const screen = shown('CommonRewardGetView')!;
  await game.tapAt(...besideBoard());
  const flying = screen.children.filter(({ name }) => name === 'cell');
  // Five things were shown but four fly: the owned treasure has no cell, and the 4 that came after
  // it does.
  expect(flying.map((cell) => cell.getComponentInChildren(Label)?.text)).toEqual(['1', '2', '3', '4']);
});

test('two rewards at a time come one after the other', async () => {
  // '1-0-100' pays 100 copper, and the next line adds 20 more. Exactly 100 after the first tap
  // shows that the second reward was still waiting.
  account().GetCommonReward('1-0-100');
  account().GetCommonReward('1-0-20');
  await game.run(1);
  await game.tapAt(...besideBoard());
  expect(account().copper).toBe(100);
  await game.run(1);
  await game.tapAt(...besideBoard());
  expect(account().copper).toBe(120);
});

test('a lesson waits until the player has taken what is shown', async () => {
  const { map, usr } = account();
  // The lesson needs this state and the finished guide below; without them the event would not
  // start it even with nothing on the screen.
  map.facilites[1].state = StateEnum.Unlock;
  usr.isCutGuideFinish = true;
  const stopBelt = () => services.message.dispatchEvent(GameEvent.PauseLine, true);
  account().GetCommonReward('1-0-100');
  await game.run(1);
  // Sent while the reward is still shown, so the lesson must not begin, and closing the reward
  // does not start it afterwards either.
  stopBelt();
  await game.tapAt(...besideBoard());
  expect([account().copper, account().guideStep]).toEqual([100, afterLessons]);
  // The same event again, now with nothing in the way, starts the lesson at step 801.
  stopBelt();
  expect(account().guideStep).toBe(801);
  // Puts the guide back behind the lessons and takes its screen away, for the tests that follow.
  account().guideStep = afterLessons;
  await game.run(1);
  services.gui.remove(UIID.GuideView);
});

test('one reward that fails does not cost the others, nor the way out', async () => {
  // The failure is expected to be logged, so the console is kept quiet.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { dealReward } = account();
  account().dealReward = (item) => {
    if (item.type === DropType.gold) throw new Error('no gold');
    // `dealReward` was taken off its object, so the account has to be given as `this`.
    dealReward.call(account(), item);
  };
  // The failing gold stands first; after the copper it would not show that the loop goes on.
  open(UIID.CommonRewardGetView, { reward: [reward(DropType.gold), reward(DropType.copper, 0, 7)] });
  await game.run(1);
  await game.tapAt(...besideBoard());
  // Put back before the check, so that a failed expectation does not leave the throwing version to
  // later tests.
  account().dealReward = dealReward;
  expect([account().copper, services.gui.has(UIID.CommonRewardGetView)]).toEqual([7, false]);
  log.mockRestore();
});

test('what is new is presented first, each thing once; what is replaced is only shown', async () => {
  open(UIID.CommonRewardGetView, {
    reward: [
      reward(DropType.treasure, 1102),
      reward(DropType.treasure, 1102),
      reward(DropType.shopKeeper, 2),
      reward(DropType.chefSkin, 1, 1, false),
      reward(DropType.cloth, 0, 3),
    ],
  });
  await game.run(1);
  // Remembered because cloth, unlike copper and gold, is not reset between tests.
  const cloth = account().map.adventureInfo.cloth;
  const name = () => textOf(shown('newItemNode'), 'labelName');
  const presented: unknown[] = [];
  // Each round notes one presentation and taps twice. If the second tap counted too, a
  // presentation would be skipped and the list would come out too short.
  while (shown('newItemNode')) {
    presented.push(name());
    tapTwice(...besideBoard());
    await game.run(0.8);
  }
  // Two out of five: the treasure once although it was won twice, and the shopkeeper. The chef's
  // skin is only shown as replaced, and cloth is no new thing.
  expect(presented).toHaveLength(2);
  expect(new Set(presented).size).toBe(2);
  // Presenting does not grant: the shopkeeper is unlocked by the tap that closes the list of
  // rewards.
  expect(account().map.saveKeeper.unlockKeeper).not.toContain(2);

  await game.tapAt(...besideBoard());
  expect(account().map.saveKeeper.unlockKeeper).toContain(2);
  // The second of the same treasure has its price instead.
  expect(account().treasureGold).toBe(10);
  expect(account().map.adventureInfo.cloth).toBe(cloth + 3);
});

test("the guide's first equipment is put on before the guide goes on", async () => {
  const order: string[] = [];
  const note = () => order.push('next');
  // The pop-up moves the guide from 508 to 509 before it calls back, which the text pushed by the
  // callback records.
  account().guideStep = 508;
  open(UIID.CommonRewardGetView, {
    reward: [],
    callback: () => order.push(`put on at ${account().guideStep}`),
  });
  await game.run(1);
  expect(shown('guideNode')).toBeTruthy();
  // Listens just around the closing tap, so that no other step of the guide gets into the order.
  services.message.on(GameEvent.GuideNext, note);
  await game.tapAt(...besideBoard());
  services.message.off(GameEvent.GuideNext, note);
  account().guideStep = afterLessons;
  services.gui.remove(UIID.GuideView);
  services.message.dispatchEvent(GameEvent.RefreshGuideMask, false);
  expect(order).toEqual(['put on at 509', 'next']);
});

test('more of a resource comes by an advert, so many times a day', async () => {
  const advert = async () => {
    open(UIID.AddItemTipsView, [DropType.treasureTool, 0]);
    await game.run(0.5);
    // Each call opens the pop-up anew and returns the button of the entry that offers the advert.
    return shown('item-002')!.find('btnJump')!;
  };
  const before = account().treasureTool;
  await game.tap(await advert());
  expect(services.gui.has(UIID.AddItemTipsView)).toBe(false);
  // The advert alone gives nothing yet; the tool comes when the reward pop-up that follows is
  // closed.
  expect(account().treasureTool).toBe(before);
  await game.run(1);
  await game.tapAt(...besideBoard());
  expect(account().treasureTool).toBe(before + 1);

  const button = await advert();
  // One advert used up the allowance of this tool for the day, so the button is off and a tap on
  // it opens no reward.
  expect(button.getComponent(Button)!.interactable).toBe(false);
  await game.tap(button);
  expect(services.gui.has(UIID.CommonRewardGetView)).toBe(false);
  services.gui.remove(UIID.AddItemTipsView);
});

test('an answer may ask the next question', async () => {
  const answers: string[] = [];
  open(UIID.BaseConfirmVIew, {
    tips: 'one?',
    confirm: () => {
      answers.push('one');
      // Opens the same screen from inside its own answer: closing the first question must not take
      // the second one along.
      open(UIID.BaseConfirmVIew, { tips: 'two?', cancle: () => answers.push('not two') });
    },
  });
  await game.run(0.5);
  await game.tap(shown('btnConfirm')!);
  await game.run(0.5);
  await game.tap(shown('btnCancle')!);
  expect(answers).toEqual(['one', 'not two']);
  expect(services.gui.has(UIID.BaseConfirmVIew)).toBe(false);
});

test('the first new name is free, and each later one costs its price', async () => {
  const renamed = vi.fn();
  const rename = async (typed: string, button: string) => {
    setTextInput(async () => typed);
    open(UIID.ChangeNamePopView, renamed);
    await game.run(0.5);
    await game.tap(shown('inputBox')!);
    await game.tap(shown(button)!);
    // Needed after a refused name, which leaves the pop-up open; the next round has to start with
    // a new one.
    services.gui.remove(UIID.ChangeNamePopView);
    await game.run(0.5);
    return [account().usr.name, account().gold];
  };
  const old = account().usr.name;
  // An empty name is refused and does not use up the free change, as the next line still renames
  // for nothing.
  expect(await rename('', 'freeBtn')).toEqual([old, 0]);
  // Markup is kept as it was typed; it is part of the name.
  expect(await rename('<color=red>阿福', 'freeBtn')).toEqual(['<color=red>阿福', 0]);
  account().gold = 19;
  // The price is 20: with 19 both name and gold stay as they are, with 20 the name changes and 0
  // is left.
  expect(await rename('عمر', 'payBtn')).toEqual(['<color=red>阿福', 19]);
  account().gold = 20;
  expect(await rename('عمر', 'payBtn')).toEqual(['عمر', 0]);
  // Two of the four attempts succeeded, and only those call back.
  expect(renamed).toHaveBeenCalledTimes(2);
});

test('a head or a frame is put on only when it is owned, and only that of the open tab', async () => {
  const { usr } = account();
  // Heads 1 and 3 are owned, and the value 1 marks head 3 as new. Cells count from 0, so index 1
  // is head 2, which is not owned.
  usr.userHeadData = [
    { key: 1, value: 0 },
    { key: 3, value: 1 },
  ];
  const cells = (list: string) => shown(list)!.find('content')!.children;
  const start = async () => {
    open(UIID.ChangeHeadPopView, null);
    await game.run(0.5);
  };
  await start();
  await game.tap(cells('head_memberList')[1]);
  expect(shown('confirmBtn')).toBeNull();
  await game.tap(shown('goBtn')!);
  expect(usr.curHead).toBe(1);

  await start();
  await game.tap(cells('head_memberList')[2]);
  // Looking at a new head is enough to clear its mark, even if it is never put on.
  expect(usr.userHeadData[1].value).toBe(0);
  await game.tap(shown('Toggle2')!);
  expect(cells('headFrame_memberList')).toHaveLength(2);
  await game.tap(shown('confirmBtn')!);
  // Head 3 was selected before the change of tab, but confirming on the frames leaves the head at
  // 1.
  expect([usr.curHead, usr.curFrame]).toEqual([1, 1]);

  await start();
  await game.tap(cells('head_memberList')[2]);
  await game.tap(shown('confirmBtn')!);
  expect(usr.curHead).toBe(3);
});

test('the debug panel reads numbers as they are written, and nothing else', async () => {
  open(UIID.GMView);
  await game.run(0.5);
  const add = async (typed: string) => {
    setTextInput(async () => typed);
    await game.tap(shown('copperEdit')!);
    await game.tap(shown('onBtnCopperClick')!);
    return account().copper;
  };
  const typed = ['100', '-30', ' 2.5 ', '', 'ten', '1e9'];
  const copper: number[] = [];
  for (const text of typed) copper.push(await add(text));
  // 100 - 30 is 70, and 2.5 counts as 2, which makes 72. The empty text, the word and the number
  // with an exponent add nothing.
  expect(copper).toEqual([100, 70, 72, 72, 72, 72]);
  services.gui.remove(UIID.GMView);
});

test('the lesson about hearts begins with its main task, and speaks', async () => {
  // Lets the guide open whatever else is going on; given back right after the event, so that later
  // steps get the real answer.
  const canOpen = vi.spyOn(services.gui, 'canOpen').mockReturnValue(true);
  account().usr.mainTaskId = 16;
  services.message.dispatchEvent(GameEvent.RefrshTask);
  canOpen.mockRestore();
  await game.run(1);
  expect([account().guideStep, !!textOf(shown('talkNode'), 'talkLabel')]).toEqual([202, true]);
  services.gui.remove(UIID.GuideView);
  account().guideStep = afterLessons;
  GameMgr.Instance.isGuiding = false;
});

test('a done main task is claimed with one tap and makes room for the next, counted from zero', async () => {
  const { usr, map } = account();
  // Two tasks that count guests follow later; the first of them is due.
  usr.mainTaskId = 7;
  GameMgr.Instance.isGuiding = false;
  services.message.dispatchEvent(GameEvent.RefrshTask);
  const bar = shown('taskNode')!;
  // Type 4 counts guests. Five are set although the task asks for two, so that a count that is
  // carried over would be noticed.
  map.saveTask[0].taskData = [{ type: 4, progress: 5 }];
  services.message.dispatchEvent(GameEvent.RefreshMainMenuTask);
  expect(bar.find('labelDesc')!.getComponent(Label)!.text).toContain('(5/2)');
  const { x, y } = bar.worldPosition;
  tapTwice(x, y);
  await game.run(1);
  // Task 8 and not 9: the second tap must not claim the next task as well.
  expect([usr.mainTaskId, usr.shoplevelTaskList]).toEqual([8, [7]]);
  expect(map.saveTask[0].taskData).toEqual([{ type: 4, progress: 0 }]);
  expect(shown('CommonRewardGetView')).toBeTruthy();
  await game.tapAt(...besideBoard());
  // No task is left at this number, so the bar goes away.
  usr.mainTaskId = 163;
  services.message.dispatchEvent(GameEvent.RefrshTask);
  expect(shown('taskNode')).toBeNull();
});
