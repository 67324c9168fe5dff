/*
 * Gives the dialogue a speaker's name and plays the face that belongs to a line. GuideView calls
 * both for each line it shows.
 */
import { AvatarFaceType, AvatarSpineType, type talkData } from '../../core/guide/talkData';
import { services } from '../../core/services';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { AdventureMasterConfigData } from '../../tables/AdventureMasterConfigData';
import { ChefConfigData } from '../../tables/ChefConfigData';
import { GuestConfigData } from '../../tables/GuestConfigData';
import { LangData } from '../../tables/LangData';

/**
 * Functions rather than plain texts, so that tables and language are read when a line is shown,
 * not when this module loads.
 */
const names: Record<AvatarSpineType, () => string | undefined> = {
  [AvatarSpineType.avatar]: () => AdventureMasterConfigData.getDataById(1)?.getName(),
  [AvatarSpineType.pet]: () => services.language.getLangByID('common.petName'),
  [AvatarSpineType.ghost]: () => new LangData(850001).getDesc(),
  [AvatarSpineType.chef]: () => ChefConfigData.getDataById(1)?.getName(),
  [AvatarSpineType.jinyu]: () => GuestConfigData.getDataById(3)?.getName(),
};

/**
 * A missing table row gives an empty name plate instead of an error.
 */
export function speakerName(kind: AvatarSpineType): string {
  return names[kind]() ?? '';
}

/** The hero shows a feeling once and is calm again; the others keep it until the next line. */
export function showFace(figure: Skeleton, { avatarType, faceName }: talkData): void {
  const isHero = avatarType === AvatarSpineType.avatar;
  const isAngryPet = avatarType === AvatarSpineType.pet && faceName === AvatarFaceType.angry;
  // The last argument loops the animation. The hero's plays once, so that the queued idle can
  // follow it.
  figure.setAnimation(0, isAngryPet ? 'angry' : faceName, !isHero);
  if (isHero) figure.addAnimation(0, 'idle', true);
}
