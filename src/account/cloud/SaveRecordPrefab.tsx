/*
 * Lays out the pop-up for the cloud save: a line of text above the buttons. The sign-in button and
 * the pair for copying share one place, and SaveRecordView shows one group at most. The bind and
 * click names must match that class's fields and methods, so a rename has to be made in both.
 */
import { TextButton } from '../../core/looks/Button';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { SaveRecordView } from './SaveRecordView';

export function SaveRecordPrefab(): Element {
  return (
    <PopUpScreen name="SaveRecordVIew" use={SaveRecordView} close="close">
      <Panel w={620} h={420} title="setting.cloudTitle" close="close">
        <label name="timeLabel" y={70} w={500} h={90} size={28} fit="wrap" bind="timeLabel" />
        <node y={-80} bindNode="signInNode">
          <TextButton name="btnSignIn" w={300} label="setting.signIn" accent="jade" click="btn_signIn" />
        </node>
        <node y={-80} bindNode="copyNode">
          <TextButton name="btnUpload" x={-130} label="setting.upload" accent="jade" click="btn_upload" />
          <TextButton
            name="btnDownload"
            x={130}
            label="setting.download"
            accent="amber"
            click="btn_download"
          />
        </node>
      </Panel>
    </PopUpScreen>
  );
}
