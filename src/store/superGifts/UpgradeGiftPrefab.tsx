/*
 * Lays out the board that UpgradeGiftCtr drives: two goods with their names on the left, the pay
 * button on the right and a description below. The `bind` names must match the fields of the class
 * in the nearest `use`, and `click` must match a method name there.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel, Ribbon } from '../../core/looks/Panel';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { SuperGiftItem } from './SuperGiftItem';
import { UpgradeGiftCtr } from './UpgradeGiftCtr';

/** A second board, with a pack for money. */
export function UpgradeGift(): Element {
  // Both cells share one bind name, and so do both name labels. A cell and its label have the same
  // x, -222 or -78, so move them together.
  return (
    <Panel name="giftNode" w={620} h={320} use={UpgradeGiftCtr}>
      <Ribbon color="jade" edges={{ top: -16 }} w={440} h={80} size={29} title="product.tips32" />
      <node y={6} use={SuperGiftItem} bind="items">
        <Cell x={-222} w={104} bind="cells" />
        <Cell x={-78} w={104} bind="cells" />
        <label x={-222} y={-72} w={138} h={46} fit="wrap" size={20} lineHeight={22} bind="names" />
        <label x={-78} y={-72} w={138} h={46} fit="wrap" size={20} lineHeight={22} bind="names" />
      </node>
      <label x={150} y={38} w={220} h={36} fit="shrink" size={25} color={soft} use={lang('product.tips15')} />
      <TextButton
        name="btnPay"
        x={150}
        y={-28}
        w={240}
        h={88}
        size={36}
        accent="leaf"
        click="btn_pay"
        single
        bindNode="btnPay"
        bindLabel="labelPrice"
      />
      <label y={-112} w={540} h={32} fit="shrink" size={22} color={soft} bind="labelDesc" />
    </Panel>
  );
}
