/** A task's counter. */
export class TaskData {
  constructor(
    public type = 0,
    public progress = 0,
  ) {}
}

/** The counters of one family of tasks. */
export class SaveTask {
  taskData: TaskData[] = [];

  constructor(public taskType = 0) {}
}

export class SaveAchievementTask {
  finishTask: number[] = [];
  taskSaveData: number[] = [];
}

export class SevenDaySave {
  startTime = 0;
  /** Seconds left; the event runs while there are any. */
  remainTime = 0;
  unlockDayIndex = 1;
  rewardGetList: number[] = [];
  targetRewardGetList: number[] = [];
  isEndRewardGet = false;
}

export class SaveSign {
  /** The day that is claimed next; 8 when all seven are. */
  dayNum = 1;
  signTime = 0;
  adGetDayList: number[] = [];
  isFirstRound = true;
}

export class SaveGamePass {
  hasFreeGetId = 0;
  hasPayGetId = 0;
  exp = 0;
  lv = 0;
  remainTime = 0;
  getBoxNum = 0;
  startTime = 0;
}

/** What was topped up while the activity ran. */
export class CumulativeRechargeSave {
  recharge = 0;
  hasGetIds: number[] = [];
  startTime = 0;
  remainTime = 0;
}
