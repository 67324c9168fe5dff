/*
 * Lays out the panel for one treasure: picture, name and stars on top, then its description, its
 * effect now and after the next star, and the buttons. TreasureInfoView fills the bound nodes and
 * decides which of them can be seen, so several parts share a place here and rely on the view to
 * show what fits.
 */
import { TextButton } from '../../core/looks/Button';
import { NowAndNext } from '../../core/looks/CompareRow';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DealButton } from '../../goods/Price';
import { TreasureInfoView } from './TreasureInfoView';

/**
 * The same picture that TreasurePrefab uses for treasure gold, the currency in which stars are
 * paid.
 */
const gold = 'texture/common/item/ic_baoqi';

export function TreasureInfoPrefab(): Element {
  return (
    <PopUpScreen name="TreasureInfoView" use={TreasureInfoView} close="close">
      <Panel w={640} h={830} title="treasure.tips7" close="close">
        <Treasure />
        <label
          name="textDesc"
          y={-6}
          w={520}
          size={25}
          lineHeight={32}
          fit="wrap"
          color={soft}
          bind="textDesc"
        />
        <Attribute />
        <Buttons />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * The effect spineUp starts inactive. The view switches it on after a star has been bought and off
 * again when its animation is complete. The icon has no picture of its own here, because the view
 * loads it by the treasure's id.
 */
function Treasure(): Element {
  return (
    <node y={200}>
      <sprite picture="texture/effect/rays" color="#ffc95e" w={420} h={420} use={Turning} />
      <sprite name="icon" type="contained" w={230} h={230} bindNode="icon" />
      <skeleton
        name="spineUp"
        figure="spine/effect/levelUp/levelUp"
        scale={1.4}
        bind="spineUp"
        active={false}
      />
      <label name="textName" y={150} w={480} h={52} fit="shrink" size={38} bind="textName" />
      <LevelStarRow
        name="startContent"
        y={-142}
        size={56}
        pictures="texture/MenuInfoView/cp_xing"
        bind="startContent"
      />
    </node>
  );
}

/** What it does now, and what it will do with one more star. */
function Attribute(): Element {
  // The arrow is mirrored with scaleX so that it points from the present value to the next. It
  // sits in nextPriceNode together with that value, so both vanish at once when there is no
  // further star.
  return (
    <sprite picture="texture/ui/inset" y={-96} w={550} h={92}>
      <label x={-142} w={226} size={25} lineHeight={28} fit="wrap" align="left" bind="labelAttDesc" />
      <NowAndNext x={264}>
        <label name="textPrice" w={120} h={44} fit="shrink" size={32} bind="textPrice" />
        <node name="nextPriceNode" w={154} bindNode="nextPriceNode">
          <sprite picture="texture/ui/arrow" x={-63} w={30} h={34} scaleX={-1} />
          <label
            name="textNextPrice"
            x={17}
            w={120}
            h={44}
            fit="shrink"
            size={32}
            color="#3f7d70"
            bind="textNextPrice"
          />
        </node>
      </NowAndNext>
    </sprite>
  );
}

/**
 * These four parts lie on the same spot. For an owned treasure the view shows the upgrade button
 * or btnMax, for a locked one btnUnlock or the text saying what is still required. The price of
 * btnUplevel is the name of a bound label, textGold, and not a text to display.
 */
function Buttons(): Element {
  return (
    <node y={-262}>
      <DealButton
        name="btnUplevel"
        h={110}
        size={36}
        label="stallUnlock.tips5"
        icon={gold}
        price="textGold"
        bindNode="btnUplevel"
        click="btn_upgrade"
      />
      <label
        name="btnMax"
        w={400}
        h={50}
        fit="shrink"
        size={34}
        color={soft}
        bindNode="btnMax"
        use={lang('stallUnlock.tips6')}
      />
      <TextButton
        name="btnUnlock"
        w={340}
        h={110}
        size={36}
        label="treasure.tips4"
        bindNode="btnUnlock"
        click="btn_goHunt"
      />
      <label name="labelUnlockTips" w={540} size={29} fit="wrap" color="#c2452f" bind="labelUnlockTips" />
    </node>
  );
}
