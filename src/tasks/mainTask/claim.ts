import { SdkMgr } from '../../account/SdkMgr';
import { taskClaimed } from '../../account/shopLevel';
import { smc } from '../../account/smc';
import { GameEvent } from '../../core/GameEvent';
import { services } from '../../core/services';
import type { TaskConfigData } from '../../tables/TaskConfigData';
import { TaskType } from '../../tables/TaskKind';
import { TaskMgr } from '../TaskMgr';

/** Pays the main task and begins the next one; the last task of a level raises the shop. */
export function claimMainTask({ id, taskReward, _taskValues: [kind] }: TaskConfigData): void {
  const account = smc.account.AccountModel;
  TaskMgr.Instance.clearCounter(TaskType.Main, kind);
  account.usr.shoplevelTaskList.push(id);
  // The new level is announced once the player has the reward.
  account.GetCommonReward(taskReward, () => taskClaimed(account));
  SdkMgr.TrackTaskOver(id);
  account.usr.mainTaskId++;
  services.message.dispatchEvent(GameEvent.RefrshTask);
}
