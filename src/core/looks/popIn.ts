import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { AudioType } from '../enums/AudioType';
import { services } from '../services';

/** Things come one after the other, each with its own clink; many take no longer than a few. */
export function popIn(nodes: readonly Node[], delay: number, step = 0.08): void {
  const shown = nodes.filter(({ active }) => active);
  const pause = Math.min(step, 0.6 / shown.length);
  for (const [i, node] of shown.entries()) {
    const { scaleX: scale } = node;
    node.scale = 0;
    tween(node)
      .delay(delay + i * pause)
      .call(() => services.audio.playEffect(AudioType.Sound_4))
      .to(0.26, { scale }, { easing: 'backOut' })
      .start();
  }
}
