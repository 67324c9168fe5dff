/*
 * Lays out the treasure collection: a cabinet with two tabs and a scrolling grid of cards, below
 * it the summed up bonuses, the purse and the way to the hunt, and an overlay listing effects. The
 * cards are built in advance up to mostCards, and each is run by its own TreasureItem, while
 * TreasureView serves the screen around them. Sizes shared with other code, such as rowHeight and
 * cardsInRow, come from shelves.
 */
import { DropType } from '../../core/enums/DropType';
import { CloseButton, TextButton } from '../../core/looks/Button';
import { Amount } from '../../core/looks/Currency';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { Landing } from '../../core/looks/Landing';
import { LevelStarRow } from '../../core/looks/LevelStars';
import { lang } from '../../core/looks/lang';
import { bright, warm } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { Panel, Shade } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { titlePicture } from '../../core/looks/titlePicture';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { cardsInRow, mostCards, rowHeight } from './shelves';
import { TreasureItem } from './TreasureItem';
import { TreasureTips } from './TreasureTips';
import { TreasureTypeNav } from './TreasureTypeNav';
import { TreasureView } from './TreasureView';

const around = { left: -60, right: -60, top: -60, bottom: -60 };
/**
 * Three cells of 212 take 636 of the width of 656. A fourth would not fit, so a higher cardsInRow
 * needs a smaller cell.
 */
const inside = { width: 656, cell: 212 };
const gold = 'texture/common/item/ic_baoqi';

/**
 * Tips comes last so that it lies over the rest. The cabinet ends 296 above the bottom because the
 * bonuses stand there, from 172 up to 284, which leaves a gap of 12.
 */
export function TreasurePrefab(): Element {
  return (
    <PopUpScreen name="TreasureView" use={TreasureView}>
      <sprite picture="texture/TreasureView/wallpaper" type="tiled" edges={around} blocks />
      <sprite picture="texture/TreasureView/cabinet" edges={{ left: 18, right: 18, top: 104, bottom: 296 }}>
        <Tabs />
        <scroll w={inside.width} edges={{ top: 112, bottom: 26 }} bind="list">
          <Shelves />
        </scroll>
      </sprite>
      <node edges={{ top: 66 }}>
        <sprite picture="texture/TreasureView/cornice" />
        <sprite name="title" picture={titlePicture('xb_tujianbiaoti')} y={2} w={440} h={90} />
      </node>
      <CloseButton name="btn_close" edges={{ top: 14, right: 14 }} click="close" />
      <Bonuses />
      <Bottom />
      <Tips />
    </PopUpScreen>
  );
}

/**
 * The labels tips9 and tips10 return as the headings in Tips, so a tab and its list of effects
 * carry the same words.
 */
function Tabs(): Element {
  return (
    <node edges={{ top: 70 }}>
      <TypeTab type={1} x={-164} label="treasure.tips9" />
      <TypeTab type={2} x={164} label="treasure.tips10" />
    </node>
  );
}

/**
 * The type goes into the node's name, into TreasureTypeNav as a number and into clickData as text,
 * so the click passes on "1" and not 1. Both tabs bind to navList. The picture for the selected
 * tab has the size of the other one and lies over it, so switching it on is enough to mark the
 * tab. The dot is bound as redpoint, in small letters, unlike redPoint elsewhere in the tree.
 */
function TypeTab({ type, x, label }: { type: number; x: number; label: string }): Element {
  const size = { w: 316, h: 80 };
  return (
    <node
      name={`treasureTab${type}`}
      x={x}
      {...size}
      use={component(TreasureTypeNav, { type })}
      bind="navList"
      click="OnBtnTypeNavClick"
      clickData={`${type}`}
    >
      <sprite picture="texture/ui/tab_off" {...size} />
      <sprite
        name="selectedImage"
        picture="texture/ui/tab_on"
        {...size}
        bindNode="selectedImage"
        active={false}
      />
      <label y={-4} w={250} h={44} fit="shrink" size={28} use={lang(label)} />
      <RedDot x={140} y={26} bindNode="redpoint" />
    </node>
  );
}

function Shelves(): Element {
  // Rounded up so that a last row that isn't full still gets its shelf: ten cards, three to a row,
  // would need four.
  const rows = Math.ceil(mostCards / cardsInRow);
  // The anchor at the top edge lets rows run downwards from zero. The shelf of row 0 is centred at
  // 22 above the row's lower end, half its height of 44, so that its bottom edge meets the end of
  // the row. Shelves and ornaments come before the grid and therefore lie behind the cards. The
  // height set here is that of a single row, though shelves are built for the largest number of
  // cards.
  return (
    <node name="listContent" w={inside.width} h={rowHeight} anchor={[0.5, 1]} bindNode="listContent">
      <node>
        {Array.from({ length: rows }, (_, row) => (
          <sprite
            picture="texture/TreasureView/shelf"
            y={-(row + 1) * rowHeight + 22}
            w={inside.width}
            h={44}
            bindNode="shelves"
          />
        ))}
        <sprite picture="texture/TreasureView/ornaments" anchor={[0.5, 0]} bindNode="ornaments" />
      </node>
      <layout direction="grid" columns={cardsInRow} anchor={[0.5, 1]}>
        {Array.from({ length: mostCards }, () => (
          <Card />
        ))}
      </layout>
    </node>
  );
}

/**
 * The three tap areas lie on top of each other, and TreasureItem leaves at most one active. They
 * are larger than the frame, 196 by 256 against 184 by 216, to take in the chip at the lower edge,
 * and still leave 16 of the cell's width free between neighbours. The node btnCardHunt is bound as
 * btnHunt, the name of the field in TreasureItem.
 */
