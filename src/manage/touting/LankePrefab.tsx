/*
 * Lays out the touting screen: a board with two criers, the level and its experience, a table of
 * present and next values and the start button, plus a hidden panel for a new level. The layout
 * holds no rules. Its bind names match fields of LankeView or, in the hidden panel, of
 * LankeUpgradeNodeCtr, and those classes write the values. Taps go to methods of LankeView.
 */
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
import { titlePicture } from '../../core/looks/titlePicture';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { LankeUpgradeNodeCtr } from './LankeUpgradeNodeCtr';
import { LankeView } from './LankeView';

/**
 * The rows stand in the order level, guests, most uses, time. The label names given to Rows and
 * the texts that showLevel writes keep the same order, so a change here has to be made there too.
 */
const captions = ['lanke.tips1', 'lanke.tips5', 'lanke.tips6', 'lanke.tips7'] as const;

/**
 * The upgrade panel is a sibling of mainNode and not its child, because LankeView switches
 * mainNode off while the panel shows; as a child it would vanish as well.
 */
export function LankePrefab(): Element {
  return (
    <PopUpScreen name="LankeView" use={LankeView} close="close">
      <node name="mainNode" edges={whole} bindNode="mainNode">
        <Panel w={664} h={1010} y={-10} close="close">
          <node y={302}>
            <Criers />
          </node>
          <Experience />
          <node y={-112}>
            <Rows
              now={['labelLevelNow', 'labelGuestNow', 'labelLimitNow', 'labelTimeNow']}
              next={['labelLevelNext', 'labelGuestNext', 'labelLimitNext', 'labelTimeNext']}
              nextParts="nextParts"
            />
          </node>
          <Start />
        </Panel>
        <sprite name="title" picture={titlePicture('bk_biaoti')} y={494} w={440} h={90} />
      </node>
      <Upgraded />
    </PopUpScreen>
  );
}

/**
 * Both figures begin with 'idle', which agrees with LankeView's isChange starting as false: it
 * sets an animation just when that flag changes.
 */
function Criers(): Element {
  return (
    <node>
      <sprite picture="texture/LankeView/stage" />
      <skeleton
        name="spineTitle"
        figure="spine/role/crier1/crier1"
        animation="idle"
        x={-96}
        y={-124}
        scale={1.9}
        bind="spineTitle"
      />
      <skeleton
        name="spineTitle2"
        figure="spine/role/crier2/crier2"
        animation="idle"
        x={96}
        y={-124}
        scale={1.9}
        bind="spineTitle2"
      />
    </node>
  );
}

/** The level, and what happy guests have brought towards the next. */
function Experience(): Element {
  // The button is bound as a node so that LankeView can hide it until canLevelUp holds.
  return (
    <node y={84}>
      <sprite picture="texture/icon/drum" x={-240} w={92} h={92} />
      <label name="labelLevel" x={-240} y={-26} size={34} {...bright} bind="labelLevel" />
      <Bar x={-40} y={12} w={290} h={38} color="jade" fill="progress">
        <label name="labelProgress" w={250} h={32} fit="shrink" size={24} {...bright} bind="labelProgress" />
      </Bar>
      <label x={-40} y={-28} w={290} h={30} fit="shrink" size={21} color={soft} use={lang('lanke.tips2')} />
      <TextButton
        name="btnUpgrade"
        x={204}
        w={164}
        label="lanke.tips14"
        accent="jade"
        bindNode="btnUpgrade"
        click="btn_upgrade"
      />
    </node>
  );
}

/**
 * Both lists hold label names, one for each caption. nextParts names the array that LankeView uses
 * to hide the next column at the last level; the upgrade panel leaves it out, since it has both
 * levels to show.
 */
interface RowsProps {
  now: string[];
  next: string[];
  nextParts?: string;
}

/**
 * Names are paired with captions by index: index 1 puts labelGuestNow and labelGuestNext beside
 * 'lanke.tips5'.
 */
function Rows({ now, next, nextParts }: RowsProps): Element {
  return (
    <layout direction="column" gap={8}>
      {captions.map((caption, i) => (
        <CompareRow caption={caption} now={now[i]} next={next[i]} nextParts={nextParts} />
      ))}
    </layout>
  );
}

/**
 * The waiting time has a node of its own, so it can be hidden when no use is missing.
 */
function Start(): Element {
  return (
    <node y={-352}>
      <label name="labelRemain" y={60} w={540} h={36} fit="shrink" size={27} bind="labelRemain" />
      <TextButton
        name="btnLanke"
        y={-12}
        w={320}
        h={96}
        size={36}
        bindNode="btnLanke"
        bindLabel="labelButton"
        click="btn_startLanke"
      />
      <node name="coleTimeNode" y={-84} bindNode="coleTimeNode">
        <label name="labelColdTime" w={540} h={32} fit="shrink" size={24} color={soft} bind="labelColdTime" />
      </node>
    </node>
  );
}

/** Shows once a level has been reached. */
function Upgraded(): Element {
  // Starts inactive. Switching it on triggers onEnable in LankeUpgradeNodeCtr, which fills the
  // rows.
  return (
    <node
      name="upgradeNode"
      edges={whole}
      use={[LankeUpgradeNodeCtr, InnerBoard]}
      bindNode="upgradeNode"
      active={false}
    >
      <sprite picture="texture/effect/rays" color="#ffd978" scale={3.4} opacity={0.8} use={Turning} />
      <Panel w={664} h={430} title="lanke.tips14" close="btn_closeUpgrade">
        <Rows
          now={['levelPre', 'lankePre', 'limitPre', 'resumeTimePre']}
          next={['levelNow', 'lankeNow', 'limitNow', 'resumeTimeNow']}
        />
      </Panel>
      <CloseHint y={-262} />
    </node>
  );
}
