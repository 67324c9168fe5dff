import { lang } from '../../core/looks/lang';
import { HintHand } from '../../core/looks/PointingHand';
import type { NodeProps } from '../../engine/scene/prefab/elements';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { FloatingWord, WorkBar } from '../kitchen/marks';
import { StallViewComp } from './StallViewComp';

export const StallLeft = (): Element => <Stall name="Stall_left" tilt={1} />;
export const StallRight = (): Element => <Stall name="Stall_right" tilt={-1} />;

/** Back to front: house, cook behind the counter, goods, the cook's hands, coins, awning, and what hangs over all. */
function Stall({ name, tilt }: { name: string; tilt: 1 | -1 }): Element {
  return (
    <node name={name} use={StallViewComp}>
      <sprite name="back" bindNode="back" />
      <node y={24}>
        <skeleton name="chefSpineDown" bind="chefSpineDown" />
      </node>
      <Counter />
      <Standing>
        <sprite name="goods" bindNode="goods" />
      </Standing>
      <node y={24}>
        <skeleton name="chefSpineUp" bind="chefSpineUp" />
      </node>
      <sprite name="awning" bindNode="awning" />
      <Lantern x={-99} angle={3 * tilt} />
      <Lantern x={99} angle={3 * tilt} />
      {/* Whoever taps the cook means the coins before him, and where there are none, the stall, like the roof. */}
      <node y={150} w={222} h={200} click="btn_upLevelPart" />
      <node name="table" y={108} w={206} h={116} click="btn_tableClick" eager bindNode="table" />
      <Tabletop />
      <Signs />
      <node name="posAddspeed" x={40 * tilt} y={215} bindNode="posAddspeed" />
      {/* On the counter: over the roof hang the signs that hurry a dish, and on the table lie the coins. */}
      <node name="posUplevel" x={98 * tilt} y={2} bindNode="posUplevel" />
      <HintHand scaleX={tilt} />
      {/* It rises no higher than the floor of the stall behind. */}
      <FloatingWord y={225} />
    </node>
  );
}

const floor = -8;

/** What stands on the floor line, and gives way to it. */
function Standing({ children }: { children: Element | Element[] }): Element {
  return (
    <node y={floor} bindNode="standing">
      <node y={-floor}>{children}</node>
    </node>
  );
}

/** Lies before the guests. The coins are at the table's far edge: over the hair of those who queue, not over their eyes. */
function Tabletop(): Element {
  return (
    <node name="tabletop" bindNode="tabletop">
      <Standing>
        <node y={18}>
          <node name="coinRoot" y={66} bindNode="coinRoot" />
        </node>
      </Standing>
      <skeleton
        name="upLevelSpine"
        y={70}
        figure="spine/am_stallUp/am_stallUp"
        bind="upLevelSpine"
        active={false}
      />
    </node>
  );
}

function Counter(): Element {
  return (
    <node name="counter" w={210} h={70} y={30} click="btn_upLevelPart">
      <node y={-30}>
        <Standing>
          <sprite name="front" picture="texture/shop_1/zaotai_1/zaotai_1_1" y={-90} bind="front" />
          <sprite name="worktop" picture="texture/shop_1/zaotai_1/zaotai_1_0" y={-12} bind="worktop" />
          <sprite name="pot" picture="texture/shop_1/zaotai_1/zaotai_1_2" y={-12} bind="pot" />
        </Standing>
      </node>
    </node>
  );
}

function Lantern({ x, angle }: { x: number; angle: number }): Element {
  return (
    <node x={x} y={142} angle={angle}>
      <sprite picture="texture/street/lanternGlow" scale={0.8} />
      <sprite picture="texture/street/lantern" y={1} scale={0.58} />
    </node>
  );
}

/** Where a tap on a sign that hurries the stall is felt: wider than it looks, above all below it. */
const sign: NodeProps = { w: 140, h: 130, anchor: [0.5, 0.65] };

/** What the stall is busy with, or what it waits for. */
function Signs(): Element {
  return (
    <node name="signs" y={236}>
      {/* A finger that taps a sign again and again slips off below it, where the stall would open. */}
      <node name="cookNode" {...sign} click="btn_addSpeed" eager bindNode="cookNode" active={false} fades>
        <sprite picture="texture/ui/bubble" w={104} h={92} />
        <sprite name="foodIc" type="contained" y={16} w={52} h={44} bindNode="foodIc" />
        <WorkBar y={-14} bind="cookPro" />
      </node>
      <Sign name="materialPoor" bind="materialPoorNode" click="btn_matarialPoor" word="market.tips15">
        <sprite name="ic" type="contained" y={18} w={50} h={50} />
      </Sign>
      <Sign name="unlockTips" bind="unlockTips" click="btn_unlockTips" word="home.tips19">
        <sprite name="unlockIcon" type="contained" y={18} w={50} h={50} bindNode="unlockIcon" />
      </Sign>
      <node
        name="btnAddSpeed"
        {...sign}
        click="btn_AddTransfSpeed"
        eager
        bindNode="btnAddSpeed"
        active={false}
        fades
      >
        <sprite picture="texture/ui/round_blue" />
        <sprite picture="texture/icon/lightning" y={4} w={58} h={58} />
      </node>
      <node name="stopTips" w={100} h={90} click="btn_tips" bindNode="stopTips" active={false} fades>
        <sprite picture="texture/ui/bubble" w={100} h={88} />
        <sprite picture="texture/service/plateMissing" y={8} />
      </node>
      {/* Below the sign: above it, the task card would hide it on a stall high on the screen. */}
      <sprite
        name="tips"
        picture="texture/ui/toast"
        y={-76}
        w={230}
        h={64}
        bindNode="tips"
        active={false}
        fades
      >
        <label w={190} h={44} fit="shrink" size={24} color="#fff4dd" use={lang('home.tips22')} />
      </sprite>
    </node>
  );
}

interface SignProps {
  name: string;
  bind: string;
  click: string;
  /** Language key of the word on it. */
  word: string;
  children: Element;
}

function Sign({ name, bind, click, word, children }: SignProps): Element {
  return (
    <node name={name} w={110} h={96} click={click} bindNode={bind} active={false} fades>
      <sprite picture="texture/ui/bubble" w={108} h={100} />
      {children}
      <label
        y={-18}
        w={92}
        h={26}
        fit="shrink"
        size={20}
        color="#fffaf0"
        outline={{ color: '#c4443a', width: 4 }}
        use={lang(word)}
      />
    </node>
  );
}
