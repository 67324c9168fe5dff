/*
 * Lays out one market's page, from the stage and the seller's words down to the buttons at the
 * foot. The strings in `bind` and `bindNode` are field names of `MarketItem` and those in `click`
 * are its methods, so a rename there has to be repeated here. Elements in a loop share one binding
 * name and land in a list in the order they are written. The page itself holds no market data:
 * `MarketItem` writes it in afterwards.
 */
import { CloseButton, TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { bright } from '../../core/looks/letters';
import { Bar } from '../../core/looks/Marks';
import { Ribbon } from '../../core/looks/Panel';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { Cell } from '../../goods/Cell';
import { MarketItem } from './MarketItem';
import { Stage } from './Stage';

/**
 * Narrower than the 700 from one page to the next in `MarketView`, which leaves a gap of 48
 * between neighbours.
 */
const width = 652;
const height = 1060;

/**
 * `unlockNode` and `lockedNode` take up the same strip at y -444, and `RefreshScore` switches on
 * exactly one of them. `Discounts` stands last so that its board lies over the rest of the page.
 */
export function MarketItemPrefab(): Element {
  return (
    <sprite name="marketItem" picture="texture/ui/panel" w={width} h={height} blocks use={MarketItem}>
      <Stage y={344} scale={0.98} />
      <Ribbon edges={{ top: -42 }} bindTitle="textMarketName" />
      <CloseButton name="btnClose" edges={{ top: -20, right: 0 }} click="onBtnCloseClick" />
      <Talk />
      <Skill />
      <Levels />
      <node name="unlockNode" bindNode="unlockNode">
        <TextButton
          name="btnChallenge"
          label="market.tips1"
          accent="red"
          x={-139}
          y={-444}
          w={334}
          h={108}
          textX={34}
          textWidth={234}
          click="onBtnChallengeClick"
        >
          <sprite picture="texture/common/item/ic_tili" x={-124} y={4} w={62} h={66} />
        </TextButton>
        <TextButton
          name="btnBuy"
          label="market.tips2"
          accent="jade"
          x={174}
          y={-444}
          w={262}
          h={108}
          click="onBtnBuyClick"
        />
      </node>
      <node name="lockedNode" y={-444} bindNode="lockedNode">
        <sprite picture="texture/ui/inset_dark" w={600} h={100} />
        <sprite picture="texture/icon/lock" x={-240} w={78} h={78} />
        <label x={40} w={440} h={60} fit="shrink" size={30} {...bright} bind="labelLocked" />
      </node>
      <Discounts />
    </sprite>
  );
}

/** What the seller says. */
function Talk(): Element {
  // The name shrinks to stay on its one line, while the talk wraps: at a line height of 29 its box
  // of 60 has room for two lines.
  return (
    <node y={112}>
      <sprite picture="texture/ui/row" w={610} h={112} />
      <label
        x={-158}
        y={30}
        w={270}
        h={34}
        fit="shrink"
        align="left"
        size={25}
        color="#b4572f"
        bind="textSellerName"
      />
      <label y={-18} w={586} h={60} fit="wrap" align="left" size={24} lineHeight={29} bind="textTalk" />
    </node>
  );
}

/**
 * The left fact takes the rating name, the right one a full text built around the best score. The
 * info button and the board of discounts share one click method, which flips the board on and off.
 */
function Skill(): Element {
  return (
    <node y={10}>
      <Fact x={-174} text="market.tips9" value="level" />
      <Fact x={84} text="market.tips8" value="textMaxScore" />
      <sprite
        name="btnTips"
        picture="texture/icon/info"
        x={264}
        w={80}
        h={80}
        scale={0.9}
        click="onBtnTipsClick"
      />
    </node>
  );
}

/**
 * `text` is a language key, but `value` is the name of the `MarketItem` label to bind, not
 * something to display.
 */
function Fact({ x, text, value }: { x: number; text: string; value: string }): Element {
  return (
    <node x={x}>
      <label y={18} w={238} h={30} fit="shrink" align="left" size={23} use={lang(text)} />
      <label y={-15} w={238} h={38} fit="shrink" align="left" size={30} color="#b4572f" bind={value} />
    </node>
  );
}

/** The chain that each level asks for, and what it gives. */
function Levels(): Element {
  // The columns are centred on the node: (i - 1.5) * 150 gives x -225, -75, 75 and 225. `level`
  // picks the language key, while the order of the columns decides the index in `targetScore`,
  // `rewards` and `gouList`. Adding or reordering columns therefore shifts which score, reward and
  // tick belong together.
  return (
    <node y={-190}>
      <sprite picture="texture/ui/inset" w={610} h={314} />
      <label
        x={-226}
        y={122}
        w={130}
        h={34}
        fit="shrink"
        align="right"
        size={23}
        use={lang('market.tips23')}
      />
      <Bar fill="progress" x={66} y={122} w={430} h={36}>
        <label w={120} h={32} fit="shrink" size={25} {...bright} bind="maxScore" />
      </Bar>
      {[1, 2, 3, 4].map((level, i) => (
        <node x={(i - 1.5) * 150}>
          <label y={74} w={140} h={36} fit="shrink" size={26} use={lang(`compound.level${level}`)} />
          <sprite picture="texture/ui/round_amber" y={28} w={52} h={54} />
          <label y={30} w={46} h={34} fit="shrink" size={27} {...bright} bind="targetScore" />
          <Cell y={-72} w={124} bind="rewards" />
          <sprite name="gou" picture="texture/icon/tick" x={40} y={-30} w={62} h={62} bindNode="gouList" />
        </node>
      ))}
    </node>
  );
}

/** What each level takes off the prices, until the next tap. */
function Discounts(): Element {
  // Starts hidden, yet `RefreshScore` writes its lines all the same, so they are ready at the
  // first tap. The node spans the whole page and has the same click as the info button, so a tap
  // beside the paper closes it too. The four lines sit 48 apart, at y 72, 24, -24 and -72, and
  // their order is the index in `discounts`.
  return (
    <node
      name="tipsNode"
      edges={whole}
      use={InnerBoard}
      click="onBtnTipsClick"
      leaves
      bindNode="tipsNode"
      active={false}
    >
      <sprite picture="texture/ui/paper" x={60} y={156} w={520} h={230}>
        {[0, 1, 2, 3].map((i) => (
          <label y={72 - i * 48} w={470} h={40} fit="shrink" size={27} bind="discounts" />
        ))}
      </sprite>
    </node>
  );
}
