/*
 * Builds the two screens for packs on offer, which share one layout and differ in name, title
 * picture and the view that drives them. Each place for a pack has a price tab, a page and a dot.
 * These are bound to the view as lists, so the same index must mean the same pack in all of them.
 * The view hides the places that stay empty, and moves the pages through `Pages`.
 */
import { TextButton } from '../../core/looks/Button';
import { bright } from '../../core/looks/letters';
import { Tag } from '../../core/looks/Marks';
import { OldPrice } from '../../core/looks/OldPrice';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { Turning } from '../../core/looks/Turning';
import { titlePicture } from '../../core/looks/titlePicture';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { GiftNavCtr } from './GiftNavCtr';
import { Pages } from './Pages';
import { SuperGiftItem } from './SuperGiftItem';
import { SuperGiftPanel1, SuperGiftPanel2 } from './SuperGiftView';

/** As many packs as may be on offer at a time. */
const places = [0, 1, 2, 3];
/**
 * Shared by the mask, the distance between pages and `Pages` itself. If they differed, a page
 * would come to rest beside the middle: page 2 lies at 1000, and showing it moves the content to
 * -1000.
 */
const pageWidth = 500;
/**
 * As far from the screen's lower edge on every phone, as the pot is: the board may open by itself between two taps
 * on the pot, and the price must not lie there.
 */
const aboveFloor = 187;

export const SuperGiftPrefab1 = (): Element => (
  <SuperGiftPanel name="superGiftPanel1" use={SuperGiftPanel1} title="maoxiansjdp_wz01" />
);
export const SuperGiftPrefab2 = (): Element => (
  <SuperGiftPanel name="superGiftPanel2" use={SuperGiftPanel2} title="maoxiansjlb_wz01" />
);

interface Props {
  name: string;
  /**
   * Both views have the same fields and click methods, which the names in the layout rely on.
   */
  use: typeof SuperGiftPanel1 | typeof SuperGiftPanel2;
  title: string;
}

function SuperGiftPanel({ name, use, title }: Props): Element {
  return (
    <PopUpScreen name={name} use={use} close="close">
      <Panel edges={{ bottom: aboveFloor }} w={660} h={960} close="close">
        <sprite picture="texture/ui/ribbon" edges={{ top: -50 }} w={560} h={104} />
        <sprite
          name="title"
          picture={titlePicture(title)}
          type="contained"
          edges={{ top: -44 }}
          w={400}
          h={82}
        />
        <layout y={360} gap={10}>
          {places.map(() => (
            <PriceTab />
          ))}
        </layout>
        <Leaves />
        <sprite
          name="leftArrow"
          picture="texture/ui/arrow"
          x={-286}
          y={110}
          w={80}
          h={92}
          bindNode="leftArrow"
          click="onBtnLeftClick"
        />
        <sprite
          name="rightArrow"
          picture="texture/ui/arrow"
          x={286}
          y={110}
          w={80}
          h={92}
          scaleX={-1}
          bindNode="rightArrow"
          click="onBtnRightClick"
        />
        <layout y={-114} gap={4}>
          {places.map(() => (
            <Dot />
          ))}
        </layout>
        <label y={-172} w={560} size={27} lineHeight={32} fit="wrap" bind="desc" />
        <rich y={-232} w={580} size={25} fit="wrap" bind="labelTime" />
        <OldPrice y={-286} size={30} bind="labelPer" />
        <TextButton
          name="btnBuy"
          y={-366}
          w={330}
          h={100}
          size={42}
          accent="leaf"
          click="onBtnBuyClick"
          single
          bindNode="btnBuy"
          bindLabel="labelPrice"
        />
        <Tag x={190} y={-322} angle={-8} label="superGift.per" />
      </Panel>
    </PopUpScreen>
  );
}

/**
 * `labelPrice` here belongs to the tab's own `GiftNavCtr`; the one on the buying button belongs to
 * the screen. Four tabs with their gaps take 566 of the board's 660.
 */
function PriceTab(): Element {
  return (
    <node name="priceTab" w={134} h={80} use={GiftNavCtr} bind="navList1" click="onItemClick">
      <sprite picture="texture/ui/inset" w={134} h={66} />
      <sprite picture="texture/ui/button_amber" w={134} h={76} bindNode="selectedBg" />
      <label y={3} w={110} h={44} fit="shrink" size={29} bind="labelPrice" />
    </node>
  );
}

/**
 * Having no `labelPrice` is what tells `GiftNavCtr` that this is a dot: it then widens the node
 * from 32 to 71 for the page in view. That makes room for the longer pill of 64, which holds the
 * number.
 */
function Dot(): Element {
  return (
    <node name="dot" w={32} h={80} use={GiftNavCtr} bind="navList2" click="onItemClick">
      <sprite picture="texture/ui/pill" color="#dcbf94" w={24} h={22} />
      <sprite picture="texture/ui/pill" color="#f0b32e" w={64} h={34} bindNode="selectedBg">
        <label w={52} h={28} fit="shrink" size={22} bind="labelNumber" />
      </sprite>
    </node>
  );
}

/**
 * The mask cuts off the neighbouring pages and takes the finger's pushes. Only `content` slides;
 * the rays lie outside it and so stay in place behind the pages. The outer node is bound as
 * `stage`, since the view shifts it when there is a single pack.
 */
function Leaves(): Element {
  return (
    <node y={110} bindNode="stage">
      <sprite picture="texture/ui/stage" w={pageWidth + 16} h={380} />
      <mask name="pages" w={pageWidth} h={372} use={component(Pages, { pageWidth })} bind="pages">
        <sprite picture="texture/effect/rays" color="#ffd978" scale={1.3} opacity={0.5} use={Turning} />
        <node bindNode="content">
          {places.map((i) => (
            <Page x={i * pageWidth} />
          ))}
        </node>
      </mask>
    </node>
  );
}

/**
 * Cells and names are both given from left to right. `SuperGiftItem` fills them by index, so
 * swapping only one pair would put the names under the wrong things.
 */
function Page({ x }: { x: number }): Element {
  return (
    <node name="item" x={x} use={SuperGiftItem} bind="itemList">
      <sprite type="contained" y={106} w={180} h={154} bindNode="picture" />
      <Cell x={-115} y={-50} w={136} bind="cells" />
      <sprite picture="texture/icon/plus" y={-50} w={52} h={52} />
      <Cell x={115} y={-50} w={136} bind="cells" />
      <label x={-115} y={-148} w={220} h={36} fit="shrink" size={25} {...bright} bind="names" />
      <label x={115} y={-148} w={220} h={36} fit="shrink" size={25} {...bright} bind="names" />
    </node>
  );
}
