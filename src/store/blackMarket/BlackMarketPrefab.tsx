/*
 * Lays out the black market: two tabs over one list, whose cells are cards made from Offer.
 * HeishiPartCtr runs the page and fills the list, and a HeishiItemCtr on each card fills that
 * card. Apart from "pages", the strings in bind, bindNode, selected and click name fields and
 * methods of those two classes, so both sides have to change together.
 */
import { TextButton } from '../../core/looks/Button';
import { Stamp, Tag } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { OfferCard, shelf } from '../OfferCard';
import { SubTab } from '../SubTab';
import { HeishiItemCtr } from './HeishiItemCtr';
import { HeishiPartCtr } from './HeishiPartCtr';

/**
 * Both tabs name slectedList, and their order counts: HeishiPartCtr lights entry 0 for the day and
 * entry 1 for the week.
 */
export function BlackMarketPage(): Element {
  return (
    <node name="heishiNode" use={HeishiPartCtr} bind="pages" active={false}>
      <SubTab
        name="day"
        x={-165}
        y={456}
        w={318}
        label="product.tips34"
        selected="slectedList"
        click="btn_NavClick1"
      />
      <SubTab
        name="week"
        x={165}
        y={456}
        w={318}
        label="product.tips35"
        selected="slectedList"
        click="btn_navClick2"
      />
      <list name="memberList" y={-48} {...shelf} template={Offer} bind="memberList" />
    </node>
  );
}

/**
 * The picture's node is bound inside OfferCard, under the name "icon" that HeishiItemCtr expects.
 */
function Offer(): Element {
  return (
    <OfferCard name="offer" use={HeishiItemCtr}>
      <Tag x={-104} y={122} w={118} h={44} bind="labelDiscount" />
      <label name="labelName" x={-36} y={-24} w={200} h={36} fit="shrink" size={26} bind="labelName" />
      <label
        name="labelNum"
        x={104}
        y={-24}
        w={80}
        h={36}
        fit="shrink"
        size={28}
        color="#d9622b"
        bind="labelNum"
      />
      <Stamp name="getNode" label="product.hasPay" y={62} bindNode="getNode" />
      <TextButton
        name="btnBuy"
        y={-96}
        w={260}
        h={80}
        accent="leaf"
        textX={22}
        textWidth={150}
        click="btn_buy"
        single
        bindNode="btnBuy"
        bindLabel="labelPrice"
      >
        <sprite picture="texture/common/item/ic_idiamond" x={-70} y={4} w={56} h={56} />
      </TextButton>
    </OfferCard>
  );
}
