import { isCovered } from '../../src/core/guide/guide';
import type { Headless } from '../../src/engine/headless/Headless';
import { middleOf } from '../../src/engine/headless/middleOf';
import type { Node, Point } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { shown } from '../../test/playGame';
import { bearsRepeating, endsChoice, follows, isBusy, isExit, isPointless, timesOf } from './habits';
import { type IsFresh, inAdventure } from './inAdventure';
import { inStore } from './inStore';
import { idleChoice, isEarning, isForTask, isRecipeForTask } from './onStreet';
import { buttonsBelow, hasDot, isPriced, keyOf, screenOf, textIn } from './sight';
import { sortGoods } from './sortGoods';

/** Seconds until a player tries the same again; of what he only looks at, he tires more each time. */
const patience = 90;
const day = 86_400;
/** The same for a red dot that stays, and for what was too dear. */
const longPatience = 600;
const dearPatience = 180;
/** What a player looks into now and then: after so many seconds, and with a red dot sooner. */
const rounds: readonly [name: string, pause: number, soonest: number][] = [
  ['tab2', 600, 15],
  ['catCushion', 600, 60],
  ['tab0', 900, 300],
  ['tab1', 900, 300],
  ['btnTreasure', 1800, 900],
  ['btnGift', 10_800, 900],
];
const handReach = 130;
const coarse = 1 / 10;

/** What costs too much at one stall may be cheap at the next. */
const offerOf = (node: Node): string => `${keyOf(node)} ${textIn(node)}`;

const isShortage = (node: Node): boolean => /^Add(Money|Item)/.test(screenOf(node));

/** How often, and when last, somebody has tapped what. */
export type Memory = Map<string, { count: number; times: number[] }>;

/**
 * Somebody who plays by what is on the screen: reads, follows the hand and the red dots, and buys what he can.
 * One who pays money buys pots with it.
 */
export class Traveller {
  /** What could not be paid, and until when it is left alone. */
  private readonly dear = new Map<string, number>();
  /** After a lost fight he gets stronger first. */
  private lostAt = Number.NEGATIVE_INFINITY;
  private last: Node | null = null;
  private turn = 0;

  constructor(
    private readonly game: Headless,
    private readonly onTap: (node: Node) => void = () => {},
    private readonly memory: Memory = new Map(),
    private readonly pays = false,
  ) {}

  /** Looks at the screen and does one thing. */
  async step(): Promise<void> {
    this.turn++;
    const lesson = shown('GuideView');
    const pointed = shown('talkNode') ?? shown('ring');
    // What has opened over the lesson is answered first.
    if (lesson && pointed && !isCovered(lesson)) return this.tap(pointed);
    const all = buttonsBelow();
    const buttons = all.filter((node) => !isPriced(node));
    const screen = buttons.map(screenOf).findLast((name) => name && name !== 'mainMenu') ?? '';
    const here = buttons.filter((node) => screenOf(node) === screen);
    const isAdventure = screen === 'AdventureView';
    if (isBusy(screen, here)) return this.handle();
    if (screen === 'AdventureFailView') this.lostAt = this.game.now;
    const next = buttons.find(({ name }) => name === follows[this.last?.name ?? '']);
    const isFresh: IsFresh = (node, within) => this.isFresh(node, 1, within);
    const wish =
      next ??
      (this.pays ? inStore(screen, all, isFresh) : undefined) ??
      buttons.find(({ name }) => name === (shown('downTipsNode') ? 'sellBtn' : 'useBtn')) ??
      this.belowHand(buttons, screen) ??
      inAdventure(screen, isAdventure ? buttons : here, isFresh) ??
      (screen ? this.chooseOn(isAdventure ? buttons : here) : this.chooseOnStreet(buttons));
    await (wish ? this.tap(wish) : this.tapBeside());
  }

