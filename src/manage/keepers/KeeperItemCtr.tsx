/*
 * Shows one place of the crew in one of three states and lays out the node for it.
 * `ShopKeeperView` calls `refreshUI` on its places together, so that the arrow leaves one place
 * when it comes to another. The state follows from the crew's level row and from who sits there;
 * nothing of it is kept here but the number of the place.
 */
import { smc } from '../../account/smc';
import { bright } from '../../core/looks/letters';
import { services } from '../../core/services';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { component, type Element } from '../../engine/scene/prefab/Prefab';
import type { Label } from '../../engine/scene/ui/Label';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { ShopKeeperConfigData } from '../../tables/ShopKeeperConfigData';
import { ShopKeeperLevelConfigData } from '../../tables/ShopKeeperLevelConfigData';
import { showFigure } from './KeeperPicker';
import { keeperAt, rowOf } from './rules';

/** One of the crew's places: someone works there, it is free, or a later level opens it. */
export class KeeperItemCtr extends Component {
  /**
   * Counted from 1 and set by `KeeperSlot`; the crew's tables count the same way.
   */
  posId = 0;
  lockedNode!: Node;
  plus!: Node;
  labelUnlockTips!: Label;
  unlockNode!: Node;
  keeperSp!: Skeleton;
  labelName!: Label;
  selected!: Node;

  refreshUI(selectedSlot: number): void {
    const { posId } = this;
    const crew = smc.account.AccountModel.map.saveKeeper;
    // The level row says how many places are open: with a `number` of 2, places 1 and 2 are open
    // and 3 is not.
    const isOpen = posId <= rowOf(crew).number;
    // An empty place asks for id 0, which has no row, so `keeper` is undefined just as for a
    // closed one. `isOpen` tells the two apart below.
    const keeper = isOpen ? ShopKeeperConfigData.getDataById(keeperAt(crew, posId) ?? 0) : undefined;
    this.unlockNode.active = !!keeper;
    // Serves the empty place as well as the closed one: the plus and the text inside it take
    // turns.
    this.lockedNode.active = !keeper;
    this.plus.active = isOpen;
    this.labelUnlockTips.node.active = !isOpen;
    // An empty place never gets the arrow, even if its number is the selected one.
    this.selected.active = !!keeper && posId === selectedSlot;
    if (keeper) {
      this.labelName.text = keeper.getName();
      showFigure(this.keeperSp, keeper);
    } else if (!isOpen) {
      // Finds the first level row with exactly this many places. If levels 1 to 4 had one place
      // and level 5 two, place 2 would announce level 5.
      const opensAt = ShopKeeperLevelConfigData.getAllData().find(({ number }) => number === posId)?.id ?? 0;
      this.labelUnlockTips.text = services.language.getLangByID('shopKeeper.tips16', opensAt);
    }
  }
}

/** A tap calls the screen's `btn_slot`. */
export function KeeperSlot({ slot, x }: { slot: number; x: number }): Element {
  // The places share the name `slots`, so they land in one array in the order of the layout, and
  // place 2 is `slots[1]`. The number travels twice: as `posId` for drawing, and as text in
  // `clickData`, which `btn_slot` turns back into a number.
  return (
    <node
      name={`keeper${slot}`}
      x={x}
      w={200}
      h={290}
      use={component(KeeperItemCtr, { posId: slot })}
      bind="slots"
      click="btn_slot"
      clickData={String(slot)}
    >
      <node name="unlockNode" bindNode="unlockNode">
        <sprite picture="texture/ui/arrow" y={96} w={38} h={44} angle={90} bindNode="selected" />
        <skeleton name="keeperSp" y={-100} scale={1.15} bind="keeperSp" />
        <label name="labelName" y={-124} w={190} h={36} fit="shrink" size={27} {...bright} bind="labelName" />
      </node>
      <sprite
        name="lockedNode"
        picture="texture/ui/inset_dark"
        y={-14}
        w={170}
        h={210}
        opacity={0.9}
        bindNode="lockedNode"
      >
        <sprite name="plus" picture="texture/icon/plus" w={92} h={92} bindNode="plus" />
        <label
          name="labelUnlockTips"
          w={146}
          h={130}
          fit="wrap"
          size={25}
          lineHeight={32}
          {...bright}
          bind="labelUnlockTips"
        >
          <sprite picture="texture/icon/lock" y={100} w={62} h={62} />
        </label>
      </sprite>
    </node>
  );
}
