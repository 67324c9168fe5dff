import { smc } from '../../src/core/smc';
import type { Headless } from '../../src/engine/headless/Headless';
import type { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { Label } from '../../src/engine/scene/ui/Label';
import { appLife } from '../../src/engine/services/appLife';
import { shown } from '../../test/playGame';
import { screenOf, textIn } from './sight';
import { Traveller } from './Traveller';

export interface Milestone {
  /** Minutes that were played until then. */
  minutes: number;
  day: number;
  what: string;
}

const hour = 3_600_000;
/** What no player should read: a key, or what a number or a name that is missing leaves. */
const flawed = /^[a-z][A-Za-z]+\.[A-Za-z]\w*$|undefined|NaN|\[object|null/;

/** A player's way through the game, by taps alone, with its milestones and what was wrong on the way. */
export class Journey {
  readonly milestones: Milestone[] = [];
  readonly flaws = new Set<string>();
  /** How often something was short, by what the pop-up calls it. */
  readonly shortages = new Map<string, number>();
  minutes = 0;
  private readonly start: number;
  private readonly traveller: Traveller;
  private task = 0;
  private level = 0;
  private point = 0;

  constructor(private readonly game: Headless) {
    this.start = game.now;
    this.traveller = new Traveller(game, (node) => this.noteTap(node));
  }

  /** Plays for so many minutes, or until something has come true. */
  async play(minutes: number, isOver: () => boolean = () => false): Promise<void> {
    const end = this.minutes + minutes;
    while (this.minutes < end && !isOver()) {
      const before = this.game.now;
      await this.traveller.step();
      this.minutes += (this.game.now - before) / 60_000;
      this.look();
    }
  }

  /** The game waits in the background. */
  async rest(hours: number): Promise<void> {
    appLife.hide();
    this.game.now += hours * hour;
    appLife.show();
    await this.game.run(1);
  }

  private look(): void {
    const { usr, map } = smc.account.AccountModel;
    if (usr.mainTaskId !== this.task) {
      this.task = usr.mainTaskId;
      this.note(`task ${this.task}: ${textIn(shown('labelDesc') ?? tree.root.children[0])}`);
    }
    if (map.user.shopLevel !== this.level) {
      this.level = map.user.shopLevel;
      this.note(`shop level ${this.level}`);
    }
    const { pointId } = map.adventureInfo;
    if (pointId >= this.point + 10) {
      this.point = pointId - (pointId % 10);
      this.note(`adventure point ${this.point}`);
    }
    findFlaws(tree.root, this.flaws);
  }

  private note(what: string): void {
    const day = Math.floor((this.game.now - this.start) / (24 * hour)) + 1;
    this.milestones.push({ minutes: this.minutes, day, what: what.replace(/<[^>]*>/g, '') });
  }

  private noteTap(node: Node): void {
    if (!/^Add(Money|Item)/.test(screenOf(node))) return;
    const what = textIn(shown(screenOf(node)) ?? node).split(' ')[0];
    this.shortages.set(what, (this.shortages.get(what) ?? 0) + 1);
  }
}

function findFlaws(node: Node, flaws: Set<string>): void {
  if (!node.activeInHierarchy) return;
  const text = node.getComponent(Label)?.text;
  if (text && flawed.test(String(text))) flaws.add(`${screenOf(node)}/${node.name}: ${text}`);
  for (const child of node.children) findFlaws(child, flaws);
}
