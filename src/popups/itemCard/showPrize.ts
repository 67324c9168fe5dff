/*
 * Opens the card of a prize, with a sound, if its type is listed, and otherwise does nothing.
 */
import { AudioType } from '../../core/enums/AudioType';
import { DropType } from '../../core/enums/DropType';
import type { RewardItem } from '../../core/RewardItem';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';

/**
 * The lantern is not among them, so showPrize ignores it, although ItemInfoView can lay one out.
 */
const withCard: readonly DropType[] = [
  DropType.chefSkin,
  DropType.guestSkin,
  DropType.shopKeeper,
  DropType.treasure,
];

/** Opens the card of a prize that has one. */
export function showPrize(item: RewardItem): void {
  if (!withCard.includes(item.type)) return;
  services.audio.playEffect(AudioType.Sound_2);
  services.gui.open(UIID.ItemInfoView, item);
}
