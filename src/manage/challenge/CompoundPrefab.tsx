/*
 * Builds the element tree of the challenge's screen, with one function for each part of it. The
 * tree holds no logic: bind, bindNode and click carry names as plain strings, and CompoundView or,
 * inside the result panel, SuccessNodeCtr works through them. In CompoundView's fields, bindNode
 * goes with a Node and bind with a component such as a Label. The board itself is not here;
 * CompoundView adds it to gameContent when it starts.
 */
import { Switches } from '../../core/looks/AudioSwitches';
import { CloseButton, TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Panel, Shade } from '../../core/looks/Panel';
import { SoftCut } from '../../core/looks/SoftCut';
import { Turning } from '../../core/looks/Turning';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Cell } from '../../goods/Cell';
import { CompoundView } from './CompoundView';
import { ScoreBarPrefab } from './ScoreBar';
import { SuccessNodeCtr } from './SuccessNodeCtr';

/**
 * The board's node comes first and the three panels last, so that the panels stand above the board
 * and the tools. The score effect and labelTips begin inactive, and getScore switches them on at
 * each clear that counts.
 */
export function CompoundPrefab(): Element {
  return (
    <node name="CompoundView" edges={whole} use={[CompoundView, SoftCut]} blocks>
      <node name="gameContent" edges={whole} bindNode="gameContent" />
      <Head />
      <ScoreBarPrefab y={338} />
      <Chain />
      <Tools />
      <skeleton name="spineScore" figure="spine/effect/clear/clear" bind="spineScore" active={false} />
      <label
        name="labelTips"
        size={56}
        color="#ffe27a"
        outline={{ color: '#a3271a', width: 6 }}
        bind="labelTips"
        active={false}
      />
      <Pause />
      <Full />
      <Result />
    </node>
  );
}

/**
 * The clock's label stays empty here, because showTime writes it at the start of a round and at
 * each second that counts. The pause button only opens the panel and stops the clock; the board
 * below keeps its state.
 */
function Head(): Element {
  return (
    <node w={750} h={110} edges={{ top: 0 }}>
      <sprite
        name="btnPause"
        picture="texture/ui/round_cream"
        x={-314}
        y={-4}
        w={88}
        h={92}
        click="onBtnPauseClick"
        leaves
      >
        <sprite picture="texture/common/white" color="#5a3626" x={-11} y={3} w={11} h={36} />
        <sprite picture="texture/common/white" color="#5a3626" x={11} y={3} w={11} h={36} />
      </sprite>
      <sprite picture="texture/ui/pill" x={238} w={220} h={68}>
        <sprite picture="texture/icon/clock" x={-78} w={70} h={70} />
        <label x={28} w={130} h={54} fit="shrink" size={42} bind="labelTime" />
      </sprite>
    </node>
  );
}

/** The chain that grows now, and the time for its next step. */
function Chain(): Element {
  // Scale 0 hides this node while it stays active: CompoundView lets it grow at a clear and shrink
  // again when the chain breaks. The bar's fill is set in each update from the chain's remaining
  // share of time, so it needs no tween of its own.
  return (
    <node name="comboNode" x={-236} y={498} scale={0} bindNode="comboNode">
      <sprite picture="texture/challenge/combo" w={156} h={156} />
      <label w={100} h={76} fit="shrink" size={60} {...bright} bind="labelCombo" />
      <Bar fill="progress" y={-70} w={170} h={28} />
    </node>
  );
}

/**
 * Each button pairs a handler of CompoundView with the label that shows how many of that tool are
 * left, which refreshItemNum fills. Only the middle one gets a name, since the lesson has to point
 * at its node.
 */
function Tools(): Element {
  return (
    <node w={750} h={220} edges={{ bottom: 0 }}>
      <sprite picture="texture/hud/counter" y={-10} w={750} h={210} />
      <Tool x={-230} kind={18} text="compound.shuaxin" count="textRefreshNum" click="OnBtnRefershClick" />
      <Tool
        x={0}
        kind={19}
        text="compound.zidong"
        count="textAutomergeNum"
        click="OnBtnAutoMerge"
        name="btnMergeAuto"
      />
      <Tool x={230} kind={20} text="compound.shijian" count="textTimepauseNum" click="OnBtnTimePause" />
    </node>
  );
}

/**
 * The strings for count and click must match members of CompoundView exactly.
 */
interface ToolProps {
  x: number;
  /**
   * Completes the icon's path, so 18 shows icon_reward18, and names the node tool18 if it has no
   * name of its own.
   */
  kind: number;
  /**
   * A key for lang, not the text itself.
   */
  text: string;
  count: string;
  click: string;
  /**
   * Also the field in which CompoundView finds the node; without it the node is bound to none.
   */
  name?: string;
}

/**
 * The count sits on a red badge at the upper right of the icon and shrinks to fit, so that large
 * numbers stay inside it.
 */
