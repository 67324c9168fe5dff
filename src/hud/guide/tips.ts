import { Step } from '../../core/guide/Step';
import type { Point } from '../../engine/scene/Node';

/** What the bubble beside a hole says at a guide step. */
export interface Tip {
  text: number;
  /** Beside the hole when absent. */
  place?: Point;
}

export const tips: Readonly<Record<number, Tip | undefined>> = {
  [Step.hurryCook]: { text: 811001 },
  [Step.firstTask]: { text: 811201 },
  [Step.missingPlate]: { text: 840101 },
  [Step.firstSkill]: { text: 851301 },
  [Step.fight]: { text: 851302 },
  [Step.heroLevel]: { text: 851501 },
  [Step.firstPot]: { text: 851601 },
  [Step.heroPower]: { text: 851801 },
  [Step.nextFight]: { text: 852001 },
  [Step.eventReward]: { text: 870201, place: { x: -135, y: -80 } },
  [Step.stoppedBelt]: { text: 880101, place: { x: -200, y: -70 } },
  [Step.keepers]: { text: 900201 },
  [Step.keeperSkill]: { text: 900301 },
  [Step.keeperValues]: { text: 900401 },
  [Step.keeperPlace]: { text: 900501 },
  [Step.keeperShift]: { text: 900601 },
  [Step.challengeCombo]: { text: 1100201 },
  [Step.challengeTool]: { text: 1100301 },
  [Step.challengeThree]: { text: 1100401 },
  [Step.challengeDrag]: { text: 1100601 },
  [Step.chefNews]: { text: 890101 },
  [Step.chefChange]: { text: 890201 },
  [Step.chefUse]: { text: 890301, place: { x: -200, y: -70 } },
};
