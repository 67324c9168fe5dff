import type { EntityComponent } from '../engine/services/entities/Entity';

/** On the account until its saved game is loaded. */
export class AccountNetDataComp implements EntityComponent {
  reset(): void {}
}
