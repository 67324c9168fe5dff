import { FightAttEnum } from '../../core/enums/FightAttEnum';
import { GameTool } from '../../core/GameTool';
import { openPool } from '../../core/pools';
import type { BattleView } from '../battle/BattleView';
import type { Monster } from '../monsters/Monster';
import { AdventureMgr } from '../rules/AdventureMgr';
import { Blow } from './Blow';
import { Effect } from './Effect';

/** How something strikes: what it needs, and what it does. */
export interface Move {
  /** The prefabs of all that it shows. */
  readonly keys: readonly string[];
  strike(blow: Blow): void;
}

/** A hero's own way with the gear of each part, from the first to the sixth. */
export interface Style {
  readonly moves: readonly Move[];
  /** His blows keep up with a stage that runs faster. */
  readonly isHasty?: boolean;
}

/** The hero in use, with his style. */
export class Master {
  private isReady = false;
  private readonly effects = new Map<string, Effect>();

  constructor(
    readonly view: BattleView,
    readonly style: Style,
  ) {
    void this.prepare();
  }

  private async prepare(): Promise<void> {
    const keys = new Set(this.style.moves.flatMap((move) => move.keys));
    await Promise.all([...keys].map((key) => openPool('maps', key, 3)));
    this.isReady = true;
  }

  /** Strikes with the gear of a part; the first part may split its blow between two monsters. */
  attack(part: number, targets: readonly Monster[]): void {
    if (!this.isReady) return;
    const move = this.style.moves[part - 1];
    const splits = part === 1 && this.splits();
    const hit = splits ? targets : targets.slice(0, 1);
    for (const target of hit) move.strike(new Blow(this, part, target, hit.length > 1));
    if (splits) this.view.numbers.fenlieShow();
  }

  /** "At most": even without any skill one blow in a hundred splits. */
  private splits(): boolean {
    return GameTool.randInt(0, 99) <= AdventureMgr.Instance.getChefAttByEnum(FightAttEnum.fenlieRate, true);
  }

  /** The one effect of this name that all blows of a kind share. */
  effect(key: string): Effect {
    let effect = this.effects.get(key);
    if (!effect) {
      effect = new Effect(key, true);
      this.effects.set(key, effect);
    }
    return effect;
  }
}
