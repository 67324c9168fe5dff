import { Initialize } from '../../boot/Initialize';
import { tableOrder } from '../../boot/loading/tableOrder';
import { GameEvent } from '../../core/GameEvent';
import type { LayerManager } from '../../core/layers/LayerManager';
import { services } from '../../core/services';
import type { UIID } from '../../core/UIID';
import { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import { EventBus } from '../../engine/services/EventBus';
import { Systems } from '../../engine/services/entities/Systems';
import { LocalStore } from '../../engine/services/LocalStore';
import { memoryStore } from '../../engine/services/plainStore';
import { TimerService } from '../../engine/services/TimerService';
import { loadTables } from '../../tables/testing';
import type { AccountModelComp } from '../AccountModelComp';
import { EcsAccountSystem } from '../EcsAccountSystem';
import { SdkMgr } from '../SdkMgr';
import { smc } from '../smc';

/** A device without a screen: what was stored outlives a start of the game. */
export class Device {
  /**
   * The store is made anew at each start, but always over this map; a new device begins with an
   * empty one.
   */
  readonly items = new Map<string, string>();
  /** The screens that the game asked for, with their arguments. */
  readonly opened: { screen: UIID; argument: unknown }[] = [];
  /** What the game told the player in passing. */
  readonly toasts: string[] = [];
  /** What went over the event bus since the start. */
  readonly events: (keyof typeof GameEvent)[] = [];

  constructor() {
    loadTables(...tableOrder);
  }

  /** Starts the game up to the moment in which the player sees the street. */
  async start(): Promise<AccountModelComp> {
    // What ran before is over.
    services.timer?.node.destroy();
    // A fresh bus leaves behind the listeners of the run before, which would otherwise still react
    // to this one.
    services.message = new EventBus();
    services.storage = new LocalStore(memoryStore(this.items));
    services.storage.init('key', 'iv');
    services.timer = tree.root.addChild(new Node('services')).addComponent(TimerService);
    services.audio = { load() {}, resumeAll() {}, volumeMusic: 0.6 } as typeof services.audio;
    services.gui = {
      open: (screen: UIID, argument: unknown) => void this.opened.push({ screen, argument }),
      // A screen counts as shown from the moment it is asked for until it is removed.
      has: (wanted: UIID) => this.opened.some(({ screen }) => screen === wanted),
      remove: (closed: UIID) => this.close(closed),
      paramsOf: (wanted: UIID) =>
        this.opened.filter(({ screen }) => screen === wanted).map(({ argument }) => argument),
      canOpen: (): boolean => true,
      toast: (text: string) => void this.toasts.push(text),
    } as Partial<LayerManager> as LayerManager;
    services.language = {
      current: 'zh',
      getLangByID: (key: string) => key,
      getLangString: (text: string, ...args: unknown[]) =>
        text.replace(/\{(\d)\}/g, (_, place) => String(args[Number(place)])),
    } as typeof services.language;
    services.ecs = new Systems().add(new EcsAccountSystem());
    services.ecs.init();
    // The entity systems are in place before the root entity is made, and the account is reached
    // through that root from here on.
    smc.initialize = Initialize.create();
    SdkMgr.initGame();
    this.listen();
    let isLoggedIn = false;
    // Listening begins before the connection does, so a login that succeeds at once is not missed.
    services.message.once(GameEvent.LoginSuccess, () => {
      isLoggedIn = true;
    });
    smc.account.connect();
    services.ecs.execute(0);
    while (!isLoggedIn) {
      tree.step(1 / 60);
      // Stepping the tree moves the game's timers by a sixtieth of a second; giving way to Node's
      // event loop lets pending requests and promises finish. Without this pause no network answer
      // could arrive.
      await new Promise((resolve) => setImmediate(resolve));
    }
    return smc.account.AccountModel;
  }

  private close(screen: UIID): void {
    // Removes the earliest entry only, so a screen opened twice still counts as open after one
    // removal.
    const at = this.opened.findIndex((one) => one.screen === screen);
    if (at >= 0) this.opened.splice(at, 1);
  }

  private listen(): void {
    // Emptied in place, so a test that holds the array sees the events of the new run.
    this.events.length = 0;
    for (const event of Object.values(GameEvent)) {
      services.message.on(event, () => void this.events.push(event), this);
    }
  }
}
