import type { Page } from 'playwright-core';

/** Runs in the page: the centre of the visible node of this name, in the page's pixels. */
const findPlace = `(name) => {
  const node = window.tree?.root.find(name);
  if (!node?.activeInHierarchy) return null;
  const { x, y } = node.toWorld((0.5 - node.anchorX) * node.width, (0.5 - node.anchorY) * node.height);
  const box = document.querySelector('canvas').getBoundingClientRect();
  const scale = box.width / 750;
  return { x: box.left + box.width / 2 + x * scale, y: box.top + box.height / 2 - y * scale };
}`;

/** Runs in the page: moves the game on, and lets what is ready go on after each frame. */
const passTime = `async (seconds) => {
  for (let frame = 0; frame < seconds * 60; frame++) {
    window.tree.step(1 / 60);
    await Promise.resolve();
    if (frame % 15 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  await new Promise((resolve) => requestAnimationFrame(resolve));
}`;

/** Someone before the screen: sees where things are, clicks on the picture, and has no patience for waits. */
export class Player {
  /** What went wrong in the page. */
  readonly failures: string[] = [];

  constructor(readonly page: Page) {
    page.on('pageerror', ({ message }) => this.failures.push(message));
  }

  /** From the start button to the street. */
  async enter(): Promise<void> {
    await this.page.waitForFunction('window.tree');
    await this.tapOnce('starBtn');
    const isIn = async () => (await this.place('mainMenu')) && !(await this.place('Loading2'));
    await this.until(isIn, 'the street');
  }

  async reload(): Promise<void> {
    await this.page.reload();
    await this.enter();
  }

  async takeReward(): Promise<void> {
    await this.until(() => this.place('CommonRewardGetView'), 'the reward');
    await this.pass(1);
    await this.tap('beside');
    await this.until(async () => !(await this.place('CommonRewardGetView')), 'the reward to be taken');
  }

  /** Something of the account, such as "map.user.shopLevel". */
  account<T>(property: string): Promise<T> {
    return this.page.evaluate(`smc.account.AccountModel.${property}`);
  }

  place(name: string): Promise<{ x: number; y: number } | null> {
    return this.page.evaluate(`(${findPlace})(${JSON.stringify(name)})`);
  }

  /** Clicks where this node is seen; whatever lies over it gets the click. */
  async tap(name: string): Promise<void> {
    // What has just come there takes no tap yet.
    await this.pass(0.7);
    const place = await this.place(name);
    if (!place) throw new Error(`There is no ${name} to tap`);
    await this.page.mouse.click(place.x, place.y);
    await this.pass(0.1);
  }

  pass(seconds: number): Promise<void> {
    return this.page.evaluate(`(${passTime})(${seconds})`);
  }

  async until(isTrue: () => Promise<unknown>, what: string, seconds = 60): Promise<void> {
    for (let waited = 0; !(await isTrue()); waited += 0.5) {
      if (waited > seconds) throw new Error(`Waited ${seconds} seconds for ${what}`);
      await this.pass(0.5);
    }
  }

  async tapOnce(name: string, seconds?: number): Promise<void> {
    await this.until(() => this.place(name), name, seconds);
    await this.tap(name);
  }
}
