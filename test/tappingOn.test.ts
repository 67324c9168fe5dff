/*
 * Taps on and on at one point of the screen while boards open and close under it, and checks that
 * no tap buys, picks or opens what the player did not mean. One game is started for all cases and
 * shared by them. Before each case the pop-ups, the other screens and the count of adverts are
 * cleared, but the account stays as the last case left it, so a case sets the amounts it relies
 * on. The whole group runs once for each of four beats.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { SdkMgr } from '../src/account/SdkMgr';
import { ServantInfo } from '../src/account/save/territory';
import { account } from '../src/account/smc';
import { lateGame } from '../src/account/testing/lateGame';
import { FightKind } from '../src/adventure/screens/results/endFight';
import { GameSceneType } from '../src/core/enums/GameSceneType';
import { services } from '../src/core/services';
import { UIID } from '../src/core/UIID';
import type { Headless } from '../src/engine/headless/Headless';
import { middleOf } from '../src/engine/headless/middleOf';
import type { Node } from '../src/engine/scene/Node';
import { designHeight, tree } from '../src/engine/scene/SceneTree';
import { mainScreen } from '../src/hud/main/mainScreen';
import { stallAt } from '../src/restaurant/testing/openStreet';
import { shown, startGame } from './playGame';

let game: Headless;
/**
 * The stub does nothing, so a tap that lands on an advert is counted and brings no reward.
 */
const advert = vi.spyOn(SdkMgr, 'playRewardVideo').mockImplementation(() => {});

beforeAll(async () => {
  game = await startGame({}, () => {
    const map = lateGame();
    Object.assign(map.user, { guideStep: 520, isAdventGuideFinish: true, unlimitFoodTime: 1e9 });
    return map;
  });
}, 30_000);

beforeEach(async () => {
  services.gui.popup.clear(true);
  services.gui.clearWithOutView(UIID.Main);
  advert.mockClear();
  await game.run(1);
});

/** Taps on in the place where this lies now, whatever comes there. */
async function tapOn(node: Node, beat: number, seconds: number): Promise<void> {
  // Read once, before the first tap: when the node moves or goes, the taps stay where it was.
  const { x, y } = middleOf(node);
  // Part of a beat counts as a tap: 10 s at 0.15 give 67 taps, 0.7 s at 0.6 give 2.
  for (let taps = 0; taps < seconds / beat; taps++) {
    tree.touches.down(1, x, y);
    // The finger is down for 0.06 s and up for the rest, so a beat must be longer than that.
    await game.run(0.06);
    tree.touches.up(1, x, y);
    await game.run(beat - 0.06);
  }
}

describe.each([0.15, 0.3, 0.45, 0.6])('who taps on in one place every %f s', (beat) => {
  it('raises a stall until the copper ends, and buys none', async () => {
    account().copper = 100;
    Object.assign(account().map.facilites[0], { level: 2, starLv: 0 });
    stallAt(1).view.btn_upLevelPart();
    await game.run(1);
    await tapOn(shown('btnRaise')!, beat, 10);
    expect(shown('AddMoneyView')).not.toBeNull();
    // It starts at level 2, so one raise to 3 would not be enough.
    expect(account().map.facilites[0].level).toBeGreaterThan(3);
    expect(advert).not.toHaveBeenCalled();
  });

  it('opens pots, and chooses no reward of a fight that is won meanwhile', async () => {
    // On a tall phone the advert lies over the pot.
    tree.resize(1665);
    mainScreen.running!.changeScene(GameSceneType.SceneAdventure);
    await game.until(() => shown('btn_openBox'), 'the adventure');
    await game.run(1);
    const pot = shown('btn_openBox')!;
    await tapOn(pot, beat, 0.7);
    services.gui.remove(UIID.EquipGetView);
    services.gui.open(UIID.AdventureSuccessView, FightKind.point);
    await tapOn(pot, beat, 5);
    expect([advert.mock.calls.length, !!shown('AdventureSuccessView')]).toEqual([0, true]);
    services.gui.remove(UIID.AdventureSuccessView);
    mainScreen.running!.changeScene(GameSceneType.SceneShop);
    // The game is shared, so the height has to be put back for the cases that follow.
    tree.resize(designHeight);
    await game.run(1);
  });

  it('hurries dishes, and opens no stall', async () => {
    const { view } = stallAt(1);
    await game.until(() => view.cookNode.active, 'a dish');
    // Without a stub of its own the spy still calls the real method, so screens open as usual.
    const upgrades = vi.spyOn(services.gui, 'open');
    await tapOn(view.cookNode, beat, 20);
    expect(upgrades.mock.calls.filter(([screen]) => screen === UIID.StallUpgradeView)).toEqual([]);
    upgrades.mockRestore();
  });

  it('hires one servant', async () => {
    account().gold = 1000;
    account().silver = 1e6;
    account().map.adventureInfo.servants = [new ServantInfo(1)];
    services.gui.open(UIID.AdventureServantView);
    await game.run(1);
    await tapOn(shown('addBtn')!, beat, 3);
    // From one servant, a single hire gives 2; a second tap that hired as well would give 3.
    expect(account().map.adventureInfo.servants).toHaveLength(2);
  });
});
