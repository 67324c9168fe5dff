import type { Picture } from '../kit/Picture.js';
import * as curtain from './curtain.js';
import * as splash from './splash.js';

/** Everything that makes up places: the street, the screens that lead to it, and the adventure's fields. */
export function pictures(): Picture[] {
  return [splash, curtain].flatMap((module) => module.pictures());
}
