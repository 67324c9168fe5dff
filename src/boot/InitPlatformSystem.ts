/*
 * Prepares sharing when the host is weixin, once an entity gains the InitPlatformComp marker.
 */
import { Share } from '../account/hosts/Share';
import type { Entity } from '../engine/services/entities/Entity';
import { System } from '../engine/services/entities/Systems';
import { platform } from '../engine/services/platform';
import { InitPlatformComp } from './markers';

/** Sets up what the host of the game offers. */
export class InitPlatformSystem extends System {
  readonly filter = [InitPlatformComp];

  override entityEnter(entity: Entity): void {
    if (platform.host === 'weixin') Share.initShare();
    // Taken off on every host, so the step counts as done.
    entity.remove(InitPlatformComp);
  }
}
