/*
 * Lays out the heart box screen as a tree of nodes and ties it to HeartBoxView. The view finds its
 * parts through the bound names and is called through the names given to click and close, so a
 * name changed here has to change there too. The main panel, the quick earnings and the upgrade
 * lie side by side in the tree, and the view switches between them. What is marked inactive stays
 * hidden until the view shows it.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { TextButton } from '../../core/looks/Button';
import { CloseHint } from '../../core/looks/CloseHint';
import { CompareRow } from '../../core/looks/CompareRow';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Cell } from '../../goods/Cell';
import { EnergyBoxCtr } from './EnergyBoxCtr';
import { HeartBoxView } from './HeartBoxView';

/**
 * Shared by the flying hearts, the quick earnings and the energy counter.
 */
const heart = 'texture/common/item/ic_iaixin';

/**
 * The two inner panels are siblings of mainNode and not its children, because the view switches
 * mainNode off while one of them is open. The five hearts at the end all bind to heartList, which
 * gathers them into one array; their number is how many fly when the box is emptied.
 */
export function HeartBoxPrefab(): Element {
  return (
    <PopUpScreen name="HeartBoxView" use={HeartBoxView} close="close">
      <node name="mainNode" edges={whole} bindNode="mainNode">
        <Panel w={664} h={1040} y={-20} title="heartBox.tips1">
          <sprite
            name="btnClose"
            picture="texture/ui/close"
            w={72}
            h={76}
            edges={{ top: -20, right: -18 }}
            bindNode="btnClose"
            click="close"
          />
          <node y={236}>
            <GlassBox />
          </node>
          <Stored />
          <Level />
          <Buttons />
        </Panel>
      </node>
      <QuickEarnings />
      <Upgrade />
      <Energy />
      <node>
        {Array.from({ length: 5 }, () => (
          <sprite name="heartItem" picture={heart} w={90} h={90} bindNode="heartList" active={false} />
        ))}
      </node>
    </PopUpScreen>
  );
}

/** The cat sits in the hearts that it keeps, up to its chin when the box is full. */
function GlassBox(): Element {
  // The order makes the depth: the back of the glass, the cat, the hearts, then the front. The
  // view moves heartPro inside the mask by 124, which is the mask's height, so the hearts rise
  // from below its edge. The cat's y of -140 is its seat in an empty box; the view lifts it from
  // there.
  return (
    <node>
      <node name="boxFull" bindNode="boxFull" active={false}>
        <sprite picture="texture/effect/rays" color="#ffc95e" w={610} h={610} use={Turning} />
      </node>
      <sprite picture="texture/HeartBoxView/back" />
      <skeleton figure="spine/role/pet/pet" animation="sit" y={-140} scale={2.6} bindNode="cat" />
      <mask y={-78} w={316} h={124}>
        <sprite picture="texture/HeartBoxView/hearts" bindNode="heartPro" />
      </mask>
      <sprite picture="texture/HeartBoxView/front" />
    </node>
  );
}

/** How full the box is, and what a full one pays. */
function Stored(): Element {
  // The bar's fill binds to heartProgress and stops at full, while the label on it gives the
  // number of hearts as it is. The cell beside it shows the reward of the current level's row.
  return (
    <node y={-10}>
      <label x={-60} y={34} w={440} h={34} fit="shrink" size={25} color={soft} use={lang('heartBox.tips6')} />
      <Bar x={-60} y={-8} w={440} h={44} color="red" fill="heartProgress">
        <label name="labelHeartNum" w={300} h={36} fit="shrink" size={28} {...bright} bind="labelHeartNum" />
      </Bar>
      <Cell x={226} y={4} w={104} bind="fullReward" />
    </node>
  );
}

function Level(): Element {
  // The label reads MAX on the last row of the table. The upgrade button is there only while
  // canBoxGrow agrees, and the bar keeps its place without it.
  return (
    <sprite picture="texture/ui/inset" y={-142} w={580} h={124}>
      <layout x={-270} y={28} anchor={[0, 0.5]} gap={12}>
        <label size={25} use={lang('heartBox.tips2')} />
        <label name="labelLevel" size={36} bind="labelLevel" />
      </layout>
      <Bar x={-95} y={-24} w={350} h={38} color="jade" fill="progressPro">
        <label
          name="labelProgressNum"
          w={180}
          h={32}
          fit="shrink"
          size={24}
          {...bright}
          bind="labelProgressNum"
        />
      </Bar>
      <TextButton
        name="btnUpgrade"
        x={196}
        w={160}
        label="lanke.tips14"
        accent="jade"
        bindNode="btnUpgrade"
        click="btn_upgrade"
      />
    </sprite>
  );
}

