import type { SaveGuest } from '../../account/save/restaurant';

const firstSpecialGuest = 900;

/** Those who come for themselves, unlike the beggar and the gold boy, stand in the guest book. */
export const isRegular = ({ id }: SaveGuest): boolean => id < firstSpecialGuest;