  private belowHand(buttons: readonly Node[], screen: string): Node | undefined {
    const hand = shown('finger');
    // The hand may point at what lies below a pop-up.
    if (!hand || (screen && screenOf(hand) !== screen)) return undefined;
    const tapped = buttons.find((node) => node.name === hand.name && this.isFresh(node, 12));
    if (tapped) return tapped;
    const finger = hand.worldPosition;
    return buttons.find((node) => {
      const { x, y } = middleOf(node);
      return Math.hypot(x - finger.x, y - finger.y) < handReach && this.isFresh(node, 12);
    });
  }

  private chooseOn(buttons: Node[]): Node | undefined {
    const useful = buttons.filter((node) => !isExit(node));
    const wish =
      useful.find((node) => hasDot(node) && this.isFresh(node, 2)) ??
      [...useful.filter((node) => !endsChoice(node)), ...useful.filter(endsChoice)].find(
        (node) => !isPointless(node) && this.isFresh(node),
      );
    if (!wish && this.last && isShortage(buttons[0])) {
      this.dear.set(offerOf(this.last), this.game.now + dearPatience * 1000);
    }
    return wish ?? buttons.find(isExit);
  }

  private chooseOnStreet(buttons: Node[]): Node | undefined {
    const named = (name: string) => buttons.find((node) => node.name === name);
    const task = named('taskNode');
    if (task && (shown('doneMark') || (this.turn % 5 === 0 && this.isFresh(task, 1, 40)))) return task;
    const poor = named('materialPoor');
    if (poor && this.isFresh(poor)) return poor;
    const income = buttons.find(isEarning);
    if (income) return income;
    for (const [name, pause, soonest] of rounds) {
      const node = named(name);
      if (!node || shown('locked', node)) continue;
      if (this.isFresh(node, 1, hasDot(node) ? soonest : pause)) return node;
    }
    const street = idleChoice(buttons);
    return (
      buttons.find(
        (node) => screenOf(node) && node !== task && hasDot(node) && this.isFresh(node, 1, longPatience),
      ) ?? street[this.turn % Math.max(1, street.length)]
    );
  }

  private isFresh(node: Node, times = timesOf(node), within = patience): boolean {
    // An empty kitchen needs the copper more than a better one; a full one needs no free food.
    if (shown('btnLevel', node) && (shown('materialPoor') || !isForTask())) return false;
    if (keyOf(node).startsWith('MenuInfoView btnUplevel') && !isRecipeForTask()) return false;
    if (keyOf(node).startsWith('AdventureView btnStart') && this.game.now < this.lostAt + longPatience * 1000)
      return false;
    if (node.name === 'btnUnlimited' && !shown('materialPoor')) return false;
    const key = keyOf(node);
    if ((this.dear.get(offerOf(node)) ?? 0) > this.game.now) return false;
    const { count, times: taps } = this.memory.get(key) ?? { count: 0, times: [] };
    const isDull = times === 1 && within === patience && !hasDot(node) && !bearsRepeating(node);
    const wait = isDull ? Math.min(day, within * 2 ** (count - 1)) : within;
    return taps.filter((time) => time > this.game.now - wait * 1000).length < times;
  }

  private async handle(): Promise<void> {
    if (shown('goodsLayer')) await sortGoods(this.game, this.turn);
    else await this.game.run(3, coarse);
  }

  private async tapBeside(): Promise<void> {
    await this.touch({ x: 0, y: [600, -600, 0][this.turn % 3] });
    await this.game.run(0.5, coarse);
  }

  private async touch({ x, y }: Point): Promise<void> {
    tree.touches.down(1, x, y);
    await this.game.run(0.1, coarse);
    tree.touches.up(1, x, y);
    await this.game.run(0.1, coarse);
  }

  private async tap(node: Node): Promise<void> {
    this.onTap(node);
    if (!isExit(node) && !isShortage(node)) this.last = node;
    const key = keyOf(node);
    const { count, times } = this.memory.get(key) ?? { count: 0, times: [] };
    this.memory.set(key, { count: count + 1, times: [...times.slice(-40), this.game.now] });
    await this.touch(middleOf(node));
    // What only earns money opens nothing that one would have to wait for.
    await this.game.run(screenOf(node) ? 0.6 : isEarning(node) ? 0.4 : 1.4, coarse);
  }
}
