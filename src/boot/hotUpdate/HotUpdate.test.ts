/*
 * Drives the update component with a fake driver, a fake language service and a fake window
 * opener, so no network, texts or screens are needed. Each test calls open, which puts a hollow
 * loading component and the update component on one node in the real scene tree, then plays the
 * driver by calling the on... methods itself. The results are read from the loading screen's data,
 * from the mocks' call counts and from the questions list. The platform, the tree and the mocks
 * are shared by the tests, so they are put back after each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { LanguageManager } from '../../core/language/LanguageManager';
import type { LayerManager } from '../../core/layers/LayerManager';
import type { PromptSettings } from '../../core/layers/PromptWindow';
import { services } from '../../core/services';
import { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { appLife } from '../../engine/services/appLife';
import { platform } from '../../engine/services/platform';
import { LoadingViewComp } from '../loading/LoadingViewComp';
import { HotUpdate } from './HotUpdate';

/**
 * Keeps the data object of the real loading component but empties its life cycle, so that no
 * tables or bundles are loaded. It is still found by getComponent(LoadingViewComp), being a
 * subclass.
 */
class Loading extends LoadingViewComp {
  override onLoad(): void {}
  override start(): void {}
  /**
   * A field of the instance hides the inherited method, so each opened screen counts its own
   * calls.
   */
  override enter = vi.fn(async () => {});
}

/**
 * One driver for all tests. Its network answer is true unless a test overrides it for a single
 * call.
 */
const hot = {
  init: vi.fn(),
  checkUpdate: vi.fn(),
  hotUpdate: vi.fn(),
  clearHotUpdateStorage: vi.fn(),
  isOnLocalNetwork: vi.fn(() => true),
  endGame: vi.fn(),
};
let questions: PromptSettings[];

beforeEach(() => {
  questions = [];
  // Returns the key without its prefix, so the expected prompts below are bare keys.
  services.language = { getLangByID: (key: string) => key.replace('common.', '') } as LanguageManager;
  services.gui = {
    // Keeps the settings instead of showing a window; a test answers by calling okFunc or
    // cancelFunc itself.
    open: (_: unknown, question: PromptSettings) => questions.push(question),
  } as never as LayerManager;
});
afterEach(() => {
  platform.host = 'browser';
  tree.root.destroyAllChildren();
  // Forgets the calls but leaves the spy on restart in place.
  vi.clearAllMocks();
});

function open(host: typeof platform.host = 'android') {
  platform.host = host;
  const node = new Node();
  const loading = node.addComponent(Loading);
  // The driver must be there before the component joins the node, because onLoad hands the
  // component to it at once.
  const update = Object.assign(new HotUpdate(), { hot });
  tree.root.addChild(node).addComponent(update);
  return { loading, update };
}

it('checks in a native app only, and lets the loading screen go on when there is nothing new', () => {
  open('browser');
  expect(hot.init).not.toHaveBeenCalled();
  const { loading, update } = open();
  expect(hot.init).toHaveBeenCalledWith(update);
  expect(loading.data.prompt).toBe('update_tips_check_update');
  update.onNoNeedToUpdate();
  expect(loading.enter).toHaveBeenCalledOnce();
});

// Sizes are rounded up to whole K below one megabyte: 1 byte gives 1K and 1536 bytes, being 1.5K,
// give 2K. A total of 0 bytes counts as not yet known and keeps the checking text.
it.each([
  [0, 0, 'update_tips_check_update'],
  [1, 1, 'update_tips_update1K/1K (50%)'],
  [3 * 1024 * 1024, 1536, 'update_tips_update2K/3.0M (50%)'],
])('tells of a download of %d bytes', (totalBytes, downloadedBytes, prompt) => {
  const { loading, update } = open();
  update.onUpdateProgress({ share: 0.505, totalBytes, downloadedBytes, downloadedFiles: 2, totalFiles: 4 });
  // The share of 0.505 is cut to 50 in the prompt but kept as 50.50 in the data; finished and
  // total count files, not bytes.
  expect(loading.data).toEqual({ finished: 2, total: 4, progress: '50.50', prompt });
});

it('downloads with the consent of the player, who hears the price on a mobile network', () => {
  const { update } = open();
  update.onNeedToUpdate(null, 1536);
  questions[0].cancelFunc!();
  expect(hot.endGame).toHaveBeenCalledOnce();
  questions[0].okFunc!();
  expect(hot.hotUpdate).toHaveBeenCalledOnce();
  // Holds for one call, so the second press of the same button meets a mobile network and leads to
  // a new question instead of a download.
  hot.isOnLocalNetwork.mockReturnValueOnce(false);
  questions[0].okFunc!();
  expect(hot.hotUpdate).toHaveBeenCalledOnce();
  // The 1536 bytes are rounded up to 2K, and the B is added by the question.
  expect(questions[1].content).toBe('update_nowifi_tip2KB');
  questions[1].okFunc!();
  expect(hot.hotUpdate).toHaveBeenCalledTimes(2);
});

it('checks again after a failure, and restarts the game a second after success', () => {
  // Replaced by an empty function, so that the test run itself is not restarted.
  const restart = vi.spyOn(appLife, 'restart').mockImplementation(() => {});
  const { loading, update } = open();
  update.onUpdateFailed();
  expect(hot.checkUpdate).toHaveBeenCalledOnce();
  update.onUpdateSucceed();
  expect(loading.data).toMatchObject({ progress: '100', prompt: 'update_tips_update_success' });
  // The steps add up to 0.9 and then 1.1 seconds, one on each side of the delay of one second.
  tree.step(0.9);
  expect(restart).not.toHaveBeenCalled();
  tree.step(0.2);
  expect(restart).toHaveBeenCalledOnce();
});
