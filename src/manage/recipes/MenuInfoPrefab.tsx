/*
 * Lays out the pop-up for one recipe and ties it by name to MenuInfoView. The strings given to
 * bind and bindNode fill that screen's fields, and the click strings name its methods, so renaming
 * a member there means renaming it here. Nearly everything that depends on the recipe's state is
 * placed at once, and MenuInfoView.RefreshUI then shows or hides the parts. Some parts share a
 * place because their states exclude each other.
 */
import { TextButton } from '../../core/looks/Button';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DealButton } from '../../goods/Price';
import { MenuInfoView } from './MenuInfoView';

/**
 * The level-up effect comes last and shares the x of the dish icon, -165. It starts inactive
 * because the screen wakes it for one play after a raise and puts it to sleep again.
 */
export function MenuInfoPrefab(): Element {
  return (
    <PopUpScreen name="MenuInfoView" use={MenuInfoView} close="close">
      <Panel w={640} h={950} bindTitle="textName" close="close">
        <Dish />
        <Materials />
        <Numbers />
        <Actions />
        <skeleton
          name="spineUp"
          x={-165}
          y={222}
          figure="spine/effect/levelUp/levelUp"
          bind="spineUp"
          active={false}
        />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The description hangs from its top edge (anchor 1 in y), so longer text grows downwards from y
 * 116 instead of spreading both ways. The price row is anchored at its left for the same reason: a
 * longer number extends to the right.
 */
function Dish(): Element {
  return (
    <node y={272}>
      <sprite picture="texture/ui/cell" x={-165} y={10} w={230} h={230} />
      <sprite name="icon" type="contained" x={-165} y={14} w={190} h={190} bindNode="icon" />
      <label
        name="textDesc"
        x={118}
        y={116}
        w={290}
        anchor={[0.5, 1]}
        fit="wrap"
        align="left"
        size={23}
        lineHeight={32}
        bind="textDesc"
      />
      <layout x={-26} y={-82} anchor={[0, 0.5]} gap={8}>
        <label size={23} color={soft} use={lang('menuInfo.tips1')} />
        <label size={27} bind="textSellNum" />
      </layout>
      <LevelStarRow
        name="startContent"
        y={-154}
        size={56}
        pictures="texture/MenuInfoView/cp_xing"
        bind="startContent"
      />
    </node>
  );
}

/**
 * Both cells bind to the same two names, so the screen receives arrays: shicaiIconList[0] is the
 * cell at x 50 and shicaiIconList[1] the one at 190. MenuInfoView fills them by the index of the
 * ingredient, so a recipe with more ingredients than cells needs more positions here.
 */
function Materials(): Element {
  return (
    <sprite picture="texture/ui/inset" y={-8} w={560} h={150}>
      <label x={-150} w={210} h={60} fit="shrink" size={26} use={lang('menuInfo.tips2')} />
      {[50, 190].map((x) => (
        <sprite picture="texture/ui/cell" x={x} w={118} h={118}>
          <sprite name="shicaiIcon" type="contained" w={88} h={88} bindNode="shicaiIconList" />
          <sprite picture="texture/common/wenhao" type="contained" w={62} h={62} bindNode="questionMarks" />
        </sprite>
      ))}
    </sprite>
  );
}

/**
 * The whole block is bound as infoNode because it disappears at the level cap, where there is no
 * next level to compare with. The rows are 62 high at y 36 and -36, which leaves a gap of 10.
 */
function Numbers(): Element {
  return (
    <node name="infoNode" y={-174} bindNode="infoNode">
      <Change
        y={36}
        icon="texture/common/item/ic_igold"
        text="menu.tips12"
        now="textPrice"
        node="nextPriceNode"
        next="textNextPrice"
      />
      <Change
        y={-36}
        icon="texture/icon/clock"
        text="menu.tips13"
        now="textMakeTime"
        node="nextTimeNode"
        next="textNextTime"
      />
    </node>
  );
}

/**
 * The fields now, node and next hold names of MenuInfoView members, not values; text is a language
 * key.
 */
interface ChangeProps {
  y: number;
  icon: string;
  text: string;
  now: string;
  node: string;
  next: string;
}

/** A number as it is, and after the next level. */
function Change({ y, icon, text, now, node, next }: ChangeProps): Element {
  // The arrow and the next value sit under one node so that they vanish together for a recipe that
  // isn't unlocked, while the current value stays.
  return (
    <sprite picture="texture/ui/inset" y={y} w={560} h={62}>
      <sprite picture={icon} type="contained" x={-246} w={44} h={44} />
      <label x={-114} w={206} h={36} fit="shrink" align="left" size={21} use={lang(text)} />
      <label x={40} w={96} h={40} fit="shrink" size={29} bind={now} />
      <node bindNode={node}>
        <sprite picture="texture/ui/arrow" x={128} w={26} h={30} scaleX={-1} />
        <label x={212} w={96} h={40} fit="shrink" size={29} color="#4c8f22" bind={next} />
      </node>
    </sprite>
  );
}

/**
 * The raise button and the unlock button both stand at the centre, which works because one needs
 * an unlocked recipe and the other a locked one. The hint label serves two cases: how to unlock
 * the recipe, and which shop level lifts the cap.
 */
function Actions(): Element {
  return (
    <node y={-352}>
      <DealButton
        name="btnUplevel"
        w={360}
        h={100}
        size={36}
        accent="red"
        label="stallUnlock.tips5"
        icon="texture/common/item/ic_iaixin"
        price="textGold"
        click="OnBtnUpgradeClick"
        bindNode="btnUplevel"
      />
      <label
        name="btnMax"
        y={116}
        w={400}
        h={60}
        fit="shrink"
        size={38}
        color="#b4572f"
        bindNode="btnMax"
        use={lang('stallUnlock.tips6')}
      />
      <TextButton
        name="btnUnlock"
        label="menuInfo.tips3"
        accent="jade"
        size={36}
        w={320}
        h={100}
        click="OnBtnUnlockClick"
        bindNode="btnUnlock"
      />
      <label y={56} w={540} h={40} fit="shrink" size={25} color={soft} bind="labelUnlockTips" />
      <TextButton
        name="btnGo"
        label="menuInfo.tips17"
        y={-30}
        size={34}
        w={280}
        h={92}
        click="onBtnGoClick"
        bindNode="btnGo"
      />
    </node>
  );
}
