/*
 * Shows a reward box in one of three states and makes it hop while it can be opened. `Box` builds
 * the glow and both pictures and hands them to `RewardBox`, whose `state` setter switches them and
 * starts or ends the hopping.
 */
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { tween } from '../../engine/scene/tween/Tween';
import { tweens } from '../../engine/scene/tween/TweenSystem';
import { Turning } from './Turning';

export type BoxState = 'closed' | 'ready' | 'opened';

/** A box that waits for its time, beckons once it can be opened, and stays open when it is empty. */
export class RewardBox extends Component {
  glow!: Node;
  closedBox!: Node;
  openedBox!: Node;
  /**
   * Matches what `Box` builds: glow and opened box hidden, closed box shown. Setting `closed`
   * first thus changes nothing.
   */
  private current: BoxState = 'closed';

  get state(): BoxState {
    return this.current;
  }
  set state(state: BoxState) {
    // Setting `ready` again lets the hop run on instead of starting it anew.
    if (state === this.current) return;
    this.current = state;
    this.glow.active = state === 'ready';
    this.closedBox.active = state !== 'opened';
    this.openedBox.active = state === 'opened';
    // Has to come before `beckon`, whose tween it would otherwise stop at once.
    this.stopTweens();
    if (state === 'ready') this.beckon();
  }

  private beckon(): void {
    // One round takes 0.73 seconds of movement and 0.9 of rest, and repeats until `stopTweens`
    // ends it.
    tween(this.closedBox)
      .to(0.14, { scaleX: 1.1, scaleY: 0.88 })
      .to(0.16, { scaleX: 0.95, scaleY: 1.1, y: 12 }, { easing: 'quadOut' })
      .to(0.07, { angle: 7 })
      .to(0.07, { angle: -7 })
      .to(0.07, { angle: 0 })
      .to(0.12, { scaleX: 1.06, scaleY: 0.93, y: 0 }, { easing: 'quadIn' })
      .to(0.1, { scaleX: 1, scaleY: 1 })
      .delay(0.9)
      .repeatForever()
      .start();
  }

  private stopTweens(): void {
    tweens.stopAll(this.closedBox);
    // A hop can be cut off halfway, tilted or in the air, so the box is put back to the pose in
    // which `Box` builds it.
    Object.assign(this.closedBox, { scaleX: 1, scaleY: 1, angle: 0, y: 0 });
  }
}

/** `bind` hands over its `RewardBox`. */
export function Box({ w = 100, ...rest }: NodeProps): Element {
  return (
    <node w={w} h={w} use={RewardBox} eager {...rest}>
      <node name="glow" bindNode="glow" active={false}>
        <sprite picture="texture/effect/rays" color="#ffd25e" w={w * 1.7} h={w * 1.7} use={Turning} />
      </node>
      <sprite name="closedBox" picture="texture/ui/box_closed" w={w} h={w} bindNode="closedBox" />
      <sprite
        name="openedBox"
        picture="texture/ui/box_opened"
        w={w}
        h={w}
        bindNode="openedBox"
        active={false}
      />
    </node>
  );
}
