/*
 * Lays out the crew's window: a page for places, skill, level and shift, a page for hiring, and a
 * panel over both for filling a place. The names in `bind`, `bindNode` and `click` are the fields
 * and methods of the component that the part belongs to: `ShopKeeperView` for the window,
 * `ChooseNodeCtr` and `KepperSwitchNodeCtr` for their own nodes. Renaming one side means renaming
 * the other. Several parts lie on the same spot, and the components show one of them at a time.
 */
import { LessonButton } from '../../core/guide/LessonButton';
import { type Accent, TextButton } from '../../core/looks/Button';
import { CompareRow } from '../../core/looks/CompareRow';
import { FootTab, TabsAtFoot } from '../../core/looks/FootTabs';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Panel, Ribbon, Shade } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { DealButton, Price, PriceButton } from '../../goods/Price';
import { ChooseNodeCtr } from './ChooseNodeCtr';
import { KeeperSlot } from './KeeperItemCtr';
import { Keepers } from './KeeperPicker';
import { KepperSwitchNodeCtr } from './KepperSwitchNodeCtr';
import { ShopKeeperView } from './ShopKeeperView';

/**
 * `refreshLevel` goes through as many stars as are made here.
 */
const stars = 10;

/**
 * Both pages fill the same panel, and `showTab` switches between them by index: the first tab is
 * 0, the second 1. The switch panel comes last and outside `bg`, so it covers the pages and the
 * tabs.
 */
export function ShopKeeperPrefab(): Element {
  return (
    <PopUpScreen name="ShopKeeperView" use={ShopKeeperView} close="close">
      <node name="bg" y={54}>
        <Panel w={690} h={1060} close="close">
          <UpgradePage />
          <ChoosePage />
        </Panel>
        <TabsAtFoot y={-604} w={460} bind="tabs">
          <FootTab
            name="nav1"
            icon="keeper"
            label="shopKeeper.tips1"
            click="btn_upgrade"
            dot="upgradeRedpoint"
          />
          <FootTab
            name="nav2"
            icon="people"
            label="shopKeeper.tips2"
            click="btn_choose"
            dot="chooseRedpoint"
          />
        </TabsAtFoot>
      </node>
      <SwitchPanel />
    </PopUpScreen>
  );
}

/**
 * The places are laid out in the order 1, 2, 3, on which the lesson relies when it takes the
 * second from `slots`.
 */
function UpgradePage(): Element {
  // The four rows of values push their labels into `nowAtts`, `nextAtts` and `nextAttNode` in this
  // order. `showLevel` fills them by index with stars, working time, rest and discount, so a row
  // moved here must move there too.
  return (
    <node name="upgradeNode" bindNode="upgradeNode">
      <Ribbon y={526} title="shopKeeper.tips12" />
      <sprite picture="texture/ShopKeeperView/office" y={322} w={640} h={330}>
        <KeeperSlot slot={1} x={-208} />
        <KeeperSlot slot={2} x={0} />
        <KeeperSlot slot={3} x={208} />
      </sprite>
      <Skill />
      <layout
        name="attNode"
        direction="column"
        y={-72}
        gap={2}
        bindNode="attNode"
        w={620}
        use={LessonButton}
        click="btn_AttNode"
      >
        {['tips8', 'tips9', 'tips10', 'tips11'].map((caption) => (
          <CompareRow
            w={620}
            h={50}
            caption={`shopKeeper.${caption}`}
            now="nowAtts"
            next="nextAtts"
            nextParts="nextAttNode"
          />
        ))}
      </layout>
      <Level />
      <Shift />
      <label
        y={-486}
        w={620}
        h={50}
        fit="wrap"
        size={20}
        lineHeight={24}
        color={warm}
        use={lang('shopKeeper.tips22')}
      />
    </node>
  );
}

/** What the shopkeeper at the chosen place can do. */
function Skill(): Element {
  // `iconBg` and `icon` are the names that `showFace` looks for. The row itself is tapped for the
  // lesson, while the button on it opens the panel; during that step `btn_change` gives the tap to
  // the lesson as well.
  return (
    <sprite
      name="skillNode"
      picture="texture/ui/row"
      y={93}
      w={640}
      h={108}
      bindNode="skillNode"
      use={LessonButton}
      click="btn_SkillNode"
    >
      <sprite name="iconBg" x={-258} y={2} w={92} h={92} bindNode="iconBg" />
      <sprite name="icon" type="contained" x={-258} y={4} w={76} h={76} bindNode="icon" />
      <label
        x={-35}
        y={2}
        w={340}
        h={92}
        fit="wrap"
        align="left"
        size={20}
        lineHeight={22}
        bind="labelKeeperSkill"
      />
      <TextButton
        name="btnChange"
        x={222}
        y={4}
        w={160}
        size={28}
        accent="jade"
        label="shopKeeper.tips3"
        click="btn_change"
      />
    </sprite>
  );
}

/**
 * The two training buttons and the `btnMax` text share one spot. `refreshProgess` shows the
 * buttons below the highest level and the text once it is reached, when the numbers on the bar go
 * too.
 */
