/*
 * Lays out a yes-or-no dialog whose question is written by BaseConfirmVIew. Dismissing the screen
 * calls the same btn_cancle as the cancel button, so the caller's cancel action runs either way;
 * the other button calls btn_confirm.
 */
import { TextButton } from '../../core/looks/Button';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { BaseConfirmVIew } from './BaseConfirmVIew';

export function BaseConfirmPrefab(): Element {
  return (
    <PopUpScreen name="BaseConfirmVIew" use={BaseConfirmVIew} close="btn_cancle">
      <sprite picture="texture/ui/panel" w={580} h={380} blocks>
        <label y={66} w={490} size={32} lineHeight={42} fit="wrap" bind="tipsLabel" />
        <TextButton
          name="btnCancle"
          x={-130}
          y={-104}
          label="common.quxiao"
          accent="grey"
          click="btn_cancle"
        />
        <TextButton
          name="btnConfirm"
          x={130}
          y={-104}
          label="profile.confirm"
          accent="jade"
          click="btn_confirm"
        />
      </sprite>
    </PopUpScreen>
  );
}
