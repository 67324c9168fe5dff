import { giveBack, takeNode } from '../../core/pools';
import { Shop_prefabEnum } from '../../core/Shop_prefabEnum';
import type { Node, Point } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';
import { random } from '../../engine/services/random';
import { MonsterDamageLabel } from './MonsterDamageLabel';

/** The layers of the numbers: over the hero what he loses and what he gains, and over the monsters. */
interface Layers {
  readonly damageRoot: Node;
  readonly addHpRoot: Node;
  readonly monsterDamageRoot: Node;
}

/** A monster's chest. */
const chest = 60;
/** Numbers of blows that fall together lie side by side. */
const apart = 30;

/** The numbers and words over the heads of those who fight. */
export class BattleNumbers {
  constructor(private readonly layers: Layers) {}

  /** A monster's loss. */
  damage({ x, y }: Point, amount: number, isCritical: boolean): void {
    const key = isCritical ? Shop_prefabEnum.effect_baoji : Shop_prefabEnum.monsterDamageLabel;
    const place = { x: x + (random() - 0.5) * apart, y: y + chest };
    this.play(key, this.layers.monsterDamageRoot, place, amount);
  }

  monsterbeParry(place: Point): void {
    this.tellAbove(Shop_prefabEnum.effect_gedang, place);
  }
  tellAbove(word: Shop_prefabEnum, { x, y }: Point): void {
    this.play(word, this.layers.monsterDamageRoot, { x, y: y + chest });
  }

  /** A monster's gain. */
  monsterLeechEffect({ x, y }: Point, amount: number): void {
    this.lift(Shop_prefabEnum.addHpLabel, this.layers.monsterDamageRoot, { x, y: y + 50 }, `+${amount}`);
  }

  heroDamage(amount: number, isCritical: boolean): void {
    const { damageRoot } = this.layers;
    if (isCritical) this.play(Shop_prefabEnum.effect_baoji, damageRoot, origin, amount);
    else this.lift(Shop_prefabEnum.damageLabel, damageRoot, origin, `-${amount}`);
  }

  beParry(): void {
    this.play(Shop_prefabEnum.effect_gedang, this.layers.damageRoot, origin);
  }

  healHero(amount: number): void {
    this.lift(Shop_prefabEnum.addHpLabel, this.layers.addHpRoot, origin, `+${amount}`);
  }

  /** His blow hits two. */
  fenlieShow(): void {
    this.play(Shop_prefabEnum.effect_fenlie, this.layers.addHpRoot, origin);
  }
  /** A monster's parry was in vain. */
  noParryShow(): void {
    this.play(Shop_prefabEnum.effect_noParry, this.layers.addHpRoot, origin);
  }

  private play(key: Shop_prefabEnum, parent: Node, { x, y }: Point, amount = 0): void {
    const node = parent.addChild(takeNode(key));
    node.setPosition(x, y);
    node.getComponent(MonsterDamageLabel)!.play(amount);
  }

  private lift(key: Shop_prefabEnum, parent: Node, { x, y }: Point, text: string): void {
    const node = parent.addChild(takeNode(key));
    node.setPosition(x, y);
    node.getComponent(Label)!.text = text;
    tween(node)
      .to(1, { y: y + 50 }, { easing: 'quadOut' })
      .call(() => giveBack(key, node))
      .start();
  }
}

const origin: Point = { x: 0, y: 0 };
