/*
 * Draws a strip for a collection's progress and fills it from a single record. `CollectionStrip`
 * builds the nodes and binds them to the fields of `Collection`; `show` must then be called with a
 * `Standing` to give them content. It sets all the parts on each call, so nothing of an earlier
 * level stays behind. The state of the box is also read back, through `boxFull`, to tell whether
 * there is something to collect.
 */
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Box, type RewardBox } from '../../core/looks/RewardBox';
import { ViewUtil } from '../../core/ViewUtil';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { Sprite } from '../../engine/scene/ui/Sprite';

interface Standing {
  badge: string;
  stars: number;
  /** Stars that fill the box; null past the last level. */
  needed: number | null;
  /** What the level gives, and the next one; null without a next. */
  now: string;
  next: string | null;
  rewardNum: number;
  rewardPicture: string;
}

/** How far a collection has come: the level's badge and bonus, and a box that the stars fill. */
export class Collection extends Component {
  levelIcon!: Node;
  labelDescNow!: Label;
  labelDescNext!: Label;
  nextNode!: Node;
  collectProgress!: Label;
  progress!: Sprite;
  box!: RewardBox;
  reward!: Node;
  rewardIcon!: Node;
  labelRewardNum!: Label;

  /**
   * Reflects the last call of `show`; stars gained since then don't count until it is called
   * again.
   */
  get boxFull(): boolean {
    return this.box.state === 'ready';
  }

  /**
   * A null `needed` marks the last level: the bar is full, the box opened and the reward hidden. A
   * null `next` only hides the line about the next bonus.
   */
  show({ badge, stars, needed, now, next, rewardNum, rewardPicture }: Standing): void {
    ViewUtil.setSingleSpriteFrame(this.levelIcon, badge, 'game');
    ViewUtil.setSingleSpriteFrame(this.rewardIcon, rewardPicture, 'game');
    this.labelDescNow.text = now;
    this.labelDescNext.text = next ?? '';
    this.nextNode.active = next !== null;
    this.collectProgress.text = needed === null ? stars : `${stars}/${needed}`;
    // With 12 stars of 20 the bar stands at 0.6 and the box is closed. With 25 of 20 the text
    // reads 25/20, the bar is held at 1 and the box is ready. `needed` must be above 0, as 0 of 0
    // gives no number.
    this.progress.fillRange = needed === null ? 1 : Math.min(1, stars / needed);
    const isFull = needed !== null && stars >= needed;
    this.box.state = needed === null ? 'opened' : isFull ? 'ready' : 'closed';
    this.reward.active = needed !== null;
    this.labelRewardNum.text = `x${rewardNum}`;
  }
}

/** A tap on the box calls `click`; `bind` hands over the `Collection`. */
export function CollectionStrip({ click, ...rest }: NodeProps): Element {
  // `click` is taken out of the props so that it lands on the box and not on the whole strip. The
  // rest is spread last, so a caller's value wins over the defaults, `use` included.
  return (
    <sprite picture="texture/ui/inset" w={656} h={132} use={Collection} {...rest}>
      <sprite name="levelIcon" type="contained" x={-272} w={96} h={104} bindNode="levelIcon" />
      <rich x={-28} y={38} w={370} h={34} fit="shrink" align="left" size={25} bind="labelDescNow" />
      <Bar x={-28} y={0} w={370} h={34} color="jade" fill="progress">
        <label
          y={1}
          w={300}
          h={28}
          fit="shrink"
          size={22}
          {...bright}
          name="collectProgress"
          bind="collectProgress"
        />
      </Bar>
      <layout x={-213} y={-38} anchor={[0, 0.5]} gap={8} bindNode="nextNode">
        <label size={22} color={soft} use={lang('menu.tips17')} />
        <label size={23} color="#4c8f22" bind="labelDescNext" />
      </layout>
      <node name="btnGot" x={246} w={140} h={128} click={click} eager>
        <Box x={-10} y={12} w={88} bind="box" />
        <node y={-38} bindNode="reward">
          <sprite name="rewardIcon" type="contained" x={-32} w={42} h={42} bindNode="rewardIcon" />
          <label x={18} w={60} h={32} fit="shrink" align="left" size={25} {...bright} bind="labelRewardNum" />
        </node>
      </node>
    </sprite>
  );
}
