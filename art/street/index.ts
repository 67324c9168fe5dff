import type { Picture } from '../kit/Picture';
import * as battlefields from './battlefields';
import * as curtain from './curtain';
import * as previews from './previews';
import * as splash from './splash';
import * as street from './streetPictures';

/** Everything that makes up places: the street, the screens that lead to it, and the adventure's fields. */
export function pictures(): Picture[] {
  return [splash, curtain, street, previews, battlefields].flatMap((module) => module.pictures());
}
