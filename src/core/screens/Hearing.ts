import { Component } from '../../engine/scene/Component';
import type { GameEventMap } from '../GameEventMap';
import { type AppEvents, services } from '../services';

type Events = GameEventMap & AppEvents;

/** A part of a screen or of the street that hears the game's events for as long as it lives. */
export abstract class Hearing extends Component {
  protected hear<E extends keyof Events & string>(
    event: E,
    listener: (event: string, payload: Events[E]) => void,
  ): void {
    services.message.on(event, listener, this);
  }

  override onDestroy(): void {
    services.message.targetOff(this);
  }
}
