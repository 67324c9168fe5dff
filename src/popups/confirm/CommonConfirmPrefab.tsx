/*
 * Lays out the offer of a stall: a description, the price beside a coin picture, and two buttons.
 * CommonConfirmView writes both labels in start. The cancel button and the screen's own dismissal
 * share close, which the view overrides for the sake of the opening guide, while the other button
 * runs onBtnYesClick and leaves the dialog open if copper runs short.
 */
import { TextButton } from '../../core/looks/Button';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { CommonConfirmView } from './CommonConfirmView';

export function CommonConfirmPrefab(): Element {
  return (
    <PopUpScreen name="CommonConfirmView" use={CommonConfirmView} close="close">
      <sprite picture="texture/ui/panel" w={580} h={380} blocks>
        <label name="labelDesc" y={104} w={490} size={32} lineHeight={42} fit="wrap" bind="labelDesc" />
        <sprite picture="texture/ui/price" y={12} w={230} h={48}>
          <sprite picture="texture/common/item/ic_igold" type="contained" x={-86} w={58} h={58} />
          <label name="labelConsume" x={20} w={150} h={40} fit="shrink" size={30} bind="labelConsume" />
        </sprite>
        <TextButton
          name="btnCancle"
          x={-130}
          y={-104}
          label="common.common_prompt_cancal"
          accent="grey"
          click="close"
        />
        <TextButton
          name="btnVideo"
          x={130}
          y={-104}
          label="common.common_prompt_ok"
          accent="jade"
          click="onBtnYesClick"
        />
      </sprite>
    </PopUpScreen>
  );
}
