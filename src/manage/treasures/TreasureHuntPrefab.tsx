/*
 * Lays out the treasure hunt screen as a tree of nodes: garden and buried chest behind, then the
 * purses, the draw buttons and three full-size overlays for digging, odds and buying tools.
 * Nothing here holds state. The strings in bind, bindNode and click tie nodes to fields and
 * methods of the component that serves them, mainly TreasureHuntView, so renaming one side means
 * renaming the other. The overlays start inactive, and the view switches them on when they are
 * needed.
 */
import { DropType } from '../../core/enums/DropType';
import { RoundButton, TextButton } from '../../core/looks/Button';
import { Amount } from '../../core/looks/Currency';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { Landing } from '../../core/looks/Landing';
import { lang } from '../../core/looks/lang';
import { beside } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { DealButton, DrawButton } from '../../goods/Price';
import { AddGoldNodeCtr } from './AddGoldNodeCtr';
import { TreasureHuntInfoNode } from './TreasureHuntInfoNode';
import { TreasureHuntView } from './TreasureHuntView';

/**
 * Negative distances push each edge 60 beyond the parent, so a cover with these edges reaches past
 * the screen's own bounds.
 */
const around = { left: -60, right: -60, top: -60, bottom: -60 };
const tool = 'texture/common/item/ic_xunbao';
const gold = 'texture/common/item/ic_idiamond';
/**
 * Spread into both draw buttons, so that their height and tool icon stay the same.
 */
const draw = { h: 146, icon: tool };
const ground = '#708662';

/**
 * The order of the children is the order of the layers: the overlays come last so that they lie
 * over the garden, the purses and the buttons. The chest is bound as buried because the view hides
 * it while the digging animation plays.
 */
export function TreasureHuntPrefab(): Element {
  return (
    <PopUpScreen name="TreasureHuntView" use={TreasureHuntView}>
      <cover color="#3f4377" edges={around} blocks />
      <cover color={ground} h={1000} edges={{ left: -60, right: -60, bottom: -400 }} />
      <sprite picture="texture/TreasureHuntView/garden" y={-35} />
      <sprite name="buried" picture="texture/TreasureHuntView/chest" x={1} y={-90} bindNode="buried" />
      <Purses />
      <Buttons />
      <Digging />
      <Odds />
      <Tools />
    </PopUpScreen>
  );
}

/**
 * The Landing on each icon has the same kind as the Amount beside it, so the two must be changed
 * together. btnBack is bound because the lesson points at it at its end, and the whole tool purse
 * acts as a button that opens the addGoldNode panel.
 */
function Purses(): Element {
  return (
    <node edges={{ top: 64 }}>
      <RoundButton
        name="btnBack"
        icon="texture/ui/arrow"
        x={-310}
        w={88}
        bindNode="btnBack"
        click="close"
        leaves
      />
      <sprite picture="texture/ui/pill" x={-84} w={230} h={56}>
        <sprite picture={gold} x={-100} w={72} h={72} use={component(Landing, { kind: DropType.gold })} />
        <Amount
          kind={DropType.gold}
          name="labelGold"
          x={22}
          w={156}
          h={42}
          fit="shrink"
          size={30}
          bind="labelGold"
        />
      </sprite>
      <node name="btnAddTool" x={176} w={230} h={88} click="btn_addTool">
        <sprite picture="texture/ui/pill" w={220} h={56} />
        <sprite
          picture={tool}
          x={-94}
          w={72}
          h={72}
          use={component(Landing, { kind: DropType.treasureTool })}
        />
        <Amount
          kind={DropType.treasureTool}
          name="labelTool"
          w={90}
          h={42}
          fit="shrink"
          size={30}
          bind="labelTool"
        />
        <sprite picture="texture/icon/plus" x={84} w={52} h={52} />
      </node>
      <node name="btnOdds" x={328} w={84} h={88} click="btn_showTips">
        <sprite picture="texture/icon/info" w={60} h={60} />
      </node>
    </node>
  );
}

/**
 * The row is bound as a whole, so that showDigging can hide both buttons with one switch. The
 * prices x1 and x9 are plain texts here, while the charge itself comes from hunts.one and
 * hunts.ten in the view; a new price has to be entered in both places. The single draw is bound as
 * well, since the lesson points at it.
 */
