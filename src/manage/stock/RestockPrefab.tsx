/*
 * Lays out the screen where food is bought: the purse on top, then the market's rating and
 * discount, the time to the next offers, the list of packs, the room in the ice box and the
 * buttons below. It holds no logic. The names in bind, bindNode and label of Currency, price of
 * DealButton and value of Fact are fields of RestockView, and those in click are its methods, so a
 * renaming must be made on both sides. Each row is a function of its own, placed by its y.
 */
import { DropType } from '../../core/enums/DropType';
import { CloseButton, RoundButton, TextButton } from '../../core/looks/Button';
import { Currency } from '../../core/looks/Currency';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { Ribbon } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { DealButton } from '../../goods/Price';
import { RestockItemPrefab } from './RestockItemPrefab';
import { RestockView } from './RestockView';
import { UnlimitedFoodButton } from './UnlimitedFoodButton';

const width = 704;

/**
 * The list takes three columns, since 3 × 206 and two gaps of 10 make 638 of its 640. Two rows
 * need 534 of the 540 in height; further ones are reached by scrolling.
 */
export function RestockPrefab(): Element {
  return (
    <PopUpScreen name="RestockView" use={RestockView} close="close">
      <sprite picture="texture/ui/panel" y={-26} w={width} h={1130} blocks>
        <Ribbon edges={{ top: -42 }} bindTitle="textTitle" />
        <CloseButton name="mask" edges={{ top: -20, right: -18 }} click="close" />
        <Purse />
        <Rating />
        <NextRoll />
        <list
          name="restockContent"
          y={-46}
          w={640}
          h={540}
          columns={3}
          cell={[206, 262]}
          gap={10}
          template={RestockItemPrefab}
          bind="restockContent"
        />
        <Room />
        <UnlimitedFoodButton x={-168} y={-476} w={300} />
        <TextButton
          name="btnBuy"
          label="market.tips12"
          accent="red"
          size={38}
          x={168}
          y={-476}
          w={300}
          h={100}
          click="OnBtnBuyClick"
        />
      </sprite>
    </PopUpScreen>
  );
}

/**
 * Copper and refresh cards, side by side. Only the copper has a click of its own here; it leads to
 * the ways to get more.
 */
function Purse(): Element {
  return (
    <node y={462}>
      <Currency
        name="CopperNode"
        x={-126}
        icon="ic_igold"
        kind={DropType.copper}
        label="textGold"
        click="OnBtnGoldClick"
      />
      <Currency name="powerNode" x={126} icon="shuxinjuan" kind={DropType.refershCard} label="textPower" />
    </node>
  );
}

/** The better the player is at the market's challenge, the lower the prices. */
function Rating(): Element {
  // The first value ends at x -23 and the second text begins at -11. The second value ends at 233,
  // just before btnUp, whose 84 of width begin at 234, so a wider room for either fact would run
  // into its neighbour.
  return (
    <sprite picture="texture/ui/inset" y={388} w={640} h={64}>
      <Fact x={-166} text="market.tips9" textRoom={136} value="textLevel" room={140} color="#b4572f" />
      <Fact x={158} text="market.tips10" textRoom={166} value="textDiscount" room={72} color="#4c8f22" />
      <node name="btnUp" x={276} w={84} h={84} click="OnBtnUpClick" bindNode="btnUp">
        <sprite picture="texture/ui/round_jade" w={66} h={69} />
        <sprite picture="texture/icon/up" y={3} w={40} h={40} />
      </node>
    </sprite>
  );
}

interface FactProps {
  /** Where the text ends and the value begins. */
  x: number;
  /**
   * The key of the text in the language table.
   */
  text: string;
  /**
   * Width for the text, which shrinks to fit when a translation is longer.
   */
  textRoom: number;
  /**
   * The name of the view's label, not the text to show.
   */
  value: string;
  /** For the value. */
  room: number;
  color: string;
}

/**
 * Sets a text and its value back to back around x: the text is anchored by its right edge 3 to the
 * left, the value by its left edge 3 to the right. The gap of 6 therefore stays the same however
 * long either one is.
 */
function Fact({ x, text, textRoom, value, room, color }: FactProps): Element {
  return (
    <node x={x}>
      <label
        x={-3}
        anchor={[1, 0.5]}
        w={textRoom}
        h={36}
        fit="shrink"
        align="right"
        size={24}
        use={lang(text)}
      />
      <label
        x={3}
        anchor={[0, 0.5]}
        w={room}
        h={38}
        fit="shrink"
        align="left"
        size={27}
        color={color}
        bind={value}
      />
    </node>
  );
}

/**
 * The wait for new offers, and two ways to shorten it: a refresh card, or the round button that
 * leads to more cards. The video mark on that button is bound so that the view can show it only
 * while the player has no card.
 */
function NextRoll(): Element {
  return (
    <node y={296}>
      <sprite picture="texture/icon/clock" x={-288} w={56} h={56} />
      <label
        x={-164}
        y={18}
        w={180}
        h={30}
        fit="shrink"
        align="left"
        size={23}
        color={soft}
        use={lang('market.tips11')}
      />
      <label x={-164} y={-16} w={180} h={40} fit="shrink" align="left" size={32} bind="textTime" />
      <DealButton
        name="btnRefreshCard"
        x={110}
        w={240}
        h={88}
        size={30}
        accent="jade"
        label="compound.shuaxin"
        icon="texture/common/item/shuxinjuan"
        price="textCardNum"
        click="OnBtnRefeshClick"
        single
      />
      <RoundButton name="btnRefreshAd" icon="texture/icon/plus" x={280} w={80} click="OnBtnAdClick">
        <sprite picture="texture/icon/video" x={26} y={28} w={42} h={42} bindNode="video" />
      </RoundButton>
    </node>
  );
}

/**
 * How full the ice box is, a button to enlarge it and one to the warehouse. The three just fit the
 * 640 of the row: the inset starts at -320, btnAdd ends at 124, and the warehouse button runs from
 * 134 to 318. The red dot belongs to btnAdd, and the view lights it when an extension can be made.
 */
function Room(): Element {
  return (
    <node y={-374}>
      <sprite picture="texture/ui/inset" x={-100} w={440} h={60} />
      <label
        x={-210}
        w={190}
        h={36}
        fit="shrink"
        align="right"
        size={24}
        color={soft}
        use={lang('market.tips13')}
      />
      <rich x={-30} w={150} h={40} fit="shrink" align="left" size={28} bind="iceBoxNum" />
      <node name="btnAdd" x={82} w={84} h={84} click="onBtnAddClick">
        <sprite picture="texture/icon/plus" w={54} h={54} />
        <RedDot x={24} y={24} bindNode="redPoint" />
      </node>
      <TextButton
        name="btnWarehouse"
        label="warehosue.tips10"
        accent="cream"
        size={28}
        x={226}
        w={184}
        h={80}
        click="onBtnWarehouseClick"
      />
    </node>
  );
}
