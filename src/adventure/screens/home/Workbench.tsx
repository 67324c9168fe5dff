/*
 * Lays out the lower part of the home screen as one tree: the slots of gear, the pot before its
 * wall, and the signs for power and for the next fight. The markup gives starting places and
 * hidden states; the components named in use work on the nodes afterwards. TallBench on the root
 * looks up boxRootNode, middle, wall and rail by name at each change of size, so these names must
 * stay and the nodes must remain below the root.
 */
import { BoundLabel } from '../../../account/BoundLabel';
import { parts } from '../../../account/save/AdventureInfo';
import { DropType } from '../../../core/enums/DropType';
import { LessonButton } from '../../../core/guide/LessonButton';
import { TextButton } from '../../../core/looks/Button';
import { Landing } from '../../../core/looks/Landing';
import { lang } from '../../../core/looks/lang';
import { bright } from '../../../core/looks/letters';
import { component, type Element } from '../../../engine/scene/prefab/Prefab';
import { whole } from '../../../engine/scene/ui/Align';
import { GearCell } from '../gear/GearCell';
import { Slot } from '../gear/GearSlotLook';
import { IdleChest } from './IdleChest';
import { PartSlot } from './PartSlot';
import { PointSign } from './PointSign';
import { Pot } from './Pot';
import { PowerSign } from './PowerSign';
import { TallBench } from './TallBench';

/** Below the field: what the hero wears, and the pot that new gear comes out of. */
export function Workbench(): Element {
  // The slots get no y because TallBench sets it: child number i goes to row i % 3, while the side
  // comes from the part. The two agree only while parts runs upwards from 1, with 1 to 3 on the
  // left and 4 to 6 on the right. On a root 1734 high, spare is 200 and growth 152, so the rows
  // stand at -130, -318 and -506.
  return (
    <node name="main" edges={whole} use={TallBench}>
      <sprite picture="texture/ui/panel" y={4} w={790} h={1100} anchor={[0.5, 1]} blocks />
      <node name="boxRootNode">
        {parts.map((part) => (
          // Three on each side of the pot.
          <Slot
            part={part}
            slot={PartSlot}
            x={part <= 3 ? -292 : 292}
            bindNode={part === 1 ? 'equip1' : undefined}
          />
        ))}
      </node>
      <Kitchen />
      <Power />
      <Point />
      <node name="btn_master" x={-322} y={96} w={90} h={90} click="btn_master">
        <sprite picture="texture/hud/feature" w={78} h={78} />
        <sprite picture="texture/icon/adventure" w={56} h={56} />
      </node>
    </node>
  );
}

/**
 * Only the length counts: five cells share one bind name and start hidden. Shown together they
 * take 5 * 56 + 4 * 6 = 304 in width.
 */
const waitingCells = [0, 1, 2, 3, 4];

/** The pot, what came out of it, and what else feeds the hero. */
function Kitchen(): Element {
  // The wall has no height here and the rail no place, since TallBench sets both. The wall stands
  // on its lower edge at -139 and so grows upwards: with a growth of 152 it is 482 high, and the
  // rail hangs at -139 + 482 - 76 = 267. The row named lower is tied to the foot of the screen and
  // lies outside middle, so it does not shift along with the pot.
  return (
    <node name="kitchen" edges={whole} use={Pot} bind="pot">
      <node name="middle">
        <layout name="tempEquipRoot" y={-78} gap={6}>
          {waitingCells.map(() => (
            <GearCell w={56} active={false} bind="tempEquips" />
          ))}
        </layout>
        <node name="btn_openBox" y={-240} w={300} h={250} click="btn_openBox" bindNode="potNode">
          <sprite name="wall" picture="texture/adventureViewMain/wall" y={-139} w={470} anchor={[0.5, 0]} />
          <sprite name="rail" picture="texture/adventureViewMain/rail" />
          <sprite picture="texture/adventureViewMain/kitchen" y={26} />
          <skeleton
            name="boxSp"
            y={24}
            scale={1.7}
            figure="spine/effect/pot/pot"
            animation="idle"
            bind="boxSp"
          />
          <GearCell name="showEquipSp" y={44} w={96} active={false} bind="showEquipSp" />
          <sprite picture="texture/ui/pill" x={146} y={-98} w={132} h={48}>
            <sprite
              picture="texture/common/item/ic_guo2"
              x={-46}
              w={46}
              h={46}
              use={component(Landing, { kind: DropType.pan })}
            />
            <label
              x={16}
              w={76}
              h={38}
              fit="shrink"
              size={28}
              ticking
              use={component(BoundLabel, { path: 'Account.boxNum', kind: DropType.pan })}
            />
          </sprite>
        </node>
      </node>
      <node name="lower" w={750} h={90} edges={{ bottom: 188 }}>
        <Chest />
        <TextButton
          name="upLevelBtn"
          x={12}
          w={170}
          h={80}
          size={28}
          accent="jade"
          icon="up"
          textX={26}
          textWidth={86}
          bindLabel="lvLabel"
          click="btn_upLevel"
        />
        <TextButton
          name="autoBtn"
          x={226}
          w={230}
          h={80}
          size={28}
          bindLabel="autoLabel"
          click="btn_autoOpenBox"
        />
      </node>
    </node>
  );
}