function Tool({ x, kind, text, count, click, name }: ToolProps): Element {
  return (
    <node name={name ?? `tool${kind}`} x={x} w={190} h={180} click={click} single bindNode={name}>
      <sprite picture="texture/ui/round_cream" y={20} w={120} h={125} />
      <sprite picture={`texture/common/item/icon_reward${kind}`} type="contained" y={24} w={86} h={86} />
      <sprite picture="texture/ui/round_red" x={50} y={62} w={46} h={48} />
      <label x={50} y={64} w={40} h={32} fit="shrink" size={26} {...bright} bind={count} />
      <label y={-64} w={200} h={36} fit="shrink" size={26} {...bright} use={lang(text)} />
    </node>
  );
}

/**
 * Opened by onBtnPauseClick. The panel's close button goes through OnBtnPauseClose, which also
 * lets the clock run again, while the restart button leaves the hiding to begin, which switches
 * off all three panels.
 */
function Pause(): Element {
  return (
    <node name="pauseNode" edges={whole} bindNode="pauseNode" use={InnerBoard} active={false}>
      <Shade />
      <Panel w={620} h={680} title="compound.tips2" close="OnBtnPauseClose">
        <Switches y={74} />
        <TextButton
          name="btnQuit"
          label="compound.tips6"
          accent="cream"
          x={-136}
          y={-220}
          w={256}
          h={100}
          click="close"
        />
        <TextButton
          name="btnRestart"
          label="compound.tips7"
          accent="jade"
          x={136}
          y={-220}
          w={256}
          h={100}
          click="OnBtnRegameClick"
        />
      </Panel>
    </node>
  );
}

/** All baskets are full: the player mixes the goods or is content with what there is. */
function Full(): Element {
  // CompoundView shows this only after a short wait and a second look at the baskets. The video
  // icon on the mixing button is a node of its own, adNode, because it appears only when the
  // player has no mixing tool left and a video has to pay for it.
  return (
    <node name="endNode" edges={whole} bindNode="endNode" use={InnerBoard} active={false}>
      <Shade />
      <Panel w={620} h={440} close="btn_closeEndNode">
        <label y={96} w={500} size={36} fit="wrap" use={lang('compound.tips9')} />
        <TextButton
          name="btn_end"
          label="compound.tips10"
          accent="cream"
          x={-136}
          y={-100}
          w={256}
          h={100}
          click="btn_end"
        />
        <TextButton
          name="btn_endRefresh"
          label="compound.shuaxin"
          accent="jade"
          x={136}
          y={-100}
          w={256}
          h={100}
          click="btn_endRefresh"
        >
          <sprite picture="texture/icon/video" x={-84} y={6} w={52} h={52} bindNode="adNode" />
        </TextButton>
      </Panel>
    </node>
  );
}

/**
 * Bound as a component, not as a node, because CompoundView calls InitData on it and reaches the
 * node through it. A click beside the panel and the close button share one handler; the node that
 * catches the former comes before the panel, so the panel lies over it. The three reward cells
 * share one bind name, and so do the two special ones, so their order here is the order in which
 * they can be told apart.
 */
function Result(): Element {
  return (
    <node
      name="successNode"
      edges={whole}
      use={[SuccessNodeCtr, InnerBoard]}
      bind="successNode"
      active={false}
    >
      <Shade />
      <node name="beside" edges={whole} click="onBtnCloseCLick" leaves />
      <Panel w={640} h={840} bindTitle="title" bindNode="panel">
        <node bindNode="content">
          <mask y={210} w={610} h={300}>
            <sprite picture="texture/effect/rays" color="#f7c766" scale={1.5} use={Turning} />
          </mask>
          <sprite picture="texture/challenge/combo" y={216} w={260} h={260} />
          <label
            name="textScoreNum"
            y={226}
            w={140}
            h={100}
            fit="shrink"
            size={92}
            {...bright}
            bind="textScoreNum"
          />
          <label y={158} w={150} h={34} fit="shrink" size={26} {...bright} use={lang('market.tips23')} />
          <sprite name="maxTips" picture="texture/ui/ribbon_jade" y={74} w={320} h={84} bindNode="maxTips">
            <label y={8} w={190} h={44} fit="shrink" size={30} {...bright} use={lang('compound.jilu')} />
          </sprite>
          <layout name="normalRewardNode" gap={24} y={-56}>
            {[0, 1, 2].map(() => (
              <Cell w={132} bind="rewardList" />
            ))}
          </layout>
          <node name="specialRewardNode" y={-236} bindNode="specialRewardNode">
            <sprite picture="texture/ui/inset" w={560} h={190} />
            <label y={66} w={500} h={38} fit="shrink" size={27} color={soft} use={lang('compound.tips8')} />
            <layout gap={24} y={-22}>
              <Cell w={122} bind="specials" />
              <Cell w={122} bind="specials" />
            </layout>
          </node>
        </node>
        <CloseButton name="btnClose" edges={{ top: -20, right: -18 }} click="onBtnCloseCLick" />
      </Panel>
    </node>
  );
}
