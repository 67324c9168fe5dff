import { services } from '../core/services';
import { UIID } from '../core/UIID';
import { appLife } from '../engine/services/appLife';
import type { Entity } from '../engine/services/entities/Entity';
import { System } from '../engine/services/entities/Systems';
import { bundles, LoadingViewComp } from './loading/LoadingViewComp';
import { InitResComp } from './markers';
import { loadLanguage } from './pickLanguage';

/** Picks the language, loads what all screens share and opens the loading screen. */
export class InitResSystem extends System {
  readonly filter = [InitResComp];

  override entityEnter(entity: Entity): void {
    void this.start(entity);
  }

  private async start(entity: Entity): Promise<void> {
    // What the loading screen shows has arrived: the network is free.
    services.res.bringAhead(bundles);
    // The loading screen tries again, and can tell the player.
    await loadLanguage().catch(console.error);
    await services.res.loadDir('resources', 'common').catch(console.error);
    const node = await services.gui.openAsync(UIID.Loading);
    appLife.open();
    const loading = node?.getComponent(LoadingViewComp);
    if (loading) entity.add(loading);
    entity.remove(InitResComp);
  }
}
