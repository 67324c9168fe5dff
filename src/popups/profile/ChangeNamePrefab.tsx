/*
 * Lays out the rename popup: an input, a button to put it off and two buttons to confirm. freeBtn
 * and payBtn sit on the same spot, and ChangeNamePopView.start turns on just one of them. The pay
 * button is bound twice, as the node payBtn to switch it and as price to fill in the cost. Bound
 * names have to match the fields and methods of that view.
 */
import { TextButton } from '../../core/looks/Button';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { PriceButton } from '../../goods/Price';
import { ChangeNamePopView } from './ChangeNamePopView';

export function ChangeNamePrefab(): Element {
  return (
    <PopUpScreen name="ChangeNamePopView" use={ChangeNamePopView} close="close">
      <Panel w={600} h={430} title="profile.nameTitle">
        <sprite picture="texture/ui/inset" y={60} w={500} h={96} />
        {/* Room for any name: typed letters are cut as a name, not one by one. */}
        <editbox
          capital={false}
          name="inputBox"
          y={60}
          w={460}
          h={84}
          fit="shrink"
          size={34}
          maxLength={200}
          bind="inputBox"
        />
        <TextButton x={-130} y={-110} w={230} label="profile.later" accent="grey" click="close" />
        <TextButton
          name="freeBtn"
          x={130}
          y={-110}
          w={230}
          label="profile.firstFree"
          accent="jade"
          bindNode="freeBtn"
          click="btn_freeConfirm"
        />
        <PriceButton name="payBtn" x={130} y={-110} bindNode="payBtn" bind="price" click="btn_payBtn" />
      </Panel>
    </PopUpScreen>
  );
}
