/*
 * Asks in a small dialog whether to watch an advert for new rewards; one button closes it, the
 * other calls btn_adConfirm of AdventureSuperRefreshView.
 */
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { AdventureSuperRefreshView } from './AdventureSuperRefreshView';

export function AdventureSuperRefreshPrefab(): Element {
  // Both buttons are 240 wide and stand 138 from the middle, which leaves a gap of 36 between
  // them.
  return (
    <PopUpScreen name="AdventureSuperRefreshView" use={AdventureSuperRefreshView} close="close">
      <Panel w={620} h={460} title="adventure.superRefreshTitle">
        <label y={56} w={520} size={28} lineHeight={40} fit="wrap" use={lang('adventure.superRefresh')} />
        <TextButton
          name="cancelBtn"
          x={-138}
          y={-142}
          w={240}
          label="common.quxiao"
          accent="cream"
          click="close"
        />
        <TextButton
          name="btnOpen"
          x={138}
          y={-142}
          w={240}
          label="common.ad"
          accent="amber"
          click="btn_adConfirm"
        />
      </Panel>
    </PopUpScreen>
  );
}
