/*
 * Fills the three hooks that Root calls in order: the screen table, the entity systems and the
 * root entity.
 */
import { EcsAccountSystem } from '../account/EcsAccountSystem';
import { smc } from '../account/smc';
import { services } from '../core/services';
import { UIConfigData } from '../core/UIConfigData';
import { EcsInitializeSystem } from './EcsInitializeSystem';
import { Initialize } from './Initialize';
import { Root } from './Root';

/** The launch scene's component. */
export class Main extends Root {
  protected override initGui(): void {
    services.gui.init(UIConfigData);
  }

  protected override initEcsSystem(): void {
    services.ecs.add(new EcsAccountSystem()).add(new EcsInitializeSystem());
  }

  protected override run(): void {
    // Both system groups are registered by now, so they can meet the markers that Initialize adds.
    smc.initialize = Initialize.create();
  }
}
