/*
 * Lays out the feature buttons at the right edge in two groups, one below the other. Their place
 * here is only a beginning: SideBar decides which of them show and moves those between the two
 * layouts. The clicks for folding and for the super gift are handled in SideBar, the others in
 * AdventureView.
 */
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { FeatureButton } from '../../../hud/main/Features';
import { SideBar } from './SideBar';

/** Along the right edge, where monsters only come in. */
export function Side(): Element {
  return (
    <node edges={whole} use={SideBar}>
      <layout
        name="top1Root"
        w={8}
        edges={{ right: 8, top: 134 }}
        anchor={[1, 1]}
        gap={4}
        bindNode="top1Root"
      >
        <FeatureButton name="btnGift" icon="store" label="home.tips8" click="btn_gift" />
        <FeatureButton name="btnGuestEvent" icon="story" label="home.tips4" click="btn_event" />
      </layout>
      <layout
        name="top2Root"
        w={8}
        edges={{ right: 8, top: 240 }}
        anchor={[1, 1]}
        gap={12}
        bindNode="top2Root"
      >
        <FeatureButton name="btnActivity" icon="gong" label="home.tips18" click="btn_activity" />
        <FeatureButton
          name="btnSuperGift2"
          icon="gift2"
          label="home.tips15"
          click="btn_superGift2"
          dot="gift2RedPoint"
        />
        <FeatureButton name="btnFirstCharge" icon="redEnvelope" label="home.tips20" click="btn_FirstCharge" />
        <Fold name="hideBtn" angle={90} click="btn_hide" />
        <Fold name="showBtn" angle={-90} click="btn_show" />
      </layout>
    </node>
  );
}

/**
 * The name serves twice, as the node's name and as the SideBar field it is bound to, so it must
 * match that field. The two arrows are turned by opposite angles.
 */
function Fold({ name, angle, click }: { name: string; angle: number; click: string }): Element {
  return (
    <node name={name} w={92} h={80} click={click} bindNode={name} melts>
      <sprite picture="texture/hud/feature" w={52} h={52} />
      <sprite picture="texture/ui/arrow" w={24} h={28} angle={-angle} />
    </node>
  );
}
