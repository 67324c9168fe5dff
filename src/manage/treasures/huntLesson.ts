/*
 * Decides when the lesson about hunting is due and starts its talk. The heirloom serves as the
 * mark that it is over: once the player owns it, isHuntLessonDue stays false.
 */
import type { AccountModelComp } from '../../account/AccountModelComp';
import { Feature, isOpen } from '../../account/features';
import { owns } from '../../account/owned';
import { DropType } from '../../core/enums/DropType';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

const { avatar, pet } = AvatarSpineType;
const { idle } = AvatarFaceType;

/** The treasure that lies ready for the first hunt. */
export const heirloom = 1301;

/**
 * The hunt is reached through the cabinet, so both screens must be open to the player.
 */
export const canHunt = (): boolean =>
  [UIID.TreasureView, UIID.TreasureHuntView].every((screen) => services.gui.canOpen(screen));

export const isHuntLessonDue = ({ map }: AccountModelComp): boolean =>
  isOpen(Feature.treasures) && !owns(map, DropType.treasure, heirloom) && canHunt();

/** Ends with a brush, and the way to the garden. */
export function startHuntLesson(account: AccountModelComp): void {
  // The step is set before the talk begins, so the guide already stands at huntNews while the
  // lines run.
  account.guideStep = Step.huntNews;
  guide.talk(
    new talkData(pet, 860101, idle),
    new talkData(avatar, 860102, idle),
    new talkData(pet, 860103, idle),
  );
}
