/*
 * Runs LayerManager with the real screen table but a fake loader, which gives every screen the
 * same small prefab. The Screen component writes each hook call with its argument into the shared
 * log, and the tests compare that log with what the manager reports and with the children of its
 * layers. Since the scene tree is shared too, it is emptied after each test, while the log and the
 * manager are made anew before it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Component } from '../../engine/scene/Component';
import { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import type { ResourceLoader } from '../../engine/services/ResourceLoader';
import { services } from '../services';
import { UIConfigData } from '../UIConfigData';
import { UIID } from '../UIID';
import { LayerManager } from './LayerManager';
import type { ScreenCallbacks, ScreenHooks } from './ScreenView';

/**
 * Also a switch for the loader: while the entry "no network" is in it, the main screen fails to
 * load.
 */
let calls: string[];
/** Screens of any argument: here they are all alike. */
let gui: Omit<LayerManager, 'open' | 'openAsync'> & {
  open(screen: UIID, argument?: unknown, callbacks?: ScreenCallbacks): void;
  openAsync(screen: UIID, argument?: unknown): Promise<Node | null>;
};

class Screen extends Component implements ScreenHooks {
  onAdded = (params: unknown) => void calls.push(`added ${params}`);
  override start = () => void calls.push('start');
  onBeforeRemove = (params: unknown) => void calls.push(`before ${params}`);
  onRemoved = (params: unknown) => void calls.push(`removed ${params}`);
}

beforeEach(() => {
  calls = [];
  const load = async (_bundle: string, path: string) => {
    if (path.includes('mainMenu') && calls.includes('no network')) throw new Error('no network');
    return () => ({ type: 'node', props: { name: path, w: 100, h: 100, use: Screen }, children: [] });
  };
  services.res = { load } as unknown as ResourceLoader;
  gui = new LayerManager(tree.root.addChild(new Node())) as typeof gui;
  // The copy keeps entries that are added or replaced in the manager's table out of the shared
  // one.
  gui.init({ ...UIConfigData });
});
afterEach(() => {
  tree.root.destroyAllChildren();
  vi.restoreAllMocks();
});

/**
 * Opens the screens one by one, each with its own name as argument, and then empties the log, so
 * that a test hears only what it does itself.
 */
const opened = async (...ids: UIID[]) => {
  for (const id of ids) await gui.openAsync(id, UIID[id]);
  calls.length = 0;
};
/**
 * Reading empties the log, so each expectation covers just what happened since the one before. It
 * also takes out "no network" and lets the main screen load again.
 */
const heard = () => calls.splice(0).join(', ');

it('tells a screen its argument before it starts, and of its end as it goes', async () => {
  const opening = gui.openAsync(UIID.ChefView, 7);
  // A screen counts as open from the moment it is asked for, before its prefab has arrived.
  expect(gui.has(UIID.ChefView)).toBe(true);
  const node = await opening;
  // The start hook waits for a step of the tree; tests that make no step therefore have no "start"
  // in their log.
  tree.step(0.1);
  expect(heard()).toBe('added 7, start');
  gui.remove(UIID.ChefView);
  expect(heard()).toBe('before 7, removed 7');
  expect([node!.isValid, gui.has(UIID.ChefView)]).toEqual([false, false]);
});

it('draws the main screen over the adventure, and whatever is opened later over the earlier', async () => {
  await opened(UIID.Main, UIID.GuideView, UIID.AdventureView);
  // Layers and their children are listed in drawing order, the last on top. The adventure was
  // opened last and still comes first.
  const names = gui.root.children.flatMap((layer) => layer.children.map(({ name }) => name));
  expect(names).toEqual(['prefab/AdventureView', 'prefab/mainMenu', 'prefab/GuideView']);
});

it('warns of screens that it does not know, and shows none', async () => {
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const unknown = 999 as UIID;
  gui.open(unknown);
  gui.remove(unknown);
  // The array is evaluated from left to right, so the warning of has comes third and that of
  // openAsync fourth.
  expect([gui.has(unknown), await gui.openAsync(unknown)]).toEqual([false, null]);
  expect(warnings.mock.calls.map(([text]) => text)).toEqual([
    '打开编号为【999】的界面失败，配置信息不存在',
    '删除编号为【999】的界面失败，配置信息不存在',
    '编号为【999】的界面失败，配置信息不存在',
    '打开编号为【999】的界面失败，配置信息不存在',
  ]);
});