function Buttons(): Element {
  // The note for a free earning and the count of those left share one place under the quick
  // button, at -146 and -70. The view shows exactly one of them, so they never overlap.
  return (
    <node y={-292}>
      <TextButton
        name="btnFast"
        x={-146}
        w={264}
        h={96}
        label="heartBox.tips3"
        accent="blue"
        bindNode="btnFast"
        click="btn_fastBenefit"
      />
      <TextButton
        name="btnGet"
        x={146}
        w={264}
        h={96}
        size={38}
        label="heartBox.tips4"
        bindNode="btnGet"
        click="btn_get"
      />
      <label
        name="freeNode"
        x={-146}
        y={-70}
        w={264}
        h={34}
        fit="shrink"
        size={24}
        color="#3f7d70"
        bindNode="freeNode"
        use={lang('heartBox.tips7')}
      />
      <node name="numNode" x={-146} y={-70} bindNode="numNode">
        <Left bind="labelFastNum" />
      </node>
      <label y={-124} w={580} h={34} fit="shrink" size={24} color={soft} use={lang('heartBox.tips11')} />
    </node>
  );
}

/** Quick earnings left today. */
function Left({ bind }: { bind: string }): Element {
  // The name comes from outside because this counter stands both under the main button and in the
  // quick panel, and each needs a field of its own in the view.
  return (
    <node>
      <label x={-30} w={196} h={32} fit="shrink" size={23} color={soft} use={lang('heartBox.tips5')} />
      <label name={bind} x={104} w={56} h={32} fit="shrink" size={24} bind={bind} />
    </node>
  );
}

function QuickEarnings(): Element {
  // Either freeNumNode with the plain button or faseNumNode and fastAd with the advert button is
  // shown. Both buttons call btn_fastGet, which asks again whether the earning is free, so the
  // choice does not rest on which button was tapped. The odd spelling of faseNumNode matches the
  // view's field.
  return (
    <node name="fastNode" edges={whole} bindNode="fastNode" use={InnerBoard} active={false}>
      <Panel w={620} h={560} title="heartBox.tips3" close="btn_fastClose">
        <label y={172} w={520} size={27} fit="wrap" use={lang('heartBox.tips12')} />
        <sprite picture="texture/effect/rays" color="#ffc95e" y={40} w={300} h={300} use={Turning} />
        <sprite picture={heart} y={44} w={130} h={130} />
        <label name="labelFastGetNum" y={-30} size={38} {...bright} bind="labelFastGetNum" />
        <node name="freeNumNode" y={-90} bindNode="freeNumNode">
          <label w={400} h={34} fit="shrink" size={25} color="#3f7d70" use={lang('heartBox.tips13')} />
          <TextButton name="btnFree" y={-76} w={260} h={92} label="heartBox.tips4" click="btn_fastGet" />
        </node>
        <node name="faseNumNode" y={-90} bindNode="faseNumNode">
          <Left bind="labelFastNum2" />
        </node>
        <node name="fastAd" y={-166} bindNode="fastAd">
          <AdvertButton name="btnAdvert" w={260} h={92} label="heartBox.tips4" click="btn_fastGet" />
        </node>
      </Panel>
    </node>
  );
}

function Upgrade(): Element {
  // This node binds to HeartBoxView, but the four labels of the rows are fields of EnergyBoxCtr,
  // which sits on the node itself. Starting inactive matters: switching the node on is what makes
  // EnergyBoxCtr read the current level.
  return (
    <node
      name="upgradeNode"
      edges={whole}
      use={[EnergyBoxCtr, InnerBoard]}
      bindNode="upgradeNode"
      active={false}
    >
      <sprite picture="texture/effect/rays" color="#ffd978" scale={3.2} opacity={0.8} use={Turning} />
      <Panel w={640} h={320} title="heartBox.tips8" close="btn_upgradeClose">
        <CompareRow y={26} caption="heartBox.tips9" now="levelNow" next="levelNext" />
        <CompareRow y={-50} caption="heartBox.tips10" now="saveNow" next="saveNext" />
      </Panel>
      <CloseHint y={-206} />
    </node>
  );
}

/** The energy that recipes use up. */
function Energy(): Element {
  // Stands outside mainNode, so the energy stays in sight over the quick earnings; the view hides
  // it only for the upgrade.
  return (
    <node name="heartNode" x={-188} y={402} bindNode="heartNode">
      <sprite picture="texture/ui/pill" w={150} h={50}>
        <sprite picture={heart} x={-60} w={64} h={64} />
        <label name="heartNum" x={22} w={92} h={40} fit="shrink" size={30} bind="heartNum" />
      </sprite>
    </node>
  );
}
