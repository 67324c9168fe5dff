/*
 * Lays out the top-up panel as one list whose rows are drawn from the Row template. TopUpPanelCtr
 * fills the list, TopUpRow sets the state of a row, and LeijiItemCtr handles each reward in it.
 */
import { TextButton } from '../../../core/looks/Button';
import { lang } from '../../../core/looks/lang';
import { soft } from '../../../core/looks/letters';
import type { Element } from '../../../engine/scene/prefab/Prefab';
import { Cell } from '../../../goods/Cell';
import { LeijiItemCtr } from './LeijiItemCtr';
import { TopUpPanelCtr } from './TopUpPanelCtr';
import { TopUpRow } from './TopUpRow';

/**
 * Width and height of a row, shared by the list's cell and the template so that both agree.
 */
const row: [number, number] = [624, 176];

export function TopUpPanel(): Element {
  return (
    <node use={TopUpPanelCtr}>
      <list
        name="leiji_memberList"
        y={-112}
        w={row[0]}
        h={860}
        template={Row}
        cell={row}
        gap={10}
        bind="leiji_memberList"
      />
    </node>
  );
}

/**
 * The two buttons and the hasGet mark share one spot at x = 178, and TopUpRow shows at most one of
 * them at a time. Both Reward nodes bind to items, so a row has room for two rewards.
 */
function Row(): Element {
  const [w, h] = row;
  return (
    <sprite name="topUpRow" picture="texture/activity/bg19" w={w} h={h} use={TopUpRow}>
      <sprite picture="texture/activity/tu11" x={-166} y={58} w={280} h={48} bindNode="tagSp1" />
      <label x={-176} y={61} w={236} h={36} fit="shrink" size={24} bind="tagLabel" />
      <Reward x={-236} />
      <Reward x={-118} />
      <TextButton
        name="getBtn"
        x={178}
        y={0}
        w={220}
        label="sign.tips9"
        bindNode="getBtn"
        click="leiji_btn_get"
        eager
      />
      <TextButton
        name="goBtn"
        x={178}
        w={236}
        size={27}
        accent="jade"
        bindNode="goBtn"
        bindLabel="goLabel"
        click="leiji_btn_go"
      />
      <node x={178} bindNode="hasGet">
        <sprite picture="texture/icon/tick" y={16} w={72} h={72} />
        <label y={-38} w={200} h={32} fit="shrink" size={24} color={soft} use={lang('product.hasGet')} />
      </node>
    </sprite>
  );
}

/**
 * The click goes to this node's own LeijiItemCtr, so each reward opens its own card.
 */
function Reward({ x }: { x: number }): Element {
  return (
    <node x={x} y={-24} w={104} h={104} use={LeijiItemCtr} bind="items" click="onItemClick">
      <Cell w={104} bind="cell" />
    </node>
  );
}
