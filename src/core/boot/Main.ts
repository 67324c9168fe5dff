/*
 * Fills in three hooks of Root: the screen table goes to the gui, the account and boot systems go
 * to the ECS, and run creates the root entity and keeps it in smc.
 */
import { EcsAccountSystem } from '../../account/EcsAccountSystem';
import { services } from '../services';
import { smc } from '../smc';
import { UIConfigData } from '../UIConfigData';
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
    smc.initialize = Initialize.create();
  }
}
