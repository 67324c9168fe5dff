/*
 * Lays out the popup that compares the pot's present level with the next one. Ten rows of odds
 * stand in the middle, and below them lie three areas: the price of a rise, the running rise with
 * its ways to hurry, and the note for the last level. They share the same space, and the view
 * shows one of them at a time. Names given to `bind` and `bindNode` are the fields of
 * AdventureBoxUpLevelView, names given to `click` its methods.
 */
import { AdvertButton } from '../../../core/looks/AdvertButton';
import { NowAndNext } from '../../../core/looks/CompareRow';
import { lang } from '../../../core/looks/lang';
import { bright, soft } from '../../../core/looks/letters';
import { Bar } from '../../../core/looks/Marks';
import { Panel } from '../../../core/looks/Panel';
import { PopUpScreen } from '../../../core/looks/PopUpScreen';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { PriceButton } from '../../../goods/Price';
import { AdventureBoxUpLevelView } from './AdventureBoxUpLevelView';
import { OddsRow } from './OddsRow';

/**
 * Only the length counts here: the values are not used, and a row learns its rank from its place
 * in the view's `memberList`.
 */
const ranks = Array.from({ length: 10 }, (_, i) => i);

/**
 * The title is bound and not given as a key, because it contains the level and is written anew at
 * each refresh.
 */
export function AdventureBoxUpLevelPrefab(): Element {
  return (
    <PopUpScreen name="AdventureBoxUpLevelView" use={AdventureBoxUpLevelView} close="close">
      <Panel w={690} h={1080} bindTitle="lvLabel" close="close">
        <skeleton x={-230} y={410} scale={1.1} figure="spine/effect/pot/pot" animation="idle" />
        <label
          x={76}
          y={410}
          w={440}
          h={90}
          fit="wrap"
          size={24}
          color={soft}
          use={lang('adventure.boxLvDesc')}
        />
        <node y={334}>
          <NowAndNext x={296}>
            <Title label="curLvTips" />
            <node w={216} bindNode="nextTitle">
              <Title label="nextLvTips" x={8} />
            </node>
          </NowAndNext>
        </node>
        <layout direction="column" y={0} gap={4}>
          {ranks.map(() => (
            <Odds />
          ))}
        </layout>
        <node name="upLvNode" y={-434} bindNode="upLvNode">
          <label y={70} w={300} h={36} fit="shrink" size={26} use={lang('shoplevel.tips4')} />
          <PriceButton name="btnUpLevel" w={320} h={96} click="btn_upLevel" single bind="price" />
        </node>
        <Rising />
        <node y={-400} bindNode="lastLevel">
          <label w={400} h={50} fit="shrink" size={34} color={soft} use={lang('stallUnlock.tips6')} />
        </node>
      </Panel>
    </PopUpScreen>
  );
}

/**
 * Without `x` the title keeps the default place of a label. The title of the next level sits in a
 * node of its own, which the view hides when no level follows.
 */
function Title({ x, label }: { x?: number; label: string }): Element {
  return <label x={x} w={200} h={36} fit="shrink" size={25} bind={label} />;
}

/**
 * All ten rows bind to `memberList`, so their order on the screen is the order of the ranks. Arrow
 * and next value share `nextNode` and vanish together at the last level.
 */
function Odds(): Element {
  return (
    <sprite picture="texture/ui/inset" w={620} h={58} use={OddsRow} bind="memberList">
      <sprite name="lvBg" x={-272} w={54} h={54} bindNode="lvBg">
        <sprite name="star2" picture="texture/common/star_1" x={20} y={18} w={26} h={26} bindNode="star2" />
      </sprite>
      <label x={-172} w={120} h={36} fit="shrink" size={26} bind="rankLabel" />
      <NowAndNext x={271}>
        <label w={150} h={36} fit="shrink" size={26} bind="curLabel" />
        <node w={216} bindNode="nextNode">
          <sprite name="Sprite" picture="texture/icon/right" x={-71} w={32} h={32} />
          <label x={33} w={150} h={36} fit="shrink" size={26} color="#3f7d70" bind="nextLabel" />
        </node>
      </NowAndNext>
    </sprite>
  );
}

/** While the new level is on its way. */
function Rising(): Element {
  // Two nodes that the view switches together: the bar with the time left, and the two ways to
  // shorten it. The label with the saved time lies over the advert button as its sibling, not
  // within it, and is bound by itself.
  return (
    <node>
      <node name="waiteNode" y={-368} bindNode="waiteNode">
        <label x={-220} w={150} h={40} fit="shrink" size={26} use={lang('adventure.upLving')} />
        <Bar name="progress" x={80} w={420} h={44} color="jade" fill="progress">
          <label w={260} h={36} fit="shrink" size={26} {...bright} bind="timeLabel" />
        </Bar>
      </node>
      <node name="addSpeedNode" y={-452} bindNode="addSpeedNode">
        <AdvertButton name="btnAd" x={-158} w={290} h={92} accent="jade" click="btn_ad" />
        <label x={-130} y={4} w={180} h={46} fit="shrink" size={30} {...bright} bind="reduceTimeLabel" />
        <PriceButton name="btnJewl" x={158} w={290} h={92} click="btn_jewl" single bind="goldPrice" />
      </node>
    </node>
  );
}
