/*
 * Groups the two boot systems, resources before platform, so they can be registered as one.
 */
import { SystemGroup } from '../engine/services/entities/Systems';
import { InitPlatformSystem } from './InitPlatformSystem';
import { InitResSystem } from './InitResSystem';

export class EcsInitializeSystem extends SystemGroup {
  constructor() {
    super([new InitResSystem(), new InitPlatformSystem()]);
  }
}
