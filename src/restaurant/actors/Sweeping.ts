/*
 * Swings a broom and loops puffs of dust around it, starting afresh whenever it is enabled.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';

/** Dust that whirls about a broom. */
export class Sweeping extends Component {
  broom!: Node;
  readonly dust: Node[] = [];
  private time = 0;

  override onEnable(): void {
    this.time = 0;
  }

  override update(dt: number): void {
    this.time += dt;
    const swing = Math.sin(this.time * 9);
    this.broom.x = 46 * swing;
    this.broom.angle = -16 * swing;
    for (const [index, puff] of this.dust.entries()) {
      // Runs from 0 to 1 in 0.625 seconds, staggered by index; the puff rises from -34 towards 12,
      // growing and fading.
      const age = (this.time * 1.6 + index * 0.37) % 1;
      puff.setPosition((index - 1.5) * 52 + 20 * swing, 46 * age - 34);
      puff.scale = 0.5 + 0.7 * age;
      puff.opacity = 0.9 * (1 - age);
    }
  }
}
