/*
 * Builds the basket as two separate pictures, a back and a front strip, so that goods can be
 * placed between them, and the goods item, whose icon is bound to its GoodsItem component.
 */
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GoodsItem } from './GoodsItem';

export function BasketPrefab(): Element {
  return (
    <node name="basketItem">
      <sprite picture="texture/challenge/basket" y={-48} w={240} h={132} />
    </node>
  );
}

/** Stands before the goods, so that they lie in the basket. */
export function BasketFrontPrefab(): Element {
  return (
    <node>
      <sprite picture="texture/challenge/basket_front" y={-116} w={240} h={52} />
    </node>
  );
}

export function GoodsPrefab(): Element {
  return (
    <node name="goodsItem" w={82} h={112} use={GoodsItem}>
      <sprite name="icon" type="contained" w={80} h={80} bind="icon" />
    </node>
  );
}
