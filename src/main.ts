/*
 * Starts the game in the page: it opens the browser side, fills in the shared services, adds
 * `Main` to the scene tree and boots it. The storage and the loader are set before `boot` is
 * called. A boot that fails is reported and tried again in place, while an error elsewhere in
 * `start` leads to a reload of the page.
 */
import { smc } from './account/smc';
import { Main } from './boot/Main';
import { chunks } from './bundles/chunks';
import { services } from './core/services';
import { openBrowser } from './engine/browser/openBrowser';
import { showFailure } from './engine/browser/showFailure';
import { webAssets } from './engine/browser/webAssets';
import { Node } from './engine/scene/Node';
import { tree } from './engine/scene/SceneTree';
import { appLife } from './engine/services/appLife';
import { LocalStore } from './engine/services/LocalStore';
import { ResourceLoader } from './engine/services/ResourceLoader';

async function start(): Promise<void> {
  const { store } = await openBrowser(document.getElementById('game')!, playElsewhere);
  appLife.onOpened(() => document.getElementById('splash')?.remove());
  services.storage = new LocalStore(store);
  services.res = new ResourceLoader(webAssets(import.meta.env.BASE_URL, chunks));
  const main = tree.root.addChild(new Node('Main')).addComponent(Main);
  main.gui = tree.root;
  await bootUntilItWorks(main);
  // For a look from the browser's console.
  Object.assign(window, { services, smc, tree });
}

/** Two pages would overwrite each other's progress. */
async function playElsewhere(): Promise<void> {
  await showFailure('游戏已在另一个页面继续。\nThe game goes on in another page.');
  appLife.restart();
}

async function bootUntilItWorks(main: Main): Promise<void> {
  // Only a boot that doesn't throw leaves the loop. Awaiting `showFailure` keeps it from spinning,
  // and the same `Main` is booted again, so `boot` must bear a second call after a partial one.
  for (;;) {
    try {
      await main.boot();
      return;
    } catch (error) {
      console.error(error);
      await showFailure(
        '游戏没能打开，请检查网络后重试。\nThe game could not be opened. Please check your network and try again.',
      );
    }
  }
}

start().catch(async (error) => {
  console.error(error);
  await showFailure('这台设备无法显示游戏画面。\nThis device could not show the game.');
  location.reload();
});