function Level(): Element {
  // The stars start out empty with `star_0`; those that are earned get their picture from
  // `refreshLevel`.
  return (
    <node y={-204}>
      <label
        name="labelLevel"
        x={-214}
        w={200}
        h={40}
        fit="shrink"
        size={28}
        color="#d8472f"
        bind="labelLevel"
      />
      <layout name="starContent" x={96} gap={2}>
        {Array.from({ length: stars }, () => (
          <sprite picture="texture/common/star_0" w={36} h={36} bindNode="starList" />
        ))}
      </layout>
      <Bar y={-40} w={620} h={34} color="jade" fill="progress">
        <label name="labelExp" w={200} h={28} fit="shrink" size={24} {...bright} bind="labelExp" />
      </Bar>
      <Training name="btnOne" x={-158} label="shopKeeper.tips13" price="coastOne" click="btn_upgradeOne" />
      <Training name="btnMult" x={158} label="shopKeeper.tips14" price="coastMult" click="btn_upgradeMult" />
      <label
        name="btnMax"
        y={-112}
        w={300}
        h={44}
        size={30}
        color={warm}
        bindNode="btnMax"
        use={lang('stallUnlock.tips6')}
      />
    </node>
  );
}

interface TrainingProps {
  /**
   * Also the field that receives the node, so it must be `btnOne` or `btnMult` as in the view.
   */
  name: string;
  x: number;
  label: string;
  /**
   * Not an amount but the field that receives the `Price`; `showCost` writes the numbers.
   */
  price: string;
  click: string;
}

/**
 * One button is bound twice: as a node, to show and hide it, and as a `Price`, to write on it.
 */
function Training({ name, x, label, price, click }: TrainingProps): Element {
  return (
    <DealButton
      name={name}
      x={x}
      y={-110}
      w={296}
      h={88}
      size={28}
      label={label}
      iconNode="consumeIcon"
      price="textConsume"
      use={Price}
      bind={price}
      bindNode={name}
      click={click}
    />
  );
}

/** Work, rest, or the button that starts the next round. */
function Shift(): Element {
  // `TimeButton` repeats these numbers, because the three buttons replace each other and must not
  // jump when the shift changes.
  const place = { y: -414, w: 400, h: 92 };
  return (
    <node>
      <TextButton
        name="btnStart"
        {...place}
        accent="red"
        label="shopKeeper.start"
        click="btn_startWork"
        bindNode="btnStart"
      />
      <TimeButton name="btnWorking" accent="jade" label="shopKeeper.tips4" time="labelWorkingTime" />
      <TimeButton name="btnRest" accent="grey" label="shopKeeper.tips5" time="labelRestTime" />
    </node>
  );
}

/**
 * Working and resting look alike but for colour, caption and clock. Both call `btn_rest`, which
 * doesn't change the shift and just tells the lesson. The caption is moved to the left to leave
 * room for the clock.
 */
function TimeButton({
  name,
  accent,
  label,
  time,
}: {
  name: string;
  accent: Accent;
  label: string;
  /**
   * The field of the label that `refreshTime` writes to each second, not a text.
   */
  time: string;
}): Element {
  return (
    <TextButton
      name={name}
      y={-414}
      w={400}
      h={92}
      accent={accent}
      label={label}
      textX={-70}
      textWidth={200}
      bindNode={name}
      use={LessonButton}
      click="btn_rest"
    >
      <label x={110} y={4} w={120} size={34} {...bright} bind={time} />
    </TextButton>
  );
}

/**
 * Hidden until `showTab` turns to it. The picker and the two buttons inside belong to
 * `ChooseNodeCtr`, not to the window.
 */
function ChoosePage(): Element {
  // Shared by both buttons, as `offer` shows the gold button, the gift button or neither.
  const place = { y: -372, w: 340, h: 92 };
  return (
    <node name="chooseNode" use={ChooseNodeCtr} bind="chooseNode" active={false}>
      <Ribbon y={526} title="shopKeeper.tips2" />
      <Keepers y={66} scale={1.06} bind="picker" />
      <PriceButton
        name="btnUnlock"
        {...place}
        click="btn_GoldUnlock"
        single
        bindNode="btnUnlock"
        bind="price"
      />
      <TextButton
        name="giftBtn"
        {...place}
        accent="red"
        label="shopKeeper.tips21"
        click="btn_giftUnlock"
        bindNode="giftBtn"
      />
    </node>
  );
}

/**
 * Starts hidden; `openSwitchNode` wakes it. The shade and the panel's cross both call `btn_close`,
 * which hides this node and leaves the window open. Its picker is separate from the hiring page's
 * and doesn't set `marksOffers`, so no red dots appear here.
 */
function SwitchPanel(): Element {
  return (
    <node
      name="switchNode"
      edges={whole}
      use={[KepperSwitchNodeCtr, InnerBoard]}
      bind="switchNode"
      active={false}
    >
      <Shade click="btn_close" leaves />
      <Panel w={660} h={970} title="shopKeeper.tips17" close="btn_close">
        <Keepers y={36} bind="picker" />
        <TextButton
          name="btnSwitch"
          y={-392}
          w={300}
          h={90}
          accent="jade"
          label="shopKeeper.tips18"
          click="btn_Switch"
          bindNode="btnSwitch"
        />
      </Panel>
    </node>
  );
}