function Card(): Element {
  const size = { w: 184, h: 216 };
  const tap = { w: 196, h: 256, y: 2 };
  return (
    <node name="listItem" w={inside.cell} h={rowHeight} use={TreasureItem} bind="itemList">
      <sprite name="frame" picture="texture/TreasureView/xb_tujiankuang5" y={20} {...size} bindNode="frame" />
      <sprite name="icon" type="contained" y={62} w={94} h={94} bind="icon" />
      <LevelStarRow name="starContent" y={3} size={28} bind="starContent" />
      <label name="labelName" y={-43} w={152} fit="wrap" size={20} lineHeight={19} bind="labelName" />
      <node name="btnInfo" {...tap} bindNode="btnInfo" click="btn_info">
        <Chip label="treasure.tips3" accent="jade" />
      </node>
      <node name="btnCardHunt" {...tap} bindNode="btnHunt" click="btn_treasureHunt">
        <Chip label="treasure.tips4" accent="amber" />
      </node>
      <node name="btnGift" {...tap} bindNode="btnGift" click="btn_gift">
        <Chip label="treasure.tips5" accent="red" />
      </node>
      <RedDot x={82} y={116} bindNode="redPoint" />
    </node>
  );
}

/** Says what a tap on the card does. */
function Chip({ label, accent }: { label: string; accent: string }): Element {
  // The accent completes the picture's name, so it has to be one for which a button picture
  // exists. The chip has no click of its own; that sits on the node around it.
  return (
    <sprite picture={`texture/ui/button_${accent}`} y={-99} w={172} h={58}>
      <label y={3} w={142} fit="wrap" size={20} lineHeight={20} {...bright} use={lang(label)} />
    </sprite>
  );
}

/**
 * The info button calls btn_tipsClick, the same name that the overlay in Tips uses for closing, so
 * a single handler serves both directions.
 */
function Bonuses(): Element {
  return (
    <sprite picture="texture/ui/paper" edges={{ left: 24, right: 24, bottom: 172 }} h={112}>
      <Bonus y={24} title="treasure.tips1" value="labelAttShop" />
      <Bonus y={-24} title="treasure.tips2" value="labelAttAdven" />
      <node name="btnTips" x={290} w={96} h={96} click="btn_tipsClick">
        <sprite picture="texture/icon/info" w={62} h={62} />
      </node>
    </sprite>
  );
}

/**
 * The value is used as the node's name and as its binding key, so the two rows need different
 * ones. The title is fixed by its language key, while the bound label starts without a text.
 */
function Bonus({ y, title, value }: { y: number; title: string; value: string }): Element {
  return (
    <node y={y}>
      <label x={-220} w={210} h={40} fit="shrink" align="left" size={26} use={lang(title)} />
      <label
        name={value}
        x={56}
        w={330}
        h={40}
        fit="shrink"
        align="left"
        size={26}
        color="#3f7d70"
        bind={value}
      />
    </node>
  );
}

/**
 * The icon's Landing and the Amount share the kind treasureGold and have to be changed together.
 * The names btnHunt and redPoint also occur in each card, where they belong to the fields of
 * TreasureItem; here they stand for the large button and its dot.
 */
function Bottom(): Element {
  return (
    <node edges={{ bottom: 98 }}>
      <sprite picture="texture/ui/pill" x={-206} w={210} h={60}>
        <sprite
          picture={gold}
          x={-92}
          w={76}
          h={76}
          use={component(Landing, { kind: DropType.treasureGold })}
        />
        <Amount
          kind={DropType.treasureGold}
          name="labelGold"
          x={22}
          w={136}
          h={44}
          fit="shrink"
          size={32}
          bind="labelGold"
        />
      </sprite>
      <TextButton
        name="btnTreasureHunt"
        x={124}
        w={380}
        h={108}
        size={38}
        label="treasure.tips"
        bindNode="btnHunt"
        click="btn_treasureHunt"
      >
        <RedDot x={172} y={38} bindNode="redPoint" />
      </TextButton>
    </node>
  );
}

/**
 * Starts inactive. The shade around the panel and the panel's own button both call btn_tipsClick,
 * so a tap beside the panel has the same effect as closing it.
 */
function Tips(): Element {
  return (
    <node name="tipsNode" edges={around} use={[TreasureTips, InnerBoard]} bindNode="tipsNode" active={false}>
      <Shade click="btn_tipsClick" leaves />
      <Panel w={690} h={760} title="treasure.tips7" close="btn_tipsClick">
        <Effects x={-160} label="treasure.tips9" />
        <Effects x={160} label="treasure.tips10" />
      </Panel>
    </node>
  );
}

/**
 * Both columns use the binding names names and values, which makes 16 of each over the two calls.
 * A row's name and value are created together, so they hold the same position in their lists.
 * Eight rows of 64 with seven gaps of 8 are 568 high; centred at -28 they reach up to 256, just
 * below the heading, whose lower edge is at 268.
 */
function Effects({ x, label }: { x: number; label: string }): Element {
  return (
    <node x={x}>
      <label y={288} w={290} h={40} fit="shrink" size={28} color={warm} use={lang(label)} />
      <layout y={-28} direction="column" gap={8}>
        {Array.from({ length: 8 }, () => (
          <sprite picture="texture/ui/inset" w={306} h={64}>
            <label x={-38} w={212} fit="wrap" align="left" size={20} lineHeight={22} bind="names" />
            <label x={110} w={72} h={32} fit="shrink" align="right" size={23} color="#3f7d70" bind="values" />
          </sprite>
        ))}
      </layout>
    </node>
  );
}
