import { smc } from '../../src/account/smc';
import type { Headless } from '../../src/engine/headless/Headless';
import { middleOf } from '../../src/engine/headless/middleOf';
import type { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { ScrollView } from '../../src/engine/scene/ui/ScrollView';
import { Sprite } from '../../src/engine/scene/ui/Sprite';
import { mainScreen } from '../../src/hud/main/mainScreen';
import { shown, shownParts } from '../../test/playGame';
import { isExit } from './habits';
import { buttonsBelow, keyOf, screenOf } from './sight';

/** What a player takes, raises or starts where a red dot has led him; a later one only when no earlier one is there. */
const answers = [
  /^(btnGet|btnGetReward|btnGot|btnBox|btnFree|claim|normal|milestone\d)$/,
  /^(btnLanke|btnUplevel|btnUpContent|btnMult|btnStart|btnUnlock|btnRaise|useBtn)$/,
  /^(btnUpgrade|btnDrawOne|btnChooseMenu|materialItem|lane-\d|addBtn)$/,
  /^(btnStudy|getBtn|managerBtn)$/,
  /^(searchBtn|goBtn)$/,
];
/** These sell something or lead elsewhere on some screens. */
const elsewhere =
  /^(ActivityView goBtn|AddItemTipsView|AddMoneyView|MenuView btnStudy|TreasureInfoView btnUnlock)/;

const isTab = (name: string): boolean =>
  /^(btn|day)?nav\d|tab\d|^(kind\d|adBtn|goldBtn|baowuBtn|heishi)$/i.test(name);
/** The street, the adventure and the main screen over them. */
const isGround = (node: Node): boolean => /^(mainMenu|AdventureView|dropRoot|)$/.test(screenOf(node));
/** The saved game without what changes by itself: its clocks, and what the battle brings. */
const belongings = (): string =>
  JSON.stringify(smc.account.AccountModel.map, (key, value) =>
    /^(saveTask|idle.*|silver|exp)$/.test(key) ||
    (typeof value === 'number' && /time|cds?$|^now|latest/i.test(key))
      ? 0
      : value,
  );

/** The red dots on the screen, those below an open board as well. */
function redDots(node: Node = tree.root, found: Node[] = []): Node[] {
  if (!node.active || node.isFrozen) return found;
  if (node.getComponent(Sprite)?.frame?.path === 'texture/ui/red_dot') found.push(node);
  for (const child of node.children) redDots(child, found);
  return found;
}

/** The buttons that the dots stand on, or close beside. */
function marked(buttons: readonly Node[]): Node[] {
  return redDots().flatMap((dot) => {
    for (let at: Node | null = dot; at; at = at.parent) if (buttons.includes(at)) return [at];
    if (isGround(dot)) return [];
    const { x, y } = dot.worldPosition;
    const away = (button: Node) => {
      const middle = middleOf(button);
      const [dx, dy] = [
        Math.abs(middle.x - x) - button.width / 2,
        Math.abs(middle.y - y) - button.height / 2,
      ];
      return Math.max(dx, dy);
    };
    const [beside] = buttons
      .filter((button) => screenOf(button) === screenOf(dot) && away(button) < 30)
      .sort((one, other) => away(one) - away(other));
    return beside ? [beside] : [];
  });
}

const mostVisits = 80;
const mostTaps = 400;

/** Goes after every red dot and does what it asks for; tells of those that stay when nothing is left to do. */
export class DotFollower {
  readonly faults = new Set<string>();
  readonly followed = new Set<string>();
  /** What was tapped without a gain, since the last gain or on this page. */
  private readonly vain = new Set<string>();

  constructor(
    private readonly game: Headless,
    private readonly log: (text: string) => void = () => {},
  ) {}

  /** On the street or in the adventure, wherever the player is. */
  async followAll(): Promise<void> {
    await this.answer(null);
    const idle = new Set<string>();
    for (let visit = 0; visit < mostVisits; visit++) {
      const button = this.callers().find(({ name }) => !idle.has(name));
      if (!button) return;
      const { name } = button;
      this.followed.add(name);
      this.log(name);
      const before = belongings();
      await this.tap(button);
      await this.answer(button);
      this.findLate();
      if (before !== belongings()) continue;
      idle.add(name);
      if (this.callers().includes(button)) this.faults.add(`${name}: there is nothing to do`);
    }
    this.faults.add(`${this.callers().map(({ name }) => name)}: there is no end`);
  }

  private callers(): Node[] {
    return marked(buttonsBelow().filter((node) => isGround(node) && !/taskNode|btnBack/.test(node.name)));
  }

  /** Does what the dots ask for on the open screens, and leaves them. */
  private async answer(caller: Node | null): Promise<void> {
    this.vain.clear();
    const asking = new Set(caller ? [caller] : []);
    const left = new Map<string, string>();
    for (let taps = 0; taps < mostTaps; taps++) {
      const lesson = shown('talkNode') ?? shown('ring');
      if (lesson) {
        await this.tap(lesson);
        continue;
      }
      const buttons = buttonsBelow().filter((node) => !isGround(node));
      for (const [screen, fault] of left) if (!shown(screen)) this.faults.add(fault);
      left.clear();
      if (!buttons.length && !shown('beside')) return;

      const calling = marked(buttons).filter((node) => !this.vain.has(keyOf(node)) && !isExit(node));
      const isAsked = !caller || [...asking].some((node) => node.isValid && redDots(node).length);
      const wish =
        calling.find(({ name }) => !isTab(name)) ?? (isAsked ? this.choose(buttons) : null) ?? calling.at(-1);
      const screen = buttons.length ? screenOf(buttons.at(-1)!) : '';
      if (wish) {
        if (calling.includes(wish)) asking.add(wish);
        await this.use(wish);
      } else if (await this.scrollOn(screen)) this.forget(screen);
      else {
        const dot = redDots().find((node) => screenOf(node) === screen);
        if (dot) left.set(screen, `${screen}: the dot of ${dot.parent?.name} stays`);
        const exit = buttons.find(isExit);
        await (exit ? this.tap(exit) : this.game.tapAt(0, 640));
        await this.game.run(0.5, 1 / 20);
        if (!shown(screen)) this.forget(screen);
      }
    }
    this.faults.add(`${caller?.name}: the visit has no end`);
  }

  private choose(buttons: readonly Node[]): Node | undefined {
    const fresh = buttons.filter((node) => !this.vain.has(keyOf(node)) && !elsewhere.test(keyOf(node)));
    for (const pattern of answers) {
      const found = fresh.find(({ name }) => pattern.test(name));
      if (found) return found;
    }
  }

  private async use(button: Node): Promise<void> {
    const key = keyOf(button);
    const screen = screenOf(button);
    const before = belongings();
    this.log(`  ${key}`);
    await this.tap(button);
    if (before !== belongings()) this.vain.clear();
    else {
      if (isTab(button.name)) this.forget(screen);
      this.vain.add(key);
    }
  }

  /** Another page has other buttons at the same places. */
  private forget(screen: string): void {
    for (const key of this.vain) {
      const [place, name] = key.split(' ');
      if (place === screen && !isTab(name)) this.vain.delete(key);
    }
  }

  /** What a dot shows must be what it would show if it looked again. */
  private findLate(): void {
    const before = redDots();
    mainScreen.running!.refreshRedPoint();
    const after = redDots();
    for (const dot of new Set([...before, ...after]))
      if (before.includes(dot) !== after.includes(dot))
        this.faults.add(`${dot.parent?.name}: the dot is late`);
  }

  private async scrollOn(screen: string): Promise<boolean> {
    for (const { node, content, vertical } of shownParts(ScrollView)) {
      if (screenOf(node) !== screen || !vertical) continue;
      const start = content.y;
      const { x, y } = middleOf(node);
      tree.touches.down(1, x, y - 60);
      for (let way = 20; way <= 200; way += 20) {
        tree.touches.move(1, x, y - 60 + way);
        await this.game.run(0.02);
      }
      await this.game.run(0.2);
      tree.touches.up(1, x, y + 140);
      await this.game.run(1, 1 / 20);
      if (Math.abs(content.y - start) > 20) return true;
    }
    return false;
  }

  private async tap(node: Node): Promise<void> {
    await this.game.tap(node);
    await this.game.run(0.8, 1 / 20);
    await this.game.until(() => !shown('Loading2'), 'the curtain');
  }
}
