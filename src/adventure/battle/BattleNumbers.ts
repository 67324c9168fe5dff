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
/** How far a number has risen when the next one has room below it. */
const lineHeight = 32;

/** The numbers and words over the heads of those who fight. */
export class BattleNumbers {
  /** The latest number of each of the hero's layers, and how much it tells. */
  private readonly latest = new Map<Node, { node: Node; amount: number }>();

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
    else this.add(Shop_prefabEnum.damageLabel, damageRoot, '-', amount);
  }

  beParry(): void {
    this.play(Shop_prefabEnum.effect_gedang, this.layers.damageRoot, origin);
  }

  healHero(amount: number): void {
    this.add(Shop_prefabEnum.addHpLabel, this.layers.addHpRoot, '+', amount);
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

  /** What he gains or loses in one moment is one number: many in one place could not be read. */
  private add(key: Shop_prefabEnum, layer: Node, sign: '+' | '-', amount: number): void {
    const last = this.latest.get(layer);
    if (last?.node.parent === layer && last.node.y < lineHeight) {
      last.amount += amount;
      last.node.getComponent(Label)!.text = `${sign}${last.amount}`;
      return;
    }
    this.latest.set(layer, { node: this.lift(key, layer, origin, `${sign}${amount}`), amount });
  }

  private lift(key: Shop_prefabEnum, parent: Node, { x, y }: Point, text: string): Node {
    const node = parent.addChild(takeNode(key));
    node.setPosition(x, y);
    node.getComponent(Label)!.text = text;
    node.opacity = 1;
    tween(node).delay(0.7).to(0.3, { opacity: 0 }).start();
    tween(node)
      .to(1, { y: y + 50 }, { easing: 'quadOut' })
      .call(() => giveBack(key, node))
      .start();
    return node;
  }
}

const origin: Point = { x: 0, y: 0 };
