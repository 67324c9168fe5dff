import type { AccountModelComp } from '../../account/AccountModelComp';
import { Feature, isOpen } from '../../account/features';
import { neighbours } from '../../account/neighbours';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { MenuConfigData } from '../../tables/MenuConfigData';
import { canPayResearch, isResearchOpen } from './rules';

/** The dish that the third guest asks for. */
const firstDish = () => MenuConfigData.getDataById(1002)!;

/** The player could find the first dish, and nobody has shown how. */
export function isResearchLessonDue(account: AccountModelComp): boolean {
  const dish = firstDish();
  return isOpen(Feature.recipes) && isResearchOpen(account, dish) && canPayResearch(account, dish);
}

/** Leads into the recipe book, and on to the first research. */
export function startResearchLesson(account: AccountModelComp): void {
  // A player who has spent the only book on something else could not follow.
  account.inspiration = Math.max(account.inspiration, firstDish().consumeIns);
  account.usr.guideStep = Step.researchNews;
  neighbours.game.isGuiding = true;
  guide.talk(
    new talkData(AvatarSpineType.avatar, 820101, AvatarFaceType.idle),
    new talkData(AvatarSpineType.pet, 820102, AvatarFaceType.idle),
  );
}
