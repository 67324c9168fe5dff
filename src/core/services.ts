import { EventBus } from '../engine/services/EventBus';
import type { Systems } from '../engine/services/entities/Systems';
import { HttpRequest } from '../engine/services/HttpRequest';
import type { LocalStore } from '../engine/services/LocalStore';
import type { ResourceLoader } from '../engine/services/ResourceLoader';
import type { TimerService } from '../engine/services/TimerService';
import type { AdventureTimer } from './AdventureTimer';
import type { AudioManager } from './audio/AudioManager';
import type { GameConfig } from './GameConfig';
import type { GameEventMap } from './GameEventMap';
import type { LanguageManager } from './language/LanguageManager';
import type { LayerManager } from './layers/LayerManager';

export const version = '0.1.0';

/** Messages of the app itself, beside the game's own events. */
export interface AppEvents {
  'app-entered': undefined;
  'app-left': undefined;
  'app-resized': undefined;
  /** What is allowed or offered once a day is there again. */
  'day-began': undefined;
  /** For hosts that can film the game. */
  RecorderStart: undefined;
  RecorderPause: undefined;
  RecorderStop: undefined;
  RecorderResume: undefined;
}

/**
 * The one road to the shared services. The platform gives the loader and the store;
 * the boot fills the rest, before anything of the game runs.
 */
export const services = {
  config: { game: {} as GameConfig },
  message: new EventBus<GameEventMap & AppEvents>(),
  http: new HttpRequest(),
} as {
  config: { game: GameConfig };
  message: EventBus<GameEventMap & AppEvents>;
  http: HttpRequest;
  storage: LocalStore;
  res: ResourceLoader;
  ecs: Systems;
  timer: TimerService;
  /** Carries the adventure's timed callbacks. */
  adventureTimer: AdventureTimer;
  audio: AudioManager;
  language: LanguageManager;
  gui: LayerManager;
};
