import type { EntityComponent } from '../engine/services/entities/Entity';

/** On the initialization entity until the first screen shows. */
export class InitResComp implements EntityComponent {
  reset(): void {}
}

/** On the initialization entity until its host is set up. */
export class InitPlatformComp implements EntityComponent {
  reset(): void {}
}
