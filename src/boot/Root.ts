/*
 * Takes the engine from a bare scene to a running game. First boot reads and checks the
 * configuration, then init creates the services, several of them on a lasting node, and the
 * subclass adds its screens, systems and first entity through three hooks. From then on update
 * drives the entity systems, while hide and show stop and resume timers, sound and the tree
 * together.
 */
import { AdventureTimer } from '../core/AdventureTimer';
import { AudioManager } from '../core/audio/AudioManager';
import type { GameConfig } from '../core/GameConfig';
import { LanguageManager } from '../core/language/LanguageManager';
import { LayerManager } from '../core/layers/LayerManager';
import { services, version } from '../core/services';
import { Component } from '../engine/scene/Component';
import { Node } from '../engine/scene/Node';
import { tree } from '../engine/scene/SceneTree';
import { appLife } from '../engine/services/appLife';
import { Systems } from '../engine/services/entities/Systems';
import { TimerService } from '../engine/services/TimerService';

/** Turns the bare engine into the running game: configuration, services, layers, systems. */
export abstract class Root extends Component {
  /** Holds the UI layers. */
  gui!: Node;
  /** Carries the services that live as long as the app. */
  persistRootNode: Node | null = null;

  protected abstract initGui(): void;
  protected abstract initEcsSystem(): void;
  protected abstract run(): void;

  /** Loads the configuration and starts the game; a failure is the caller's to show. */
  async boot(): Promise<void> {
    console.info(`Corvanel ${version}`);
    // The update method needs services.ecs, which init creates; staying disabled holds it back
    // while the configuration loads, and for good if that fails.
    this.enabled = false;
    const game = checked(await services.res.loadJson<GameConfig>('resources', 'config'));
    services.config.game = game;
    Object.assign(services.http, { server: game.httpServer, timeout: game.httpTimeout, key: game.httpKey });
    services.storage.init(game.localDataKey, game.localDataIv);
    appLife.setFrameRate(game.frameRate);
    this.enabled = true;
    this.init();
    this.run();
  }

  override update(dt: number): void {
    services.ecs.execute(dt);
  }

  protected init(): void {
    const node = tree.root.addChild(new Node('PersistRootNode'));
    this.persistRootNode = node;
    services.audio = node.addComponent(AudioManager);
    services.timer = node.addComponent(TimerService);
    services.adventureTimer = node.addComponent(AdventureTimer);
    services.language = new LanguageManager();
    services.gui = new LayerManager(this.gui);
    this.initGui();
    services.ecs = new Systems();
    this.initEcsSystem();
    // Runs after initEcsSystem, so that the added systems are there to be started.
    services.ecs.init();
    appLife.onHide(() => this.hide());
    appLife.onShow(() => this.show());
    tree.onResize(() => services.message.dispatchEvent('app-resized'));
  }

  private hide(): void {
    console.info('Game.EVENT_HIDE');
    // Mirrored by show, which loads the timers before it lets the tree run again, so no frame
    // comes in between.
    services.timer.save();
    services.audio.pauseAll();
    tree.paused = true;
    services.message.dispatchEvent('app-left');
  }

  private show(): void {
    console.info('Game.EVENT_SHOW');
    services.timer.load();
    services.audio.resumeAll();
    tree.paused = false;
    services.message.dispatchEvent('app-entered');
  }
}

/** Without its keys a saved game could not be read, and would seem lost. */
function checked(config: GameConfig): GameConfig {
  // The optional chaining also covers a configuration that came back empty: all three keys are
  // then reported instead of a bare TypeError.
  const broken = (['localDataKey', 'localDataIv', 'languagePathJson'] as const).filter(
    (key) => !config?.[key],
  );
  if (broken.length) throw new Error(`The configuration lacks ${broken.join(', ')}`);
  return config;
}
