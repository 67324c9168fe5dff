/*
 * Lays out the store's screen: a row of four tabs over a panel with the four pages, and a bar at
 * the top with both currencies and the closing button. Nothing here decides what is seen. The
 * names in the bindings and clicks lead to fields and methods of `GiftView`, which switches the
 * pages and marks.
 */
import { DropType } from '../../core/enums/DropType';
import { CloseButton } from '../../core/looks/Button';
import { Currency } from '../../core/looks/Currency';
import { lang } from '../../core/looks/lang';
import { inked } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { BlackMarketPage } from '../blackMarket/BlackMarketPrefab';
import { CardPage } from '../cards/AdPartPrefab';
import { AdventurePage, BusinessPage } from '../packs/PackPagePrefab';
import { GiftPage } from './GiftPage';
import { GiftView } from './GiftView';

export function GiftPrefab(): Element {
  // The tabs stand in the order of `GiftPage`, because `GiftView` finds a tab's label and red
  // picture by the page's number less one.
  return (
    <PopUpScreen name="GiftView" use={GiftView}>
      <node y={-64}>
        <Tab name="adBtn" page={GiftPage.adCard} label="product.tag1" dot="adRedPoint" />
        <Tab name="goldBtn" page={GiftPage.gold} label="product.tag2" dot="shopRedPoint" />
        <Tab name="baowuBtn" page={GiftPage.artifact} label="product.tag3" />
        <Tab name="heishi" page={GiftPage.heishi} label="product.tag4" />
        <Panel y={-38} w={716} h={1062}>
          <CardPage />
          <BusinessPage />
          <AdventurePage />
          <BlackMarketPage />
        </Panel>
      </node>
      <sprite picture="texture/hud/roof" w={750} h={130} edges={{ top: 0 }} blocks>
        <Currency
          name="copper"
          x={-240}
          icon="ic_igold"
          kind={DropType.copper}
          label="labelCopper"
          click="onBtnAddCopperClick"
        />
        <Currency
          name="gold"
          x={-14}
          icon="ic_idiamond"
          kind={DropType.gold}
          label="labelGold"
          click="onBtnAddGoldClick"
        />
        <CloseButton name="btn_close" x={318} click="close" />
      </sprite>
    </PopUpScreen>
  );
}

/**
 * A tab sends its page's number as text with the click, which `toggle_changed` turns back into a
 * number. The name given as `dot` is also the field of `GiftView` that receives the mark.
 */
function Tab({
  name,
  page,
  label,
  dot,
}: {
  name: string;
  page: GiftPage;
  label: string;
  dot?: string;
}): Element {
  // Counted from the middle of the row: pages 1 to 4 lie at -255, -85, 85 and 255, which leaves 6
  // between tabs of 164.
  return (
    <node
      name={name}
      x={(page - 2.5) * 170}
      y={528}
      w={164}
      h={92}
      click="toggle_changed"
      clickData={String(page)}
    >
      <sprite picture="texture/ui/tab_off" color="#c98a52" w={164} h={88} />
      <sprite picture="texture/ui/button_red" w={164} h={96} bindNode="selectedList" active={false} />
      <label
        name="name"
        y={6}
        w={140}
        h={56}
        fit="shrink"
        size={36}
        {...inked}
        use={lang(label)}
        bindNode="toggleNameList"
      />
      {dot ? <RedDot name={dot} x={70} y={34} bindNode={dot} /> : null}
    </node>
  );
}
