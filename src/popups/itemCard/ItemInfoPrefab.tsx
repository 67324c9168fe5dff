/*
 * Puts the shared board into a pop-up, adds three bonus rows for the lantern as its `children`,
 * and leaves the filling to ItemInfoView. The click on the cross names `btn_close`, a method of
 * that view.
 */
import { CloseButton } from '../../core/looks/Button';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Bonus, ItemCardBoard } from './ItemCardPrefab';
import { ItemInfoView } from './ItemInfoView';

export function ItemInfoPrefab(): Element {
  return (
    <PopUpScreen name="ItemInfoView" use={ItemInfoView} close="btn_close">
      <ItemCardBoard>
        <node bindNode="denglongNode">
          <Bonus y={75} name="denglongAtt1" amount="denglongAttNum1" />
          <Bonus y={0} name="denglongAtt2" amount="denglongAttNum2" />
          <Bonus y={-75} name="denglongAtt3" amount="denglongAttNum3" />
        </node>
      </ItemCardBoard>
      <CloseButton name="btn_close" x={292} y={402} click="btn_close" />
    </PopUpScreen>
  );
}
