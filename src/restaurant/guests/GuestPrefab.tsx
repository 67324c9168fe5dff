/*
 * Lays out the node that a guest borrows from the pool: its figure, the heart, the reaction, the
 * bar of its patience and the bubble of a special guest. The bind names are the fields through
 * which GuestBody and GuestViewComp reach these parts, so the two have to change together. Which
 * marks show is decided there, by dress and by the steps of the visit.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GuestViewComp } from './GuestViewComp';

/** Stands on (0, 0); what it feels and waits for shows over its head. */
export function GuestPrefab(): Element {
  // The dish rests at (-13, 24), the same point as hand in GuestViewComp, where its hop ends. The
  // node called body reaches down over the guest, so a tap on the figure counts like one on the
  // bubble.
  return (
    <node name="guest" use={GuestViewComp}>
      <skeleton name="spine" bind="spine">
        {/* In the hand, whichever way the guest looks. */}
        <sprite name="eatFood" x={-13} y={24} type="contained" w={40} h={34} bind="eatFoodSp" fades />
      </skeleton>
      <HeartGauge />
      <skeleton
        name="spineEat"
        x={-38}
        y={100}
        scale={0.65}
        figure="spine/effect/reaction/reaction"
        bind="spineEat"
        fades
      />
      <sprite
        name="angry"
        picture="texture/service/angry"
        x={36}
        y={112}
        scale={0.8}
        bindNode="angryNode"
        fades
      />
      <WaitingBar />
      <label name="labelId" y={150} size={20} bind="labelId" />
      <node name="choose" y={138} w={92} h={92} bindNode="btnChoose" click="onBtnChooseClick" fades>
        <sprite picture="texture/ui/bubble" w={96} h={88} />
        <sprite picture="texture/common/wenhao" type="contained" y={8} w={54} h={54} />
        <node name="body" y={-90} w={80} h={110} click="onBtnChooseClick" />
      </node>
    </node>
  );
}

function HeartGauge(): Element {
  return (
    <sprite
      name="heart"
      picture="texture/service/heartEmpty"
      x={38}
      y={92}
      scale={0.7}
      bindNode="heartNode"
      fades
    >
      <sprite
        name="heartPro"
        picture="texture/service/heartFull"
        type="filled"
        fillFrom="bottom"
        fillRange={0}
        bind="heartProSp"
      />
      <sprite name="full" picture="texture/effect/sparkle" x={14} y={12} scale={0.7} bindNode="fullSpine" />
    </sprite>
  );
}

/** At the feet, where it hides neither the cook nor the coins; a tap anywhere on the guest counts. */
function WaitingBar(): Element {
  // The node called need has no picture and only catches taps; onLoad makes it let them through
  // unless the guest waits in vain.
  return (
    <node name="waite" bindNode="waiteNode" fades>
      <node name="need" y={52} w={80} h={130} bindNode="need" click="onBtnWaitClick" />
      <sprite picture="texture/service/timer" y={-14}>
        <sprite picture="texture/service/timerFill" type="filled" bind="waitePro" />
      </sprite>
    </node>
  );
}
