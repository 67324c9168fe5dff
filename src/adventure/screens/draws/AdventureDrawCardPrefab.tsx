/*
 * Lays out the pop-up for drawing skins with hammers: progress towards new hammers and the purse
 * on top, the door in the middle, the two draw buttons below. Two layers follow the panel and
 * start switched off: the table of odds and a mask that blocks input. AdventureDrawCardView fills
 * the bound nodes and handles the clicks, while the odds are written by AdventureTipsNode and the
 * hammer counter has a BoundLabel of its own.
 */
import { BoundLabel } from '../../../account/BoundLabel';
import { DropType } from '../../../core/enums/DropType';
import { TextButton } from '../../../core/looks/Button';
import { InnerBoard } from '../../../core/looks/InnerBoard';
import { Landing } from '../../../core/looks/Landing';
import { lang } from '../../../core/looks/lang';
import { bright, soft } from '../../../core/looks/letters';
import { Bar } from '../../../core/looks/Marks';
import { Panel, Ribbon } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import { Turning } from '../../../core/looks/Turning';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { DrawButton } from '../../../goods/Price';
import { AdventureDrawCardView } from './AdventureDrawCardView';
import { AdventureTipsNode } from './AdventureTipsNode';

/**
 * One row of the odds for each entry. AdventureTipsNode takes the rank from a row's position, so
 * the list has to run from 1 without gaps.
 */
const ranks = [1, 2, 3, 4];
/**
 * Shared by the stage picture and the mask inside it. The mask is 22 smaller both ways, 618 by
 * 668, which leaves a rim of 11 on each side that rays and door can't cover.
 */
const stage = { w: 640, h: 690 };
/**
 * What both draw buttons have in common, so that they stay level and show the same hammer.
 */
const draw = { y: -444, h: 110, icon: 'texture/common/item/chuizi' };

/**
 * The hint for the free draw and the countdown to the next one occupy the same spot under the
 * single draw; the view shows one or the other, never both. The mask has to stay last and cover
 * the whole screen, because it holds off taps on everything before it while the door opens.
 */
export function AdventureDrawCardPrefab(): Element {
  return (
    <PopUpScreen name="AdventureDrawCardView" use={AdventureDrawCardView} close="close">
      <Panel title="adventure.drawTitle" w={710} h={1130} close="close">
        <Pots />
        <Purse />
        <Door />
        <DrawButton
          name="singleDraw"
          x={-168}
          {...draw}
          accent="jade"
          price="X1"
          priceNode="consume"
          bindLabel="singleLabel"
          click="btn_singleDraw"
        />
        <DrawButton
          name="mutipulDraw"
          x={168}
          {...draw}
          price="X5"
          label="adventure.mutipDraw"
          click="btn_mutipulDraw"
        />
        <label
          name="tips"
          x={-168}
          y={-516}
          w={290}
          h={32}
          fit="shrink"
          size={22}
          color={soft}
          bindNode="singleTips"
          use={lang('adventure.freeContTips')}
        />
        <node name="freeNode" x={-168} y={-516} bindNode="freeNode">
          <label w={290} h={32} fit="shrink" size={22} color={soft} bind="timeLabel" />
        </node>
      </Panel>
      <Odds />
      <node name="mask" edges={whole} blocks bindNode="mask" active={false} />
    </PopUpScreen>
  );
}

/** Opened pots become hammers; a tap takes them. */
function Pots(): Element {
  // The whole row takes the tap, not just the red dot. The dot appears when hammers are ready and
  // carries their number; without any, a tap makes its sound and changes nothing else.
  return (
    <sprite
      name="leiji"
      picture="texture/ui/row"
      x={-176}
      y={426}
      w={310}
      h={130}
      click="btn_hammerGet"
      eager
    >
      <sprite picture="texture/common/item/chuizi" type="contained" x={-100} w={86} h={86} />
      <label x={52} y={24} w={180} h={60} fit="wrap" size={22} lineHeight={26} bind="progressLabel" />
      <Bar x={52} y={-34} w={180} h={30} fill="skinSpPro" />
      <sprite name="redHot" picture="texture/ui/red_dot" x={144} y={54} w={46} h={46} bindNode="redHot">
        <label y={2} w={36} h={32} fit="shrink" size={24} {...bright} bind="hammerLabel" />
      </sprite>
    </sprite>
  );
}

/**
 * The number of hammers is bound to the account by its path, so the view has no field for it and
 * need not refresh it after a draw. The picture and the label are given the same drop kind and
 * must keep it in common. The info button toggles the odds, and the lower button leads to the
 * exchange for cloth.
 */
function Purse(): Element {
  return (
    <node x={176} y={426}>
      <sprite picture="texture/ui/pill" x={-36} y={36} w={200} h={52}>
        <sprite
          picture="texture/common/item/chuizi"
          type="contained"
          x={-78}
          w={54}
          h={54}
          use={component(Landing, { kind: DropType.hammer })}
        />
        <label
          x={18}
          w={120}
          h={40}
          fit="shrink"
          size={28}
          ticking
          use={component(BoundLabel, { path: 'Account.hammerNum', kind: DropType.hammer })}
        />
      </sprite>
      <node name="btn_tips" x={112} y={36} w={80} h={80} click="btn_showTips">
        <sprite picture="texture/icon/info" w={56} h={56} />
      </node>
      <TextButton
        name="btn_buliao"
        y={-36}
        w={276}
        h={80}
        size={26}
        accent="blue"
        label="adventure.clothChangeTitle"
        textX={24}
        textWidth={180}
        click="btn_buliao"
      >
        <sprite picture="texture/common/item/ic_cubu" type="contained" x={-98} y={4} w={54} h={54} />
      </TextButton>
    </node>
  );
}

/**
 * The rays are scaled up and turn without end, so they need the mask to keep them within the
 * stage. The door starts in its idle animation; the view plays the opening on doorSp and returns
 * it to idle afterwards.
 */
function Door(): Element {
  return (
    <node y={-20}>
      <sprite picture="texture/ui/stage" {...stage} />
      <mask w={stage.w - 22} h={stage.h - 22}>
        <sprite
          picture="texture/effect/rays"
          color="#ffd978"
          scale={1.9}
          opacity={0.35}
          use={component(Turning, { speed: 6 })}
        />
        <skeleton
          name="doorSp"
          y={-26}
          scale={2.6}
          figure="spine/am_chefDoor/am_chefDoor"
          animation="idle"
          bind="doorSp"
        />
      </mask>
      <Ribbon color="jade" y={262} w={340} title="home.renyimen" />
    </node>
  );
}

/**
 * Covers the whole screen, so that a tap beside the paper closes it as well. The title and the
 * rows are bound to the AdventureTipsNode on the paper, whereas tipsNode itself belongs to the
 * view, which switches it on and off.
 */
function Odds(): Element {
  return (
    <node
      name="tipsNode"
      edges={whole}
      click="btn_closeTips"
      leaves
      bindNode="tipsNode"
      use={InnerBoard}
      active={false}
    >
      <sprite picture="texture/ui/paper" y={170} w={580} h={330} use={AdventureTipsNode}>
        <label y={122} w={520} h={40} fit="shrink" size={28} bind="labelTitle" />
        <layout direction="column" y={-28} gap={10}>
          {ranks.map(() => (
            <label w={500} h={40} fit="shrink" size={26} color={soft} bind="tips" />
          ))}
        </layout>
      </sprite>
    </node>
  );
}
