/*
 * Lists the past races with the winner, the reward and the time, and offers to strike back at
 * opponents who still have rewards. The screen takes a reversed copy of the saved records when it
 * starts, and its rows are filled from that copy. The rows keep their record, so that a tap can
 * open the territory of the opponent in it. A change in the number of servants draws the rows
 * again.
 */
import { RobotBaseInfo, type TerritoryRecordInfo } from '../../account/save/territory';
import { adventureInfo } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { StringUtil } from '../../core/StringUtil';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import { rewardLook } from '../../goods/rewardLook';
import { showFace } from './opponentFace';
import { hasRewards } from './opponents';
import { rewardAmount } from './rewardCell';

const champion = '吃货之王';

/** Who won one reward, and when. */
export class RecordRow extends Component {
  head!: Node;
  nameLabel!: Label;
  selfTips!: Node;
  timeLabel!: Label;
  descLabel!: Label;
  goBtn!: Node;
  private record!: TerritoryRecordInfo;

  show(record: TerritoryRecordInfo): void {
    this.record = record;
    const { isSelf, robot, time, reward } = record;
    // A record without a robot still needs a face, so it gets base data made on the spot. This
    // also writes the name, which is why the player's own title has to be set afterwards.
    showFace(robot?.baseInfo ?? new RobotBaseInfo(0, 1), this.head, this.nameLabel);
    if (isSelf) this.nameLabel.text = champion;
    this.selfTips.active = isSelf;
    this.goBtn.active = !!robot && hasRewards(robot);
    // The saved time is in milliseconds, and the formatter is given seconds.
    this.timeLabel.text = StringUtil.timestampToTime(time / 1000);
    this.descLabel.text = reward
      ? services.language.getLangByID('adventure.getReward', rewardLook(reward).name, rewardAmount(reward))
      : '';
  }

  goBtnClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    if (this.record.robot) services.gui.open(UIID.AdventureTerritoryOtherView, this.record.robot);
  }
}

/** The last races, the latest first. */
export class AdventureTerritoryRecordView extends Screen {
  MemberList!: ListView;

  override start(): void {
    // Copied first, because reverse works in place and would turn the saved records around at each
    // opening.
    const records = [...adventureInfo().recordInfos].reverse();
    this.MemberList.onRender = (row, i) => row.getComponent(RecordRow)!.show(records[i]);
    this.MemberList.numItems = records.length;
    // Once fought back until nothing is left, a looter is of no more interest.
    this.hear(GameEvent.RefreshServantNumShow, () => {
      // The count is the same as before; setting it again is what has the rows drawn anew, and
      // with them the buttons for striking back.
      this.MemberList.numItems = records.length;
    });
  }
}
