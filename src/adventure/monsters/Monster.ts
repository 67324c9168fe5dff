import { takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Node } from '../../engine/scene/Node';
import { Entity } from '../../engine/services/entities/Entity';
import type { Battle } from '../battle/Battle';
import { MonsterModelComp } from './MonsterModelComp';
import { MonsterViewComp } from './MonsterViewComp';

/** A guest whom hunger has turned into a monster. */
export class Monster extends Entity {
  MonsterModel!: MonsterModelComp;
  MonsterView: MonsterViewComp | null = null;
  battle!: Battle;

  protected override init(): void {
    this.add(MonsterModelComp);
  }

  /** Comes onto the field. */
  load(parent: Node): void {
    const node = parent.addChild(takeNode(Shop_prefabEnum.monster));
    this.add(node.getComponent(MonsterViewComp)!).initData();
  }

  override destroy(): void {
    if (!this.isValid) return;
    this.battle.forget(this);
    // The view first: it still reads the model while it leaves.
    this.remove(MonsterViewComp);
    super.destroy();
  }
}
