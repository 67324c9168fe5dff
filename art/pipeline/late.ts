import type { Picture } from '../kit/Picture';

/** Of the screens' pictures only these are met at once: on the street, on the main screen and on the curtain. */
const metAtOnce = ['shicaiIcon', 'common', 'curtain', 'userHead', 'userHeadFrame'];
/** Titles in each language, on screens of their own. */
const titles = /^texture\/common\/\w\w\//;
const ofBattles = /^texture\/battle|^figure\/(effects|masters)$/;

/** Whether a picture can come after the start button, while the player already plays. */
export function isLate({ bundle, path, group = '' }: Picture): boolean {
  if (bundle === 'game') return titles.test(path) || !metAtOnce.includes(path.split('/')[1]);
  return ofBattles.test(path) || ofBattles.test(group);
}
