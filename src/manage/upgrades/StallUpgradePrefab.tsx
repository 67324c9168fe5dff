/*
 * Builds the upgrade board of a facility: title and level, the steps to the next star, three
 * attribute rows and the button to pay with. StallUpgradeView reaches the parts through their bind
 * and bindNode names, while each attribute row has an AttItem of its own that writes its two
 * labels. The prefab holds buttons and notices for different states in one place, and the choice
 * between them is made outside it.
 */
import { TextButton } from '../../core/looks/Button';
import { GrowOut } from '../../core/looks/GrowOut';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { StarRow } from '../../core/looks/Stars';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { FirstMoment } from '../../engine/scene/ui/FirstMoment';
import { PriceButton } from '../../goods/Price';
import { AttItem } from './AttItem';
import { stepCount } from './rules';
import { StallUpgradeView } from './StallUpgradeView';

/** Stands beside the facility and leaves the street in sight. */
export function StallUpgradePrefab(): Element {
  // The mask fills the whole screen and closes the board on a click, so it must come before
  // infoNode for the board to lie over it. The levelUp effect is the last child of the board, in
  // front of the rest, and stays inactive until it is needed.
  return (
    <node name="StallUpgradeView" edges={whole} use={[StallUpgradeView, GrowOut, FirstMoment]}>
      <node name="mask" edges={whole} click="close" leaves />
      <node name="infoNode" bindNode="infoNode">
        <sprite name="board" picture="texture/ui/panel" w={344} h={390} bindNode="panel" blocks>
          <sprite picture="texture/ui/ribbon" y={192} w={330} h={92} />
          <label
            name="textTitle"
            y={201}
            w={200}
            h={44}
            fit="shrink"
            size={28}
            {...bright}
            bind="textTitle"
          />
          <label name="textLevel" y={132} size={28} bind="textLevel" />
          <Steps />
          <layout name="attNode" direction="column" y={-22} gap={2} bindNode="attNode">
            <Attribute bind="attItem" />
            <Attribute bind="attItem2" />
            <Attribute bind="attItem3" />
          </layout>
          <Buttons />
          <skeleton
            name="spine"
            x={-34}
            y={96}
            scale={0.5}
            figure="spine/effect/levelUp/levelUp"
            bind="spine"
            active={false}
          />
        </sprite>
      </node>
    </node>
  );
}

/** The way to the next star in five steps, and the gold that each pays. */
function Steps(): Element {
  // The stars and the progress part are bound as separate nodes, so that each can be shown or
  // hidden without the other. The bar is centred on -34 and 206 wide, so it ends at 69, and the
  // reward picture begins at 104 - 22 = 82.
  return (
    <node y={78}>
      <StarRow name="starContent" x={-34} y={18} count={stepCount} stars="startList" bindNode="starContent" />
      <node name="progressNode" bindNode="progressNode">
        <Bar x={-34} y={-16} w={206} h={24} fill="starProgress" />
        <sprite picture="texture/common/item/ic_idiamond" x={104} y={14} w={44} h={44} />
        <label name="labelrewardNum" x={104} y={-16} size={24} bind="labelrewardNum" />
      </node>
    </node>
  );
}

/**
 * The two labels grow towards each other from the edges: desc1 runs from -138 to 64, desc2 from
 * 138 back to 68, which leaves 4 between them. Widening one means narrowing the other. Long names
 * wrap, while the change shrinks to stay on one line.
 */
function Attribute({ bind }: { bind: string }): Element {
  return (
    <sprite name={bind} picture="texture/ui/inset" w={296} h={46} use={AttItem} bind={bind}>
      <label
        name="desc1"
        x={-138}
        anchor={[0, 0.5]}
        w={202}
        fit="wrap"
        align="left"
        size={20}
        lineHeight={20}
        bind="desc1"
      />
      <label
        name="desc2"
        x={138}
        anchor={[1, 0.5]}
        w={70}
        h={30}
        fit="shrink"
        align="right"
        size={21}
        color="#3f7d70"
        bind="desc2"
      />
    </sprite>
  );
}

/** The star takes the upgrade's place in the same button: who taps on there means both. */
function Buttons(): Element {
  // Shared by the clickable node and both faces, so the area to tap stays the same whichever face
  // is shown. The click sits on the parent, and one handler serves the upgrade and the star.
  const place = { w: 230, h: 84 };
  return (
    <node>
      <node name="btnRaise" y={-136} {...place} click="onBtnRaiseClick" bindNode="btnRaise">
        <PriceButton name="btnLevel" {...place} bindNode="btnLevel" bind="price" />
        <TextButton name="btnStar" label="stallUnlock.tips13" accent="red" {...place} bindNode="btnStar" />
      </node>
      <Notice name="btnMax" text="stallUnlock.tips6" />
      <Notice name="btnTips" text="stallUnlock.tips15" />
    </node>
  );
}

/** Stands where the button would be. */
function Notice({ name, text }: { name: string; text: string }): Element {
  // The name is also the binding, so it must match a field of the view. The height of -136 is that
  // of btnRaise, which has to be hidden while a notice shows.
  return (
    <node name={name} y={-136} bindNode={name}>
      <label w={290} h={40} fit="shrink" size={26} color={warm} use={lang(text)} />
    </node>
  );
}
