/*
 * Chains tweens on one icon: 0.1 s aside, 0.1 s shrinking to 0.7, 0.1 s of rest, then flight and
 * scaling together, so `landed` runs about 0.7 to 1.1 seconds after the start.
 */
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { AudioType } from '../enums/AudioType';
import { GameTool } from '../GameTool';
import { services } from '../services';

/** An icon jumps aside, grows, and flies to a place, where it arrives with a sound. */
export function flyTo(icon: Node, place: Node, endScale: number, landed: () => void): void {
  // Read once, at the call: a place that moves later is not followed.
  const { x, y } = place.worldPosition;
  const aside = { x: icon.x + GameTool.randFloat(0, 100), y: icon.y + GameTool.randFloat(-60, 60) };
  tween(icon)
    .to(0.1, aside, { easing: 'sineOut' })
    .to(0.1, { scale: 0.7 })
    .delay(0.1)
    .parallel(
      tween(icon).to(GameTool.randFloat(0.4, 0.8), icon.parent!.toLocal(x, y), { easing: 'sineIn' }),
      tween(icon).to(0.4, { scale: endScale }),
    )
    .call(() => {
      services.audio.playEffect(AudioType.Sound_4);
      landed();
    })
    .start();
}
