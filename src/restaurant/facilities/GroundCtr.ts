import { Part } from './Part';

/** The carpet; raising it decorates the whole street. */
export class GroundCtr extends Part {
  override facilityId = 11;
  override picture = 'ditan';
}
