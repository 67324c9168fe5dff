import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { stopTweens, tween } from '../../engine/scene/tween/Tween';

const dark = 0.66;
const fadeTime = 0.16;

/** All shades that are open. */
const open = new Set<Darkness>();
/** The dark one that was closed last; it may still be fading. */
let leaving: Node | null = null;

/**
 * On the shade behind a pop-up. However many pop-ups lie over each other, only the foremost one's shade is dark:
 * it darkens the others and the game alike, once.
 */
export class Darkness extends Component {
  private isDark = false;

  override onLoad(): void {
    this.node.opacity = 0;
  }
  override onEnable(): void {
    open.add(this);
    share();
    if (this.isDark) this.takeOver();
  }
  override onDisable(): void {
    open.delete(this);
    if (this.isDark) leaving = this.node;
    share();
    if (this.node.isFrozen) return;
    // Only hidden, with no picture that fades: it may come again.
    leaving = null;
    this.isDark = false;
    this.node.opacity = 0;
  }

  /** One pop-up follows the other: the game does not light up in between. */
  private takeOver(): void {
    if (!leaving?.isValid || !leaving.isFrozen) return;
    this.node.opacity = leaving.opacity;
    leaving.active = false;
    this.fade();
  }

  /** One that lay below may have been brought to the front. */
  override update(): void {
    if (open.size > 1) share();
  }

  set(isDark: boolean): void {
    if (isDark === this.isDark) return;
    this.isDark = isDark;
    if (isDark && leaving && !leaving.isFrozen) this.node.opacity = leaving.opacity;
    this.fade();
  }

  private fade(): void {
    stopTweens(this.node);
    tween(this.node)
      .to(fadeTime, { opacity: this.isDark ? dark : 0 })
      .start();
  }
}

/** On a darkness that comes and goes in a way of its own, such as a lesson's: below it no pop-up's shade is needed. */
export class OwnDarkness extends Darkness {
  override onLoad(): void {}
  override set(): void {}
}

function share(): void {
  const all = [...open];
  const foremost = all.reduce((front, one) => (isBefore(one.node, front.node) ? one : front), all[0]);
  for (const one of all) one.set(one === foremost);
}

/** Whether the node is drawn after the other one, and so over it. */
function isBefore(node: Node, other: Node): boolean {
  const [one, two] = [placeInTree(node), placeInTree(other)];
  const level = one.findIndex((index, i) => index !== two[i]);
  return level >= 0 && one[level] > (two[level] ?? -1);
}

function placeInTree(node: Node): number[] {
  const { parent } = node;
  return parent ? [...placeInTree(parent), parent.children.indexOf(node)] : [];
}
