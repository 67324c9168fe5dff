/*
 * Builds three things that lie over the home screen: the curtain, the board for a new level and
 * the picture that explains the fights. What the player would see starts inactive and is bound by
 * name, so that code can switch it on when its moment comes.
 */
import { lang } from '../../../core/looks/lang';
import { bright } from '../../../core/looks/letters';
import { Ribbon } from '../../../core/looks/Panel';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { Doors } from './Doors';
import { LevelUp } from './LevelUp';

/**
 * Shared by the cloth and its trimming, so that the golden edge follows when the width changes.
 * Two wings cover 780 together.
 */
const clothWidth = 390;

/** Two wings of cloth, as of a stage: the field changes behind them. */
export function Curtain(): Element {
  return (
    <node name="doors" use={Doors} bind="doors">
      <Wing name="changeSpLeft" side={-1} />
      <Wing name="changeSpRight" side={1} />
    </node>
  );
}

/**
 * The side is -1 for left and 1 for right, and the trimming goes to the opposite edge of the
 * cloth: at 195 on the left wing and at -195 on the right one. So the golden edges face each other
 * where the wings meet.
 */
function Wing({ name, side }: { name: string; side: 1 | -1 }): Element {
  return (
    <node name={name} bindNode={name} active={false}>
      <sprite picture="texture/curtain/cloth" w={clothWidth} h={2600} />
      <sprite picture="texture/common/white" color="#f4c04e" x={(-side * clothWidth) / 2} w={14} h={2600} />
    </node>
  );
}

export function LevelUpBoard(): Element {
  // LevelUp sits on the outer node, which stays active; only the inner node with the board is
  // hidden at first.
  return (
    <node name="levelUp" y={250} use={LevelUp}>
      <node name="uplevelTipsNode" bindNode="uplevelTipsNode" active={false}>
        <skeleton
          name="upLevelFx"
          y={20}
          scale={1.3}
          figure="spine/effect/levelUp/levelUp"
          bind="upLevelFx"
        />
        <Ribbon y={50} w={480} title="adventure.tips4" />
        <sprite picture="texture/ui/toast" w={420} h={74} y={-36} />
        <label
          x={-105}
          y={-36}
          w={170}
          h={40}
          fit="shrink"
          size={26}
          {...bright}
          use={lang('adventure.tips5')}
        />
        <label x={40} y={-36} w={90} h={44} fit="shrink" size={30} {...bright} bind="labelLevelNow" />
        <sprite picture="texture/icon/right" x={102} y={-36} w={36} h={36} />
        <label x={160} y={-36} w={90} h={44} fit="shrink" size={34} color="#ffe28a" bind="labelLevelNext" />
      </node>
    </node>
  );
}

/** What fighting is for: who was a monster goes home as a happy guest. */
export function GuideBoard(): Element {
  // One figure stands on both sides of the sword, told apart by its skin: monster on the left,
  // main on the right. The whole panel takes the tap.
  return (
    <sprite
      name="guideNode"
      picture="texture/ui/panel"
      y={240}
      w={520}
      h={340}
      click="btn_Guide"
      bindNode="guideNode"
      active={false}
    >
      <skeleton
        x={-150}
        y={-122}
        scale={1.8}
        figure="spine/guest/1/guest_1"
        skin="monster"
        animation="monster_walk2"
      />
      <sprite picture="texture/icon/sword" x={8} w={92} h={92} />
      <skeleton x={122} y={-122} scale={1.8} figure="spine/guest/1/guest_1" skin="main" animation="idle" />
    </sprite>
  );
}
