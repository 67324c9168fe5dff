import { bright } from '../../core/looks/letters';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { MarketView } from './MarketView';

export function MarketPrefab(): Element {
  return (
    <PopUpScreen name="MarketView" use={MarketView} close="close">
      <scroll name="scrollView" horizontal y={-56} w={750} h={1170} bind="scrollView">
        <node name="marketContent" anchor={[0, 0.5]} w={750} h={1170} bindNode="marketContent" />
      </scroll>
      <sprite picture="texture/hud/roof" w={750} h={130} edges={{ top: 0 }}>
        <Held name="powerNode" x={-190} icon="ic_tili" label="textPower" />
        <node name="timeNode" y={24} bindNode="timeNode">
          <label w={130} h={44} fit="shrink" size={32} {...bright} bind="textTime" />
        </node>
        <Held name="CopperNode" x={190} icon="ic_igold" label="labelCopper" click="onBtnAddCopperClick">
          <sprite picture="texture/icon/plus" x={84} w={40} h={40} />
        </Held>
      </sprite>
      <Arrow name="leftArrow" x={-334} click="onBtnLeftClick" />
      <Arrow name="rightArrow" x={334} scaleX={-1} click="onBtnRightClick" />
    </PopUpScreen>
  );
}

interface HeldProps {
  name: string;
  x: number;
  icon: string;
  label: string;
  click?: string;
  children?: Element;
}

function Held({ name, x, icon, label, click, children }: HeldProps): Element {
  return (
    <node name={name} x={x} y={24} w={220} h={84} click={click}>
      <sprite picture="texture/ui/pill" w={212} h={52} />
      <sprite picture={`texture/common/item/${icon}`} x={-86} w={62} h={62} />
      <label x={2} w={110} h={40} fit="shrink" size={28} bind={label} />
      {children}
    </node>
  );
}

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
