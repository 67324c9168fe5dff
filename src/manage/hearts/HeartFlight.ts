/*
 * Sends each heart from one node to another in a chain of tweens, then hides it and plays a sound.
 * With 0.3 seconds of jump and rest before the flight, a heart arrives after about 0.7 to 1.1
 * seconds.
 */
import { AudioType } from '../../core/enums/AudioType';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import { tween } from '../../engine/scene/tween/Tween';
import { random } from '../../engine/services/random';

const between = (low: number, high: number): number => low + random() * (high - low);

/** Hearts that jump out of the box and fly to the bar that they fill. */
export function letHeartsFly(hearts: readonly Node[], from: Node, to: Node): void {
  for (const heart of hearts) {
    heart.active = true;
    heart.worldPosition = from.worldPosition;
    heart.scale = 0.3;
    const { x, y } = heart;
    // The tween moves local x and y, so the goal is turned into the space of the heart's parent.
    const aim = heart.parent!.toLocal(to.worldPosition.x, to.worldPosition.y);
    tween(heart)
      .to(0.1, { x: x + between(0, 100), y: y + between(-60, 60) }, { easing: 'sineOut' })
      .to(0.1, { scale: 0.7 })
      .delay(0.1)
      .call(() => tween(heart).to(0.4, { scale: 0.6 }).start())
      .to(between(0.4, 0.8), aim, { easing: 'sineIn' })
      .call(() => {
        heart.active = false;
        services.audio.playEffect(AudioType.Sound_4);
      })
      .start();
  }
}
