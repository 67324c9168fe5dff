/*
 * Plays whole visits in a headless game: a guest is sent into the street, game time runs until a
 * condition holds, and then the guest, the stall or the account is checked. The game is started
 * once and shared, so tests put back the recipes and bonuses they change, and the street is
 * emptied after each. Stalls 1, 2 and 4 are open; the closed third one serves the cases in which a
 * dish cannot be had.
 */
import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { shown } from '../../../test/playGame';
import { SdkMgr } from '../../account/SdkMgr';
import { account } from '../../account/smc';
import { FoodLevel } from '../../core/enums/CommonEnum';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { Headless } from '../../engine/headless/Headless';
import { setRandomSource } from '../../engine/services/random';
import { GameMgr } from '../game/GameMgr';
import { openStreet, sendGuest, stallAt } from '../testing/openStreet';
import { GuestChooseView } from './choice/GuestChooseView';
import type { Guest } from './Guest';
import { GuestState, GuestType } from './GuestModelComp';

let game: Headless;
beforeAll(async () => {
  game = await openStreet([1, 2, 4]);
});
// Guests still on the street listen for this event and end their visit. Cooking is cancelled
// separately, and chance returns to its middle value for the next test.
afterEach(() => {
  services.message.dispatchEvent(GameEvent.GusetDestroy);
  for (const { StallView } of GameMgr.Instance.shop.ShopModel.stalls) StallView!.CancleCooking();
  setRandomSource(() => 0.5);
});

// The arithmetic is that of guestPatience: 5 * 5 = 25, doubled to 50 for a locked recipe. A
// waitTimeAdd of 1000 adds a tenth, and 27.5 is cut to 27. A result of 37 needs a bonus of at
// least 0.48 and below 0.52.
it.each([
  ['of a dish that takes 5 times 5 seconds', {}, 25],
  ['of one that nobody can cook yet', { isLocked: true }, 50],
  ['while a shopkeeper entertains', { skills: [2] }, 37],
  ['with a treasure that calms', { waitTimeAdd: 1000 }, 27],
])(
  'knows the patience of a guest: %s',
  async (_, { isLocked = false, skills = [], waitTimeAdd = 0 }: Mood, seconds) => {
    const { guest } = await sendGuest([1004]);
    const recipe = account().getSaveMenuInfoById(1004)!;
    recipe.isUnlock = !isLocked;
    GameMgr.Instance.skillList = skills;
    account().waitTimeAdd = waitTimeAdd;
    expect(guest.getWaiteTime()).toBe(seconds);
    // Recipe, skills and bonus belong to the shared game and would lengthen the waits of later
    // tests.
    recipe.isUnlock = true;
    GameMgr.Instance.skillList = [];
    account().waitTimeAdd = 0;
    guest.GuestModel.curMenu = 0;
    expect(guest.getWaiteTime()).toBe(0);
  },
);
interface Mood {
  isLocked?: boolean;
  skills?: number[];
  waitTimeAdd?: number;
}

