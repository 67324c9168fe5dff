/*
 * Builds the pop-up for what the hero has earned while idle. The upper half belongs to the point
 * being looked at, with its rates and extra drops, and changes as the player browses; the lower
 * half holds what has really come together and does not depend on browsing.
 * AdventureIdleRewardView fills both through the bind names and handles the taps named in click,
 * so a name changed here must change there too.
 */
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { bright, soft } from '../../../core/looks/letters';
import { Bar } from '../../../core/looks/Marks';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { Cell } from '../../../goods/Cell';
import { AdventureIdleRewardView } from './AdventureIdleRewardView';

export function AdventureIdleRewardPrefab(): Element {
  return (
    <PopUpScreen name="AdventureIdleRewardView" use={AdventureIdleRewardView} close="close">
      <Panel title="adventure.idleTitle" w={690} h={940} close="close">
        <Points />
        <Rates />
        <Income />
        <TextButton name="getBtn" label="guestEvent.tips2" y={-398} w={280} h={92} click="btn_get" />
      </Panel>
    </PopUpScreen>
  );
}

/** The point of now between its neighbours. */
function Points(): Element {
  // The neighbours' names stand between the arrows and the name in the middle. At the first and
  // the last point the view hides the arrow and the label on that side together.
  return (
    <node y={364}>
      <Browse name="lastBtn" side={-1} click="btn_last" />
      <label x={-176} w={120} h={34} fit="shrink" size={22} color={soft} bind="lastLevel" />
      <sprite picture="texture/ui/bar_jade" w={216} h={60}>
        <label w={190} h={46} fit="shrink" size={30} {...bright} bind="curLevelLabel" />
      </sprite>
      <label x={176} w={120} h={34} fit="shrink" size={22} color={soft} bind="nextLevel" />
      <Browse name="nextBtn" side={1} click="btn_next" />
    </node>
  );
}

/**
 * The side is -1 or 1 and gives both the place, -276 or 276, and the direction: the same arrow is
 * mirrored by scaleX -1 on the right. The name is also the bindNode, so it has to be a field of
 * the view.
 */
function Browse({ name, side, click }: { name: string; side: 1 | -1; click: string }): Element {
  return (
    <node name={name} x={side * 276} w={80} h={80} click={click} bindNode={name}>
      <sprite picture="texture/ui/arrow" w={46} h={52} scaleX={-side} />
    </node>
  );
}

function Rates(): Element {
  // Three cells share the bind name extraItems and become the view's list. The view goes through
  // the cells and hides those without a drop, so the number of cells here is the most that can be
  // seen.
  return (
    <sprite picture="texture/ui/inset" y={188} w={620} h={264}>
      <label y={104} w={560} h={36} fit="shrink" size={24} color={soft} use={lang('adventure.idleEffect')} />
      <Rate x={-145} icon="jinyan" label="expLabel" />
      <Rate x={145} icon="ic_yinzi" label="silverLabel" />
      <label
        x={-150}
        y={-64}
        w={270}
        h={70}
        fit="wrap"
        size={24}
        color={soft}
        use={lang('adventure.idleExDropRate')}
      />
      <layout x={140} y={-66} gap={10}>
        <Cell w={84} bind="extraItems" />
        <Cell w={84} bind="extraItems" />
        <Cell w={84} bind="extraItems" />
      </layout>
    </sprite>
  );
}

/**
 * The icon is a file name below texture/common/item, and label is a bind name in the view, not a
 * text.
 */
function Rate({ x, icon, label }: { x: number; icon: string; label: string }): Element {
  return (
    <sprite picture="texture/ui/pill" x={x} y={42} w={250} h={56}>
      <sprite picture={`texture/common/item/${icon}`} type="contained" x={-92} w={54} h={54} />
      <label x={24} w={160} h={42} fit="shrink" size={30} bind={label} />
    </sprite>
  );
}

function Income(): Element {
  // The view puts each entry of idleBaseReward into the cell of memberList with the same index, so
  // there must be at least as many cells here as entries. On the jade button the title and the
  // time lie over each other at y 4: the view hides the title while collecting runs and empties
  // the time when it does not.
  return (
    <node y={-132}>
      <sprite picture="texture/ui/cell_selected" y={-12} w={620} h={360} />
      <label
        y={134}
        w={560}
        h={36}
        fit="shrink"
        size={24}
        color={soft}
        use={lang('adventure.idleTotalReward')}
      />
      <skeleton x={-190} y={20} scale={1.7} figure="spine/effect/idleBox/idleBox" animation="reward3" />
      <layout x={120} y={44} gap={24}>
        <Cell w={124} bind="memberList" />
        <Cell w={124} bind="memberList" />
      </layout>
      <label
        x={-200}
        y={-64}
        w={190}
        h={34}
        fit="shrink"
        size={22}
        color={soft}
        use={lang('adventure.idleTime')}
      />
      <Bar x={100} y={-62} w={380} h={44} fill="timeBar">
        <label w={350} h={36} fit="shrink" size={24} {...bright} bind="timeLabel" />
      </Bar>
      <sprite
        name="autoBtn"
        picture="texture/ui/button_jade"
        x={-150}
        y={-130}
        w={270}
        h={80}
        click="btn_auto"
      >
        <node name="normal" bindNode="autoNormal">
          <label
            y={4}
            w={230}
            h={46}
            fit="shrink"
            size={26}
            {...bright}
            use={lang('adventure.autoCollectTitle')}
          />
        </node>
        <label name="time" y={4} w={230} h={46} fit="shrink" size={28} {...bright} bind="autoTime" />
      </sprite>
      <TextButton
        name="goBtn"
        label="adventure.idleGoAddTime"
        accent="blue"
        x={150}
        y={-130}
        w={270}
        h={80}
        size={26}
        click="btn_go"
        bindNode="addTimeBtn"
      />
    </node>
  );
}
