/*
 * Puts the system that loads the saved game into a group.
 */
import { SystemGroup } from '../engine/services/entities/Systems';
import { AccountNetDataSystem } from './AccountNetDataSystem';

export class EcsAccountSystem extends SystemGroup {
  constructor() {
    super([new AccountNetDataSystem()]);
  }
}