describe('a visit', () => {
  it('lets everybody in a queue move up, also those still on their way', async () => {
    const { StallModel: stall } = stallAt(1).stall;
    const [first, second, third] = [
      await sendGuest([1003]),
      await sendGuest([1003]),
      await sendGuest([1003]),
    ];
    // A guest enters the list when it sets off for its place, so a length of three does not mean
    // that all three have arrived. Those still walking skip stepForward and look up their place
    // again on arrival.
    await game.until(() => stall.queueTfList.length === 3 && isWaiting(first), 'the queue');
    // An order is a pair of guest and dish, and only the head of the queue has placed one.
    expect(stall.waiteToDoMenu).toEqual([[first.guest.eid, 1003]]);
    first.view.eatFood(1, FoodLevel.Good);
    await game.until(() => stall.queueTfList[0] === second.guest, 'the first guest to leave');
    // A step forward takes one second; two leave room for it to finish.
    await game.run(2);
    expect(stall.waiteToDoMenu).toEqual([[second.guest.eid, 1003]]);
    for (const [place, { view }] of [second, third].entries()) {
      expect(stall.queuePosList[place]).toMatchObject({ x: view.node.x, y: view.node.y });
    }
  });

  it('goes on at the next open stall when a queue is full, and ends with a grumble when none follows', async () => {
    // With 0 drawn, any chance that is not negative succeeds, so the grumble at the end does not
    // depend on luck.
    setRandomSource(() => 0);
    for (let i = 0; i < 3; i++) await sendGuest([1003]);
    await game.run(3);
    const late = await sendGuest([1003]);
    await game.until(() => late.view.angryNode.active, 'the anger');
    // turnAway has replaced the order with the default dish of stall 2.
    expect(late.guest.GuestModel.neddMenus).toEqual([2005]);
    await game.until(() => isWaiting(late), 'the second stall');
    // The anger ends as soon as the guest finds an open stall for its new dish, before it queues.
    expect([late.guest.GuestModel.stallId, late.view.angryNode.active]).toEqual([2, false]);

    const { evaluateInfo } = account().map;
    evaluateInfo.length = 0;
    // The third stall is closed: nobody cooks this dish.
    const lost = await sendGuest([3001]);
    await game.until(() => !lost.guest.isValid, 'the exit');
    expect(evaluateInfo).toMatchObject([{ guestId: 1, isGood: false, menuId: 3001 }]);
  });

  // Only a full order earns a heart, or two for a super happy guest. In the last row 3001 belongs
  // to the closed stall, so half is eaten, and a share that is neither 1 nor 0 brings no heart and
  // no review. The row with 4001 covers a guest who queues at the review stall itself and is asked
  // on leaving the queue.
  it.each([
    ['eaten up', [1003], FoodLevel.Good, 1, true],
    ['eaten up, with a dish of the best', [1003], FoodLevel.Best, 2, true],
    ['eaten up at the very last stall', [4001], FoodLevel.Good, 1, true],
    ['half an order', [1003, 3001], FoodLevel.Good, 0, undefined],
  ])('brings hearts and a review: %s', async (_, dishes, level, hearts, review) => {
    setRandomSource(() => 0);
    account().usr.heartNum = 0;
    account().map.evaluateInfo.length = 0;
    const { guest, view } = await sendGuest(dishes);
    await game.until(() => guest.GuestModel.state === GuestState.Waite, 'the guest at the counter');
    view.eatFood(guest.GuestModel.stallId, level);
    await game.until(() => !guest.isValid, 'the exit');
    expect(account().heartNum).toBe(hearts);
    expect(account().map.evaluateInfo[0]?.isGood).toBe(review);
  });

  // The first click must change nothing, as 1003 can be cooked; the second comes while its recipe
  // is locked.
  it('is sent away only from a dish that nobody can cook yet', async () => {
    const visit = await sendGuest([1003, 1004]);
    await game.until(() => isWaiting(visit), 'the guest at the counter');
    visit.view.onBtnWaitClick();
    expect(visit.guest.GuestModel.curMenu).toBe(1003);
    account().getSaveMenuInfoById(1003)!.isUnlock = false;
    visit.view.onBtnWaitClick();
    account().getSaveMenuInfoById(1003)!.isUnlock = true;
    // The next dish comes from the same stall: the guest stays, and orders it.
    expect(visit.guest.GuestModel).toMatchObject({ curMenu: 1004, state: GuestState.Waite });
    // A single entry shows that the dropped dish has also left the stall's list.
    expect(stallAt(1).stall.StallModel.waiteToDoMenu).toEqual([[visit.guest.eid, 1004]]);
  });
});

