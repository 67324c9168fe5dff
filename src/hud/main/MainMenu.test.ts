/*
 * Plays the main menu inside a running headless game instead of a mock-up. One game is started for
 * the whole file, and the tests share its account and menu, so what one leaves behind is there for
 * the next. A typical test sets fields of the account, sends an event through the message bus or
 * taps a button, lets game time pass with `game.run`, and then reads nodes, labels and the
 * account. Waiting matters: coins, springing buttons and short messages need their seconds before
 * the result can be read.
 */
import { beforeAll, beforeEach, describe, expect, it, test } from 'vitest';
import { shown, startGame, textOf } from '../../../test/playGame';
import type { AccountModelComp } from '../../account/AccountModelComp';
import { neighbours } from '../../account/neighbours';
import { smc } from '../../account/smc';
import { GameSceneType } from '../../core/enums/GameSceneType';
import { GameEvent } from '../../core/GameEvent';
import { Step } from '../../core/guide/Step';
import { fingertip } from '../../core/looks/PointingHand';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Headless } from '../../engine/headless/Headless';
import { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../../restaurant/game/GameMgr';
import { CoinFlight } from '../coins/CoinFlight';
import type { MainMenu } from './MainMenu';
import { mainScreen } from './mainScreen';
import { ShortMessages } from './ShortMessages';
import { Unveil } from './Unveil';

let game: Headless;
let account: AccountModelComp;
let menu: MainMenu;
// The menu publishes itself as `mainScreen.running` in its `start`, so it can be taken over only
// once the game is up. The guide's screen is removed after its first words, and the tests begin
// without it.
beforeAll(async () => {
  game = await startGame();
  await game.until(() => shown('talkNode'), 'the first words');
  services.gui.remove(UIID.GuideView);
  account = smc.account.AccountModel;
  menu = mainScreen.running!;
});
// Just these two are put back before a test. Other fields, such as the task number, keep their
// last value, which is why tests set what they need or compare with a `before`.
beforeEach(() => {
  account.guideStep = 12;
  menu.guideMask.active = false;
});

const send = services.message;
const minute = 60_000;

describe('The clock', () => {
  // The starts are functions because this table is built before `beforeAll` has assigned `game`.
  // The doubling lasts 360,000 ms: after 359,400 there are 600 left, which round down to 00:00 but
  // still show, and at exactly 360,000 the countdown is gone.
  test.each([
    ['never started', () => 0, null],
    ['just begun', () => game.now, '06:00'],
    ['about to end', () => game.now - 359_400, '00:00'],
    ['over', () => game.now - 360_000, null],
    ['begun in the future, by a clock that was set back', () => game.now + 600 * minute, null],
  ])('tells how long the lucky cat doubles the income: %s', (_, start, left) => {
    account.usr.doubleFreeTime = start();
    menu.refreshTime();
    expect(menu.timeNode.active ? menu.labelTime.text : null).toBe(left);
    // `refreshTime` does not set this dot itself. It ends by sending RefreshRedPoint, and the dot
    // has to be right as soon as the call returns.
    expect(menu.catRedpoint.active).toBe(left === null);
  });
});

describe('Income on its way', () => {
  // A pile is worth `num` times `mult`, here 20 copper, and the last argument is the stall it
  // comes from.
  const fly = (piles: number) =>
    send.dispatchEvent(GameEvent.CoinFly, [Array.from({ length: piles }, () => ({ num: 10, mult: 2 })), 1]);
  const icons = () => menu.node.children.filter(({ name }) => name === 'flyCoin').length;

  // Eight icons are the most that fly. Thirty piles share them and still bring 30 * 20 = 600
  // copper.
  test.each([
    [1, 1],
    [8, 8],
    [30, 8],
  ])('of %i piles flies on %i icons and arrives whole', async (piles, flying) => {
    const before = account.copper;
    fly(piles);
    await game.run(0.2);
    expect(icons()).toBe(flying);
    // Copper counts on landing, not on take-off: nothing is added after 0.2 seconds, and the whole
    // sum is there a second later.
    expect(account.copper).toBe(before);
    await game.run(1);
    expect(account.copper).toBe(before + piles * 20);
    expect(icons()).toBe(0);
    // The counter runs up to its new value, so its text is compared half a second after the copper
    // has arrived.
    await game.run(0.5);
    expect(menu.labelCopper.label.text).toBe(account.getCopperString());
  });

  // The flight is built by hand to choose its starting point, 200 below the counter. Even the
  // highest "+10" must then stay more than 60 below the counter.
  it('writes no amounts over the top bar when it comes from a stall behind it', async () => {
    const counter = menu.coinFlyPos.node.worldPosition;
    const flight = new CoinFlight(menu.node, menu.coinFlyPos);
    const piles = Array.from({ length: 8 }, () => ({ num: 10, mult: 1 }));
    flight.start(piles, { x: counter.x, y: counter.y - 200 }, 1);
    await game.run(0.1);
    const texts = menu.node.children.filter((node) => node.getComponent(Label)?.text === '+10');
    expect(texts.length).toBeGreaterThan(0);
    expect(Math.max(...texts.map(({ worldPosition }) => worldPosition.y))).toBeLessThan(counter.y - 60);
    // Lets this flight land, so that its copper and icons do not turn up in the next test's
    // numbers.
    await game.run(1);
  });

  it('arrives unseen while the player is on an adventure', async () => {
    const before = account.copper;
    // With the flag off, `creatCoin` skips the flight and pays at once. That is why the flag can
    // go back on in the next line but one, before anything is checked.
    GameMgr.Instance.isInShopPart = false;
    fly(3);
    GameMgr.Instance.isInShopPart = true;
    expect(account.copper).toBe(before + 60);
    await game.run(0.2);
    expect(icons()).toBe(0);
  });

  it('is in the saved game when the player leaves before it lands', async () => {
    const before = account.copper;
    fly(3);
    await game.run(0.2);
    send.dispatchEvent('app-left');
    expect(account.copper).toBe(before + 60);
    // Two more seconds would be enough for the icons to land. The sum must stay at 60, or the
    // piles would have been paid twice.
    await game.run(2);
    expect(account.copper).toBe(before + 60);
  });
});

// The first level asks for 27 tasks. With 26 done the bar stands at 26/27 and the dot is dark; the
// 27th fills the bar and lights the dot, yet the level stays 1.
it('fills the bar with the tasks of the level, and raises nothing itself', () => {
  account.usr.shoplevelTaskList = Array.from({ length: 26 }, (_, i) => i + 1);
  send.dispatchEvent(GameEvent.MainTaskFinish);
  expect([menu.progress.fillRange, menu.shopRedPoint.active]).toEqual([26 / 27, false]);
  account.usr.shoplevelTaskList.push(27);
  send.dispatchEvent(GameEvent.MainTaskFinish);
  expect([menu.progress.fillRange, menu.shopRedPoint.active, account.shopLevel]).toEqual([1, true, 1]);
  account.usr.shoplevelTaskList = [];
});

it('shows a full bar at the last level, which has no tasks', () => {
  const { shopLevel } = account.usr;
  account.usr.shopLevel = 7;
  // Emptied first, so that the 1 can come only from this refresh. Without a row for the level,
  // `refreshUI` would return early and leave the 0.
  menu.progress.fillRange = 0;
  menu.refreshUI();
  expect(menu.progress.fillRange).toBe(1);
  account.usr.shopLevel = shopLevel;
});

it('points at the lucky cat with the whole hand on the screen', async () => {
  account.usr.mainTaskId = 150;
  send.dispatchEvent(GameEvent.RefreshNave);
  await game.run(0.5);
  // The first charge presents itself.
  services.gui.clearWithOutView(UIID.Main);
  send.dispatchEvent(GameEvent.ShowFingerMainView);
  // The tap goes to the tip of the drawn finger, not to the cat's own node. `btn_DoubleBenefit`
  // hides the finger, so a hidden finger proves that the tip lies on the button.
  const { x, y } = menu.finger.toWorld(fingertip.x, fingertip.y);
  // The hand's middle may stand at 329 at most, as 46 more to its right must still fit.
  expect(menu.finger.worldPosition.x + 46).toBeLessThanOrEqual(375);
  await game.tapAt(x, y);
  expect(menu.finger.active, 'the tap has reached the cat').toBe(false);
  services.gui.clearWithOutView(UIID.Main);
  await game.run(1);
});

describe('The navigation', () => {
  const toast = () => textOf('notify');

  it('keeps a closed feature under lock and says what opens it', async () => {
    account.usr.mainTaskId = 9;
    send.dispatchEvent(GameEvent.RefreshNave);
    await game.tap(menu.btnMenu);
    expect(toast()).toMatch(/10/);
    // In the order of the tabs: only the fourth, the guests, is open at this task.
    expect(menu.btnList.map((tab) => tab.find('locked')!.active)).toEqual([true, true, true, false, true]);
    // The dot's own switch is on, but it sits under something that the lock hides, so
    // `activeInHierarchy` decides whether it is seen.
    menu.menuRedPoint.active = true;
    expect(menu.menuRedPoint.activeInHierarchy, 'news from behind a lock').toBe(false);
    account.usr.mainTaskId = 10;
    send.dispatchEvent(GameEvent.RefreshNave);
    expect(menu.btnMenu.parent!.find('locked')!.active).toBe(false);
    expect(menu.menuRedPoint.activeInHierarchy).toBe(true);
  });

  it('leads into the adventure, and back once its lesson lets go', async () => {
    Object.assign(account.usr, { shopLevel: 3, guideStep: Step.fight });
    menu.adventureRedPoint.active = true;
    await game.tap(menu.btnAdventure);
    await game.until(() => shown('AdventureView') && !shown('Loading2'), 'the adventure');
    expect([menu.sceneType, GameMgr.Instance.isInShopPart]).toEqual([GameSceneType.SceneAdventure, false]);
    // The dot was switched on by hand before leaving. Its absence shows that it was worked out
    // anew on the way.
    expect(shown('redPoint', shown('btnBack')!), 'nothing waits').toBeNull();
    for (const isThere of [true, false]) {
      menu.btnCEO.active = isThere;
      menu.refreshRedPoint();
      expect(shown('redPoint', shown('btnBack')!) !== null, 'idle shopkeepers call him back').toBe(isThere);
    }
    // This tap must do nothing, since `onBtnBackToShop` waits for `passIdleGuide`.
    await game.tap(shown('btnBack')!);
    expect(shown('AdventureView')).not.toBeNull();
    neighbours.adventure.passIdleGuide = true;
    account.usr.mainTaskId = 1000;
    await game.run(0.3);
    // Both bars have a tab at index 4: the way back in one, the market in the other. The second
    // tap of the pair falls where the market has just appeared and must not open it.
    await game.doubleTap(shown('btnBack')!);
    expect([menu.sceneType, GameMgr.Instance.isInShopPart, shown('AdventureView')]).toEqual([
      GameSceneType.SceneShop,
      true,
      null,
    ]);
    expect(services.gui.has(UIID.MarketView), 'the market lies where the way back was').toBe(false);
  });
});

// Switching the top bar off and on hides and shows both buttons. The cat, opened in between,
// starts from scale 0, while the tasks button, seen before, stays at 1.
it('lets the button of a feature spring up when it opens, not when the player comes home', async () => {
  const [cat, tasks] = [menu.btnCat, menu.btnDailyTask].map(
    (button) => button.getComponentInChildren(Unveil)!,
  );
  menu.btnCat.active = false;
  menu.btnDailyTask.active = true;
  await game.run(0.5);
  send.dispatchEvent(GameEvent.MainMenuSwitchTop, false);
  menu.btnCat.active = true;
  send.dispatchEvent(GameEvent.MainMenuSwitchTop, true);
  expect([cat.node.scaleX, tasks.node.scaleX]).toEqual([0, 1]);
  await game.run(0.6);
  expect(cat.node.scaleX).toBe(1);
});

it('shows one short message at a time, and none in a lesson', async () => {
  const tell = (text: string) => send.dispatchEvent(GameEvent.ShowMainToast, text);
  const { tipsNode, labelTips } = menu.node.find('shortMessages')!.getComponent(ShortMessages)!;
  const message = () => (tipsNode.active ? labelTips.text : null);
  GameMgr.Instance.isGuiding = true;
  tell('lesson');
  expect(message()).toBeNull();
  GameMgr.Instance.isGuiding = false;
  tell('first');
  // A message told while another stands is dropped, not queued: after 1.9 seconds the node is
  // empty instead of showing "second".
  tell('second');
  await game.run(1.7);
  expect(message()).toBe('first');
  await game.run(0.2);
  expect(message()).toBeNull();
});

it('gives the buttons back when a lesson has got stuck', async () => {
  GameMgr.Instance.isGuiding = true;
  menu.guideMask.active = true;
  // The rescue has to come between 19 and 21 seconds, and it must end the lesson as well as lift
  // the mask.
  await game.run(19, 0.1);
  expect(menu.guideMask.active).toBe(true);
  await game.run(2, 0.1);
  expect([menu.guideMask.active, GameMgr.Instance.isGuiding]).toEqual([false, false]);
});
