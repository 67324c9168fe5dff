/*
 * Lays out the frame of the market screen: an empty scroll area for the pages, a roof with power,
 * its timer and copper, and an arrow at either side. `MarketView` adds the pages and handles the
 * taps.
 */
import { DropType } from '../../core/enums/DropType';
import { Currency } from '../../core/looks/Currency';
import { bright } from '../../core/looks/letters';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { MarketView } from './MarketView';

/**
 * The content is anchored at its left edge, so `MarketView` can widen it and count page positions
 * from there; 750 is only its width before the pages come in.
 */
export function MarketPrefab(): Element {
  return (
    <PopUpScreen name="MarketView" use={MarketView} close="close">
      <scroll name="scrollView" horizontal y={-56} w={750} h={1170} bind="scrollView">
        <node name="marketContent" anchor={[0, 0.5]} w={750} h={1170} bindNode="marketContent" />
      </scroll>
      <sprite picture="texture/hud/roof" w={750} h={130} edges={{ top: 0 }}>
        <node y={24}>
          <Currency name="powerNode" x={-190} icon="ic_tili" label="textPower" />
          <Currency
            name="CopperNode"
            x={190}
            icon="ic_igold"
            kind={DropType.copper}
            label="labelCopper"
            click="onBtnAddCopperClick"
          />
        </node>
        <node name="timeNode" y={24} bindNode="timeNode">
          <label w={130} h={44} fit="shrink" size={32} {...bright} bind="textTime" />
        </node>
      </sprite>
      <Arrow name="leftArrow" x={-334} click="onBtnLeftClick" />
      <Arrow name="rightArrow" x={334} scaleX={-1} click="onBtnRightClick" />
    </PopUpScreen>
  );
}

/**
 * `name` also serves as the binding, so it has to match a node field of `MarketView`. Both arrows
 * use one picture, mirrored for the right side by a `scaleX` of -1.
 */
function Arrow({
  name,
  x,
  scaleX,
  click,
}: {
  name: string;
  x: number;
  scaleX?: number;
  click: string;
}): Element {
  return (
    <node name={name} x={x} y={290} w={84} h={110} scaleX={scaleX} bindNode={name} click={click}>
      <sprite picture="texture/ui/arrow" w={64} h={74} />
    </node>
  );
}