describe('special guests', () => {
  // The answers are looked up inside the visible question, since both halves have a yes and a no.
  // The close button belongs to the panel around them, hence the second search.
  const press = async (button: 'yes' | 'no' | 'btn_close'): Promise<void> => {
    const { beggarNode, boyNode, node } = shown('GuestChooseView')!.getComponent(GuestChooseView)!;
    const asked = beggarNode.active ? beggarNode : boyNode;
    await game.tap((asked.find(button) ?? node.find(button))!);
  };
  /** The player looks for the guest, asks what it wants, and answers. */
  const answer = async (button: 'yes' | 'no' | 'btn_close'): Promise<void> => {
    const view = GameMgr.Instance.shop.specialGuest!.GuestView!;
    await game.until(() => view.btnChoose.active, 'the mark over the guest');
    // The guest may stand outside the visible part of the street, where a tap would miss it.
    GameMgr.Instance.mapMgr.moveScreenToNode(view.node);
    // The last question may still be fading.
    await game.run(0.5);
    await game.tap(view.btnChoose.find('body')!);
    await game.until(() => shown('GuestChooseView'), 'the question');
    await game.run(0.5);
    await press(button);
  };

  it('feeds the beggar for nothing, as long as the player agrees', async () => {
    const beggar = await sendGuest([1003, 2005], { type: GuestType.Special, skinId: 999 });
    // The popup finds its guest through this slot, and the slot is freed on leaving only if it
    // holds that same guest.
    GameMgr.Instance.shop.specialGuest = beggar.guest;
    const { StallModel: stall } = stallAt(1).stall;
    const { usr, map } = account();
    // Closing is no answer: nothing is ordered, and the beggar can be asked again.
    await answer('btn_close');
    expect(stall.waiteToDoMenu).toEqual([]);
    await answer('yes');
    expect(stall.waiteToDoMenu).toEqual([[beggar.guest.eid, 1003]]);
    // Counted before the meal, so that an unchanged length afterwards proves that the beggar paid
    // nothing.
    const coins = map.facilites[0].coinSaveList.length;
    await game.until(() => beggar.guest.GuestModel.stallId === 2, 'the second stall');
    expect([usr.beggarFinishNum, usr.specialGuestBuffNum]).toEqual([1, 1]);
    expect(map.facilites[0].coinSaveList).toHaveLength(coins);
    await answer('no');
    await game.until(() => !beggar.guest.isValid, 'the exit');
    expect(GameMgr.Instance.shop.specialGuest).toBeNull();
  });

  it("takes the gold boy's copper, and lets him out", async () => {
    const boy = await sendGuest([], { type: GuestType.GoldBoy, skinId: 1000 });
    GameMgr.Instance.shop.specialGuest = boy.guest;
    const { copper } = account();
    await answer('yes');
    await game.until(() => shown('CommonRewardGetView'), 'the reward');
    await game.run(1);
    await game.tap(shown('CommonRewardGetView')!.find('beside')!);
    expect(account().copper).toBe(copper + 6 * 169);
    await game.until(() => !boy.guest.isValid, 'the exit');
    expect(GameMgr.Instance.shop.specialGuest).toBeNull();
  });

  // While the boy is still leaving he keeps the slot, and the reward goes through him. Once the
  // beggar holds it, the copper is paid without a guest. Both ways must bring the same 6 * 169 =
  // 1014.
  it.each([
    ['is still leaving', false],
    ['has left, and the beggar has come', true],
  ])('pays for an advert that ends when the boy, sent away meanwhile, %s', async (_, isGone) => {
    const boy = await sendGuest([], { type: GuestType.GoldBoy, skinId: 1000 });
    const { shop } = GameMgr.Instance;
    shop.specialGuest = boy.guest;
    let end = () => {};
    // Keeps the callback instead of running it, so the test decides when the advert ends.
    const advert = vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation((_kind, grant) => {
      end = grant;
    });
    await answer('yes');
    // Possible because the popup stays open until the advert has ended.
    await press('no');
    if (isGone) {
      await game.until(() => !boy.guest.isValid, 'the exit');
      shop.specialGuest = (await sendGuest([1003], { type: GuestType.Special, skinId: 999 })).guest;
    }
    const { copper } = account();
    const { idx } = boy.view;
    end();
    // The no has already sent him off. A second start of his way out would raise idx again and
    // make him skip a node.
    expect(boy.view.idx, 'his way out').toBe(idx);
    advert.mockRestore();
    await game.until(() => shown('CommonRewardGetView'), 'the reward');
    await game.run(1);
    await game.tap(shown('CommonRewardGetView')!.find('beside')!);
    expect(account().copper).toBe(copper + 6 * 169);
  });
});

/**
 * Both halves are needed: a guest walking to the first place has index 0 too, and one further back
 * also waits.
 */
const isWaiting = ({ guest }: { guest: Guest }): boolean =>
  guest.GuestModel.state === GuestState.Waite && guest.GuestModel.index === 0;
