import { Step } from '../../core/guide/Step';

/** What the bubble beside a hole says at a guide step, by the text's id. */
export const tips: Readonly<Record<number, number | undefined>> = {
  [Step.hurryCook]: 811001,
  [Step.firstTask]: 811201,
  [Step.missingPlate]: 840101,
  [Step.firstSkill]: 851301,
  [Step.fight]: 851302,
  [Step.heroLevel]: 851501,
  [Step.firstPot]: 851601,
  [Step.heroPower]: 851801,
  [Step.nextFight]: 852001,
  [Step.eventReward]: 870201,
  [Step.stoppedBelt]: 880101,
  [Step.keepers]: 900201,
  [Step.keeperSkill]: 900301,
  [Step.keeperValues]: 900401,
  [Step.keeperPlace]: 900501,
  [Step.keeperShift]: 900601,
  [Step.challengeCombo]: 1100201,
  [Step.challengeTool]: 1100301,
  [Step.challengeThree]: 1100401,
  [Step.challengeDrag]: 1100601,
  [Step.chefNews]: 890101,
  [Step.chefChange]: 890201,
  [Step.chefUse]: 890301,
};
