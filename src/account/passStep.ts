import type { Step } from '../core/guide/Step';
import { account } from './smc';

/** Goes on to a step of the lessons, if it is this one's turn; answers whether it was. */
export function passStep(step: Step, next: Step = step + 1): boolean {
  if (account().guideStep !== step) return false;
  account().guideStep = next;
  return true;
}
