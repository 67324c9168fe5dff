/*
 * Lays out one cell of the guest grid, with the names that `GuestItem` fills. The heart with the
 * level and the lock with its condition are separate nodes, since `SetData` shows one or the
 * other.
 */
import { bright } from '../../core/looks/letters';
import { RedDot } from '../../core/looks/Marks';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { GuestItem } from './GuestItem';

/**
 * The list in `GuestPrefab` states the same 206 by 260 as its cell, so change both together. Three
 * columns and two gaps take 3 * 206 + 2 * 10 = 638 of the list's 640.
 */
const size = { w: 206, h: 260 };

export function GuestItemPrefab(): Element {
  return (
    <node name="guestItem" {...size} use={GuestItem} click="onItemClick">
      <sprite name="bg" picture="texture/ui/cell" {...size} bindNode="bg" />
      <sprite name="icon" type="contained" y={30} w={156} h={156} bindNode="icon" />
      <label name="labelName" y={-60} w={180} h={34} fit="shrink" size={26} bind="labelName" />
      <sprite
        name="levelNode"
        picture="texture/common/item/ic_iaixin"
        type="contained"
        x={-68}
        y={90}
        w={58}
        h={58}
        bindNode="levelNode"
      >
        <label y={2} w={44} h={34} fit="shrink" size={26} {...bright} bind="labelLevel" />
      </sprite>
      <node name="lockedNode" bindNode="lockedNode" active={false}>
        <sprite picture="texture/icon/lock" x={72} y={92} w={44} h={44} />
        <label
          name="labelTips"
          y={-96}
          w={186}
          fit="wrap"
          size={20}
          lineHeight={21}
          color="#7d5233"
          bind="labelTips"
        />
      </node>
      <RedDot x={86} y={112} bindNode="redpoint" />
    </node>
  );
}
