import { Facility } from '../../account/attributes';
import { Part } from './Part';

/** The carpet; raising it decorates the whole street. */
export class GroundCtr extends Part {
  override facilityId = Facility.Carpet;
  override picture = 'ditan';
}
