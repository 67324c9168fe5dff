import type { AdventureInfo } from '../../account/save/AdventureInfo';
import { AdventureIdleUpConfigData } from '../../tables/AdventureIdleUpConfigData';
import { GlobalConfigData } from '../../tables/GlobalConfigData';

const hour = 3600;
const baseHours = 20;

/** As many drops lie on the idle field at most. */
export const fullDropList = 10;

/** The most seconds of idle income. */
export function idleLimit({ idleAddNum }: AdventureInfo): number {
  const raised = AdventureIdleUpConfigData.getAllData().filter(({ id }) => id <= idleAddNum);
  const hours = Number(GlobalConfigData.getDataById(baseHours)!.value);
  return hour * raised.reduce((sum, { upNumber }) => sum + upNumber, hours);
}

/** How full the idle chest looks, from 0 to 2. */
export function chestStage(percent: number): number {
  const steps = GlobalConfigData.getIdleBoxState();
  const next = steps.findIndex((step) => step > percent);
  return next < 0 ? steps.length : next;
}
