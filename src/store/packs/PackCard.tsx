/*
 * Lays out one pack's card for the store list, with all the parts that any pack may need.
 * ShopGiftItem turns them on and off for the pack on show, and its methods answer the click names
 * given here.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { TextButton } from '../../core/looks/Button';
import { RedDot, Stamp, Tag } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { OfferCard } from '../OfferCard';
import { ShopGiftItem } from './ShopGiftItem';

/**
 * All three buttons lie in this one place, so just one may be active at a time; refreshBtn sees to
 * that by sorting each pack as free, advert or paid.
 */
const button = { y: -96, w: 260, h: 80 };

export function PackCard(): Element {
  return (
    <OfferCard name="packCard" use={ShopGiftItem} click="btn_itemClick">
      <sprite name="infoTips" picture="texture/icon/info" x={120} y={106} w={42} h={42} bindNode="infoTips" />
      <Tag name="doubleNode" x={-76} y={118} w={166} h={46} label="product.tips41" bindNode="doubleNode" />
      <Stamp name="gotNode" label="product.has" x={76} y={28} scale={0.8} bindNode="gotNode" />
      <sprite name="kindIcon" type="contained" x={-78} y={-24} w={40} h={40} bindNode="kindIcon" />
      <label name="labelNum" y={-24} w={286} size={25} lineHeight={25} fit="wrap" bind="labelNum" />
      <TextButton
        {...button}
        name="btnFree"
        click="btn_getFreeGift"
        bindNode="btnFree"
        bindLabel="labelFree"
      />
      <AdvertButton {...button} name="btnAd" click="btn_adGet" bindNode="btnAd" bindLabel="labelAdNum" />
      <TextButton
        {...button}
        name="btnBuy"
        accent="leaf"
        click="btn_pay"
        single
        bindNode="btnBuy"
        bindLabel="labelPrice"
      />
      <RedDot x={128} y={-64} bindNode="redPoint" />
    </OfferCard>
  );
}
