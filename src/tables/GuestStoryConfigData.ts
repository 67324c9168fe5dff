/*
 * Describes the columns of the story table and adds no parsing, so text columns such as `nextId`
 * and `reward` reach callers as they stand.
 */
import { number, tableRow, text } from './TableRow';

export class TableGuestStory extends tableRow('GuestStory', {
  type: number,
  typeValue: text,
  talkId: number,
  guestId: number,
  guestAnimation: text,
  guestAnimationType: number,
  showSpine: text,
  guestMove: number,
  masterAnimation: text,
  masterAnimationType: number,
  masterMove: text,
  nextId: text,
  reward: text,
}) {}

/** The guests' stories, one row a line or choice. */
export class GuestStoryConfigData extends TableGuestStory {}
