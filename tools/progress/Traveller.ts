import type { Headless } from '../../src/engine/headless/Headless';
import type { Node } from '../../src/engine/scene/Node';
import { shown } from '../../test/playGame';
import { endsChoice, follows, isBusy, isExit, isPointless, timesOf } from './habits';
import { buttonsBelow, centreOf, hasDot, screenOf } from './sight';
import { sortGoods } from './sortGoods';

/** Seconds until a player tries the same again. */
const patience = 90;
/** The same for a red dot that stays, and for what was too dear. */
const longPatience = 600;
const dearPatience = 180;
const handReach = 130;
const coarse = 1 / 20;

/** Buttons of one name, as in a list, are told apart by their place. */
function keyOf(node: Node): string {
  const { x, y } = centreOf(node);
  return `${screenOf(node)} ${node.name} ${Math.round(x / 30)} ${Math.round(y / 30)}`;
}

const isShortage = (node: Node): boolean => /^Add(Money|Item)/.test(screenOf(node));

/** Somebody who plays by what is on the screen: reads, follows the hand and the red dots, and buys what he can. */
export class Traveller {
  private readonly taps = new Map<string, number[]>();
  /** What could not be paid, and until when it is left alone. */
  private readonly dear = new Map<string, number>();
  private last: Node | null = null;
  private turn = 0;

  constructor(
    private readonly game: Headless,
    private readonly onTap: (node: Node) => void = () => {},
  ) {}

  /** Looks at the screen and does one thing. */
  async step(): Promise<void> {
    this.turn++;
    const pointed = shown('talkNode') ?? shown('ring');
    if (pointed) return this.tap(pointed);
    const buttons = buttonsBelow();
    const screen = buttons.map(screenOf).findLast((name) => name && name !== 'mainMenu') ?? '';
    const here = buttons.filter((node) => screenOf(node) === screen);
    if (isBusy(screen, here)) return this.handle();
    const next = buttons.find(({ name }) => name === follows[this.last?.name ?? '']);
    const wish =
      next ??
      buttons.find(({ name }) => name === (shown('downTipsNode') ? 'sellBtn' : 'useBtn')) ??
      buttons.find((node) => this.isBelowHand(node) && this.isFresh(node, 12)) ??
      (screen ? this.chooseOn(here) : this.chooseOnStreet(buttons));
    await (wish ? this.tap(wish) : this.tapBeside());
  }

  private isBelowHand(node: Node): boolean {
    const finger = shown('finger')?.worldPosition;
    const { x, y } = centreOf(node);
    return !!finger && Math.hypot(x - finger.x, y - finger.y) < handReach;
  }

  private chooseOn(buttons: Node[]): Node | undefined {
    const useful = buttons.filter((node) => !isExit(node));
    const wish =
      useful.find((node) => hasDot(node) && this.isFresh(node, 2)) ??
      [...useful.filter((node) => !endsChoice(node)), ...useful.filter(endsChoice)].find(
        (node) => !isPointless(node) && this.isFresh(node),
      );
    if (!wish && this.last && isShortage(buttons[0])) {
      this.dear.set(keyOf(this.last), this.game.now + dearPatience * 1000);
    }
    return wish ?? buttons.find(isExit);
  }

  private chooseOnStreet(buttons: Node[]): Node | undefined {
    const named = (name: string) => buttons.find((node) => node.name === name);
    const task = named('taskNode');
    if (task && (shown('doneMark') || this.turn % 5 === 0)) return task;
    const poor = named('materialPoor');
    if (poor && this.isFresh(poor)) return poor;
    const street = buttons.filter((node) => !screenOf(node));
    return (
      buttons.find(
        (node) => screenOf(node) && node !== task && hasDot(node) && this.isFresh(node, 1, longPatience),
      ) ?? street[this.turn % Math.max(1, street.length)]
    );
  }

  private isFresh(node: Node, times = timesOf(node), within = patience): boolean {
    // An empty kitchen needs the copper more than a better one; a full one needs no free food.
    const isPoor = !!shown('materialPoor');
    if ((node.name === 'btnLevel' && isPoor) || (node.name === 'btnUnlimited' && !isPoor)) return false;
    const key = keyOf(node);
    if ((this.dear.get(key) ?? 0) > this.game.now) return false;
    const since = this.game.now - within * 1000;
    return (this.taps.get(key) ?? []).filter((time) => time > since).length < times;
  }

  private async handle(): Promise<void> {
    if (shown('goodsLayer')) await sortGoods(this.game, this.turn);
    else await this.game.run(3, coarse);
  }

  private async tapBeside(): Promise<void> {
    await this.game.tapAt(0, [600, -600, 0][this.turn % 3]);
    await this.game.run(0.5, coarse);
  }

  private async tap(node: Node): Promise<void> {
    this.onTap(node);
    if (!isExit(node) && !isShortage(node)) this.last = node;
    const key = keyOf(node);
    this.taps.set(key, [...(this.taps.get(key) ?? []).slice(-40), this.game.now]);
    await this.game.tap(node);
    await this.game.run(screenOf(node) ? 0.6 : 1.4, coarse);
  }
}
