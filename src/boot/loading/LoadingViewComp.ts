import { SdkMgr } from '../../account/SdkMgr';
import { smc } from '../../account/smc';
import BundleConfig from '../../core/BundleConfig';
import { behindCurtain } from '../../core/curtain/behindCurtain';
import { AudioType } from '../../core/enums/AudioType';
import { LocalSetting } from '../../core/enums/LocalSetting';
import { GameEvent } from '../../core/GameEvent';
import { Hearing } from '../../core/screens/Hearing';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import type { Node } from '../../engine/scene/Node';
import { Button } from '../../engine/scene/ui/Button';
import type { Label } from '../../engine/scene/ui/Label';
import { prepareLetters } from '../../engine/scene/ui/measureText';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import type { Entity, EntityComponent } from '../../engine/services/entities/Entity';
import { plainItems } from '../../engine/services/plainStore';
import { JsonUtil } from '../../tables/JsonUtil';
import { LangData } from '../../tables/LangData';
import { loadLanguage } from '../pickLanguage';
import { tableOrder } from './tableOrder';

/** In the order in which they are opened. */
export const bundles = ['home', 'animations', 'game', 'maps', 'audio'] as const;

/** Loads what the game needs, then offers the start; leaves when the account has loaded. */
export class LoadingViewComp extends Hearing implements EntityComponent {
  static readonly entityName = 'LoadingView';
  entity: Entity | null = null;

  starBtn!: Node;
  lodingProBar!: Sprite;
  logo!: Node;
  logo2!: Node;
  failure!: Node;
  failureText!: Label;

  readonly data = { finished: 0, total: 0, progress: '0', prompt: '' };
  /** 3 once all bundles are in. */
  loading_step = 0;
  readonly loading_step_dis = 0.0019;
  readonly loading_step_2 = 0.9;
  private hasBridge = false;

  override onLoad(): void {
    this.hear(GameEvent.GetLogin, this.enter);
    this.starBtn.active = false;
    this.failure.active = false;
  }

  override start(): void {
    void this.attempt(async () => {
      if (!services.language.current) await loadLanguage();
      const isChinese = services.language.current === 'zh';
      this.logo.active = isChinese;
      this.logo2.active = !isChinese;
      await this.loadConfig();
      // Once: what the shop has told since must not be forgotten when a bundle is tried again.
      if (!this.hasBridge) SdkMgr.initGame();
      this.hasBridge = true;
      await this.enter();
    });
  }

  /** The tables one after the other. */
  async loadConfig(): Promise<void> {
    for (const name of tableOrder) await JsonUtil.loadAsync(name);
  }

  async enter(): Promise<void> {
    this.hear(GameEvent.LoginSuccess, this.onLogin);
    await this.loadRes();
  }

  async loadRes(): Promise<void> {
    services.timer.schedule(this.tick, 0.1);
    await this.loadCustom();
  }

  async loadCustom(): Promise<void> {
    console.info('load custom res start');
    for (const name of bundles) {
      BundleConfig.instance[`${name}Bundle`] = await services.res.loadBundle(name);
      if (name === 'home') this.loading_step = 2;
    }
    // The street's routes too: the network may be gone when the player taps the start button.
    await services.res.loadDir('maps', 'data');
    console.info('load custom res done');
    this.loading_step = 3;
    prepareLetters(
      services.language.texts +
        LangData.getAllData()
          .map((text) => text.getDesc())
          .join(''),
    );
    // The street's music is long: made ready only there, it would hold up the first steps into it.
    services.res.load('audio', AudioType.Bgm_Menu, 'audio').catch(console.warn);
    void services.res.loadLatePages();
  }

  btn_star(): void {
    this.starBtn.getComponent(Button)!.enabled = false;
    const isFirstStart = !plainItems.get(LocalSetting.startGameTrack);
    if (isFirstStart) plainItems.set(LocalSetting.startGameTrack, 'true');
    SdkMgr.TrackLogin(isFirstStart);
    smc.account.connect();
  }

  btn_retry(): void {
    this.failure.active = false;
    this.start();
  }

  /** Called when the component leaves its entity: once the curtain covers this screen, the main screen takes its place. */
  reset(): void {
    behindCurtain(() => {
      services.gui.remove(UIID.Loading);
      services.gui.open(UIID.Main);
    });
  }

  private readonly tick = (): void => {
    if (this.loading_step >= 3) {
      this.starBtn.active = true;
      this.lodingProBar.node.parent!.active = false;
      services.timer.unscheduleAllCallbacks();
    }
    const { data } = this;
    data.finished = Math.min(this.loading_step_2, data.finished + this.loading_step_dis);
    data.total = 1;
    this.lodingProBar.fillRange = data.finished / data.total;
  };

  private onLogin(): void {
    this.entity?.remove(LoadingViewComp);
  }

  /** A load that fails says so and can be tried again; what has arrived is not loaded twice. */
  private async attempt(load: () => Promise<void>): Promise<void> {
    try {
      await load();
    } catch (error) {
      console.error(error);
      if (!this.isValid) return;
      services.timer.unschedule(this.tick);
      this.failureText.text = services.language.getLangByID('loadingTips.netLoadError');
      this.failure.active = true;
    }
  }
}