function Chest(): Element {
  // The bar starts empty, and its fill is 8 smaller than the frame both ways, which leaves a rim
  // of 4.
  return (
    <node name="idleBox" x={-220} w={230} h={90} click="btn_idleReward" use={IdleChest}>
      <sprite picture="texture/ui/bar" x={40} y={-20} w={150} h={36}>
        <sprite
          picture="texture/ui/bar_amber"
          type="filled"
          fillRange={0}
          w={142}
          h={28}
          bind="idleTimePro"
        />
        <label w={136} h={30} fit="shrink" size={22} ticking {...bright} bind="idleTimeLabel" />
      </sprite>
      <skeleton x={-64} y={-14} figure="spine/effect/idleBox/idleBox" animation="reward1" bind="idleBox" />
    </node>
  );
}

function Power(): Element {
  // Both changes stand at the same place above the sign and start hidden: shown together, they
  // would cover each other.
  return (
    <node
      name="attackNum"
      x={-246}
      w={240}
      h={84}
      click="btn_attackNum"
      use={[PowerSign, LessonButton]}
      bindNode="powerNode"
    >
      <sprite picture="texture/ui/toast" w={240} h={70} />
      <sprite picture="texture/icon/sword" x={-92} w={50} h={50} />
      <label x={-42} w={62} h={34} fit="shrink" size={24} {...bright} use={lang('adventure.power')} />
      <label x={50} w={116} h={48} fit="shrink" size={32} color="#ffe28a" ticking bind="attackNumLabel" />
      <Change name="upTipsNode" icon="up" color="#b8ec86" label="upNum" />
      <Change name="downTipsNode" icon="down" color="#ff9c86" label="downNum" />
    </node>
  );
}

interface ChangeProps {
  /**
   * Serves both as the node's name and as its bindNode, so one string has to match what the code
   * looks for.
   */
  name: string;
  /**
   * The last part of the picture's path: up gives texture/icon/up.
   */
  icon: string;
  color: string;
  /**
   * The bind name of the label that takes the number, not a text to show.
   */
  label: string;
}

function Change({ name, icon, color, label }: ChangeProps): Element {
  return (
    <node name={name} x={54} y={74} bindNode={name} active={false}>
      <sprite picture="texture/ui/toast" w={190} h={56} />
      <sprite picture={`texture/icon/${icon}`} x={-62} w={38} h={38} />
      <label x={18} w={110} h={40} fit="shrink" size={28} color={color} bind={label} />
    </node>
  );
}

/** Which fight is next: a tap begins it. */
function Point(): Element {
  // The start button and the tips both stand in the middle, 230 wide, so they are meant to take
  // turns. The level at x 246 mirrors the power sign at -246.
  return (
    <node name="point" use={PointSign}>
      <node
        name="levelNode"
        x={246}
        w={226}
        h={80}
        use={LessonButton}
        click="btn_levelNode"
        bindNode="levelNode"
      >
        <sprite picture="texture/ui/toast" w={220} h={70} />
        <label x={-40} w={110} h={40} fit="shrink" size={26} {...bright} use={lang('adventure.pointTips')} />
        <label x={56} w={80} h={48} fit="shrink" size={34} color="#ffe28a" bind="pointNumLabel" />
      </node>
      <node name="startPointBtn" bindNode="startPointBtn">
        <TextButton
          name="btnStart"
          label="adventure.challenge"
          accent="red"
          w={230}
          h={100}
          size={38}
          click="btn_startPoint"
          eager
          bindNode="btnStart"
        />
      </node>
      <node name="pointTips" bindNode="pointTips">
        <sprite picture="texture/ui/button_grey" w={230} h={84} />
        <sprite name="bossTips" picture="texture/icon/crown" y={58} w={64} h={64} bindNode="bossTips" />
        <label y={4} w={200} h={64} fit="wrap" size={24} {...bright} bind="tipsLabel" />
      </node>
    </node>
  );
}