function Buttons(): Element {
  return (
    <node edges={{ bottom: 150 }} bindNode="buttons">
      <DrawButton
        name="btnDrawOne"
        x={-176}
        {...draw}
        label="treasure.tips11"
        price="x1"
        bindNode="btnDrawOne"
        click="btn_drawOne"
      />
      <DrawButton
        name="btnDrawTen"
        x={176}
        {...draw}
        label="treasure.tips12"
        accent="red"
        price="x9"
        click="btn_drawTen"
      />
      <sprite picture="texture/ui/price" x={284} y={76} w={130} h={52}>
        <label {...beside(130)} h={36} fit="shrink" size={25} use={lang('treasure.tips13')} />
      </sprite>
    </node>
  );
}

/** Lies over everything while the chest comes up. */
function Digging(): Element {
  // showDigging turns this node on and off. The skip button goes to btn_drawClose, which ends in
  // the same drawTreasure as an animation that runs to its end, so skipping loses no reward.
  return (
    <node name="drawNode" edges={whole} bindNode="drawNode" use={InnerBoard} active={false}>
      <cover color="#231a33" opacity={0.5} edges={around} blocks />
      <skeleton
        name="drawSpine"
        figure="spine/effect/treasure/treasure"
        y={-118}
        scale={1.9}
        bind="drawSpine"
      />
      <TextButton
        name="btnSkip"
        edges={{ bottom: 290 }}
        w={280}
        h={92}
        label="treasure.tips14"
        accent="cream"
        click="btn_drawClose"
        leaves
      />
    </node>
  );
}

/**
 * The nine rows share the bind name tips. That name and labelTitle are no fields of
 * TreasureHuntView, while both ways of closing, the cover and the panel's button, call its
 * btn_closeTips. Nine rows of 62 with eight gaps of 6 are 606 high; a tenth would need 68 more,
 * and the panel is 760 high with the title in it.
 */
function Odds(): Element {
  return (
    <node
      name="tipsNode"
      edges={whole}
      use={[TreasureHuntInfoNode, InnerBoard]}
      bindNode="tipsNode"
      active={false}
    >
      <cover edges={around} opacity={0.6} click="btn_closeTips" leaves />
      <Panel w={660} h={760} close="btn_closeTips">
        <label name="labelTitle" y={312} w={520} h={48} fit="shrink" size={32} bind="labelTitle" />
        <layout y={-26} direction="column" gap={6}>
          {Array.from({ length: 9 }, () => (
            <sprite picture="texture/ui/inset" w={580} h={62}>
              <label w={540} h={40} fit="shrink" size={25} bind="tips" />
            </sprite>
          ))}
        </layout>
      </Panel>
    </node>
  );
}

/**
 * Closing is handled by the view's btn_closeAddGold, but stepping the number and buying are not
 * among its methods: this node carries AddGoldNodeCtr for its own controls. The spelling labelToos
 * is a binding key, so it has to stay equal on both sides.
 */
function Tools(): Element {
  return (
    <node
      name="addGoldNode"
      edges={whole}
      use={[AddGoldNodeCtr, InnerBoard]}
      bindNode="addGoldNode"
      active={false}
    >
      <cover edges={around} opacity={0.6} click="btn_closeAddGold" leaves />
      <Panel w={600} h={500} title="treasure.tips16" close="btn_closeAddGold">
        <sprite picture={tool} y={124} w={130} h={130} />
        <Step name="btnReduce" x={-156} sign="minus" click="btn_reduce" />
        <sprite picture="texture/ui/inset" y={0} w={170} h={76}>
          <label name="labelToos" w={140} h={52} fit="shrink" size={40} bind="labelToos" />
        </sprite>
        <Step name="btnAdd" x={156} sign="plus" click="btn_add" />
        <DealButton
          name="btnBuy"
          y={-136}
          h={104}
          label="treasure.tips17"
          icon={gold}
          price="labelGold"
          bindNode="btnBuy"
          click="btn_Buy"
        />
      </Panel>
    </node>
  );
}

/**
 * The sign completes the picture's path, so it must be the name of an icon, such as minus or plus.
 * The node is 92 wide around a picture of 76, which leaves 8 on each side that still takes the
 * tap.
 */
function Step({ name, x, sign, click }: { name: string; x: number; sign: string; click: string }): Element {
  return (
    <node name={name} x={x} w={92} h={92} click={click}>
      <sprite picture={`texture/icon/${sign}`} w={76} h={76} />
    </node>
  );
}