describe('a screen', () => {
  it('asked for twice comes once more when the first has left', async () => {
    gui.open(UIID.CommonRewardGetView, 'a');
    const second = gui.openAsync(UIID.CommonRewardGetView, 'b');
    // Gives both requests a turn; only the first may have reached the layer.
    await Promise.resolve();
    expect(gui.popup.node.children).toHaveLength(1);
    gui.remove(UIID.CommonRewardGetView);
    await second;
    expect(heard()).toBe('added a, before a, removed a, added b');
    gui.remove(UIID.CommonRewardGetView);
    expect(gui.has(UIID.CommonRewardGetView)).toBe(false);
  });

  it('with news waits until the player has read other news, on whatever layer', async () => {
    const show = (...ids: UIID[]) => ids.filter((id) => gui.has(id));
    const all = [UIID.GuestUnlockView, UIID.ShopUpgradeView, UIID.CommonRewardGetView];
    for (const id of all) gui.open(id);
    await Promise.resolve();
    // Closing one screen must let the next count as open at once, as nothing is awaited between
    // the rounds.
    const seen = all.map(() => {
      const open = show(...all);
      gui.remove(open[0]);
      return open;
    });
    expect(seen).toEqual([[UIID.GuestUnlockView], [UIID.ShopUpgradeView], [UIID.CommonRewardGetView]]);
  });

  it('that waits for its turn brings the one before it to the top, where it can be closed', async () => {
    await opened(UIID.CommonRewardGetView, UIID.ItemInfoView);
    gui.open(UIID.CommonRewardGetView, 'next');
    expect(gui.popup.node.children.map(({ name }) => name)).toEqual([
      'prefab/ItemInfoView',
      'prefab/CommonRewardGetView',
    ]);
  });

  // Unlike news, a place does not queue: the open one is removed and a new one added with the new
  // argument. A single remove then leaves nothing, which shows that no second copy was waiting.
  it('that is a place comes to the top at once, where it is asked for now, and is closed by one tap', async () => {
    await opened(UIID.RestockView, UIID.WarehouseView, UIID.MarketView);
    await gui.openAsync(UIID.RestockView, 'again');
    expect(heard()).toBe('before RestockView, removed RestockView, added again');
    expect(gui.ui.node.children.at(-1)!.name).toBe('prefab/RestockView');
    gui.remove(UIID.RestockView);
    expect(gui.has(UIID.RestockView)).toBe(false);
  });

  it.each([UIID.SignView, UIID.StallUpgradeView, UIID.SuperGiftPanel1, UIID.AdventureTerritoryRewardPopView])(
    'that a finger taps twice while it loads comes once: %s',
    async (id) => {
      gui.open(id, 'first');
      await gui.openAsync(id, 'second');
      // Only the later argument arrives, and one remove is enough to close the screen.
      expect(heard()).toBe('added second');
      gui.remove(id);
      expect(gui.has(id)).toBe(false);
    },
  );

  it('closed or failed before it has loaded never shows, and can be opened again', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const closed = gui.openAsync(UIID.Main);
    gui.remove(UIID.Main);
    // Set after the first request and before the second, so the first ends by being closed and the
    // second by the loader's error. Both give null instead of rejecting.
    calls.push('no network');
    const failed = gui.openAsync(UIID.Main);
    expect(await Promise.all([closed, failed])).toEqual([null, null]);
    expect(heard()).toBe('no network');
    expect(await gui.openAsync(UIID.Main)).toBeInstanceOf(Node);
  });

  it('stays until its opener lets it go, and is asked only once', async () => {
    let goOn = () => {};
    const onBeforeRemove = vi.fn((_node: Node, next: () => void) => {
      goOn = next;
    });
    // The opener's onAdded resolves the promise, since open itself returns nothing to wait for.
    await new Promise((resolve) => gui.open(UIID.Main, 1, { onAdded: resolve, onBeforeRemove }));
    heard();
    gui.remove(UIID.Main);
    // While the opener holds the screen back, a second remove must call neither the hook nor the
    // opener again.
    gui.remove(UIID.Main);
    expect([gui.has(UIID.Main), heard()]).toEqual([true, 'before 1']);
    goOn();
    // Calling the continuation twice must not report the removal twice.
    goOn();
    expect([gui.has(UIID.Main), heard()]).toEqual([false, 'removed 1']);
    expect(onBeforeRemove).toHaveBeenCalledOnce();
  });

  it('destroyed by others leaves its layer free', async () => {
    const node = await gui.openAsync(UIID.AddMoneyView);
    node!.destroy();
    // The layer's block has to go as well, or it would go on catching touches with no pop-up left
    // to close.
    expect([gui.has(UIID.AddMoneyView), gui.popup.block.enabled]).toEqual([false, false]);
  });

  it('that its layer only gives out keeps living', async () => {
    const node = await gui.openAsync(UIID.Main);
    gui.removeByNode(node!);
    // The node is only detached, so it stays valid without a parent, and clearing the tree after
    // the test no longer reaches it.
    expect([node!.isValid, node!.parent, gui.has(UIID.Main)]).toEqual([true, null, false]);
  });
});

it('blocks what lies below as long as one pop-up is open', async () => {
  await opened(UIID.AddMoneyView, UIID.ItemInfoView);
  gui.remove(UIID.AddMoneyView);
  expect(gui.popup.block.enabled).toBe(true);
  gui.remove(UIID.ItemInfoView);
  expect(gui.popup.block.enabled).toBe(false);
});

it('clears all screens but the main one, and those that still wait for their turn', async () => {
  await opened(UIID.Main, UIID.GuideView, UIID.AdventureView, UIID.AddMoneyView, UIID.Window);
  gui.open(UIID.CommonRewardGetView);
  // One reward screen is under way and the other waits behind it; clearing has to drop both, or
  // the second would turn up once the first is gone.
  gui.open(UIID.CommonRewardGetView);
  gui.clearWithOutView(UIID.Main);
  await Promise.resolve();
  // Goes through the whole table rather than the screens opened above; its keys are strings, hence
  // the conversion.
  const open = Object.keys(UIConfigData).filter((id) => gui.has(Number(id)));
  expect(open).toEqual([String(UIID.Main)]);
  expect([gui.popup.block.enabled, gui.dialog.block.enabled]).toEqual([false, false]);
});
