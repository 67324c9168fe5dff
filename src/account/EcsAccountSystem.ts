import { SystemGroup } from '../engine/services/entities/Systems';

export class EcsAccountSystem extends SystemGroup {
  constructor() {
    super([]);
  }
}
