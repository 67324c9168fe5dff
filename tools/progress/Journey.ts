/*
 * Plays the game in a loop of steps and writes into one diary what was reached and what looked
 * wrong. In each round the ledger reads the purses and the screen, the traveller takes a step, and
 * the ledger compares the change with what was shown. Taps come back through a callback in the
 * middle of the step, so the ledger learns of a button's own price before it closes.
 */
import { smc } from '../../src/account/smc';
import type { Headless } from '../../src/engine/headless/Headless';
import type { Node } from '../../src/engine/scene/Node';
import { tree } from '../../src/engine/scene/SceneTree';
import { Label } from '../../src/engine/scene/ui/Label';
import { shown } from '../../test/playGame';
import { count, Diary, note, reached } from './Diary';
import { Ledger } from './Ledger';
import { screenOf, textIn } from './sight';
import { standing } from './standing';
import { Traveller } from './Traveller';

/** What no player should read: a key, or what a number or a name that is missing leaves. */
const flawed = /^[a-z][A-Za-z]+\.[A-Za-z]\w*$|undefined|NaN|\[object|null/;

/** A player's way through the game, by taps alone, with its milestones and what was wrong on the way. */
export class Journey {
  readonly ledger: Ledger;
  private readonly traveller: Traveller;

  constructor(
    private readonly game: Headless,
    readonly diary = new Diary(),
    { pays = false, tellsTaps = false } = {},
  ) {
    // A diary that is handed in again keeps its first start time.
    diary.begun ||= game.now;
    const onTap = (node: Node) => {
      this.noteTap(node);
      if (tellsTaps) console.log(standing(), '|', screenOf(node), node.name, textIn(node));
    };
    // Both write straight into the diary's own sets and memory, so nothing has to be copied back
    // after a step.
    this.ledger = new Ledger(game, diary.gaps);
    this.traveller = new Traveller(game, onTap, diary.memory, pays);
  }

  /** Plays for so many minutes, or until something has come true. */
  async play(minutes: number, isOver: () => boolean = () => false): Promise<void> {
    const { diary, game } = this;
    // Counted from the minutes already in the diary: at 12 minutes, play(5) ends at 17 or a little
    // later, as a step is never cut short.
    const end = diary.minutes + minutes;
    while (diary.minutes < end && !isOver()) {
      const before = game.now;
      this.ledger.open();
      await this.traveller.step();
      await this.ledger.close();
      // Taken after the ledger has closed, because closing may run the game on while coins still
      // fly.
      diary.minutes += (game.now - before) / 60_000;
      diary.now = game.now;
      this.look();
    }
  }

  private look(): void {
    const { diary } = this;
    const { usr, map } = smc.account.AccountModel;
    if (usr.mainTaskId !== reached(diary, 'task')) {
      const text = textIn(shown('labelDesc') ?? tree.root.children[0]).replace(/<[^>]*>/g, '');
      note(diary, 'task', usr.mainTaskId, text);
    }
    if (map.user.shopLevel !== reached(diary, 'shop level')) note(diary, 'shop level', map.user.shopLevel);
    const { pointId } = map.adventureInfo;
    // Noted in tens: with 10 reached, point 27 is noted as 20, and a jump to 47 as 40.
    if (pointId >= reached(diary, 'adventure point') + 10) {
      note(diary, 'adventure point', pointId - (pointId % 10));
    }
    findFlaws(tree.root, diary.flaws);
  }

  private noteTap(node: Node): void {
    this.ledger.tap(node);
    if (!/^Add(Money|Item)/.test(screenOf(node))) return;
    // The first word of the screen's text is the key, so amounts after it don't split the count.
    count(this.diary.shortages, textIn(shown(screenOf(node)) ?? node).split(' ')[0]);
  }
}

/**
 * Hidden branches are left out whole, and the set keeps a flaw that stays on screen from being
 * listed at each look.
 */
function findFlaws(node: Node, flaws: Set<string>): void {
  if (!node.activeInHierarchy) return;
  const text = node.getComponent(Label)?.text;
  if (text && flawed.test(String(text))) flaws.add(`${screenOf(node)}/${node.name}: ${text}`);
  for (const child of node.children) findFlaws(child, flaws);
}
