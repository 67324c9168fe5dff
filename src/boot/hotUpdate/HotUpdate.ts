/*
 * Stands between the update driver and the loading screen: the driver reports through the
 * HotUpdateOptions methods, and these write into the data of the LoadingViewComp on the same node.
 * In a native app onLoad starts the check; elsewhere it returns early and the driver is never
 * called. From there the driver's answer decides: nothing new lets the loading screen enter, a new
 * version asks the player, a failure checks again and a success restarts the game. The driver must
 * be set before onLoad runs.
 */
import type { PromptSettings } from '../../core/layers/PromptWindow';
import { services } from '../../core/services';
import { UIID } from '../../core/UIID';
import { Component } from '../../engine/scene/Component';
import { appLife } from '../../engine/services/appLife';
import { platform } from '../../engine/services/platform';
import { LoadingViewComp } from '../loading/LoadingViewComp';
import type { HotUpdateDriver, HotUpdateOptions, UpdateProgress } from './HotUpdateDriver';

/** Beside the loading screen's component in a native app: brings newer files of the game before it goes on. */
export class HotUpdate extends Component implements HotUpdateOptions {
  /** Given by the app that carries this component. */
  hot!: HotUpdateDriver;
  /**
   * Stays null outside native apps and where the node has no loading screen; progress and prompts
   * are then dropped.
   */
  lv: LoadingViewComp | null = null;

  override onLoad(): void {
    if (!platform.isNative) return;
    this.lv = this.getComponent(LoadingViewComp);
    // Comes after lv is set, since the setter writes through it, and before the check, so that an
    // immediate answer is not overwritten by this text.
    this.prompt = text('update_tips_check_update');
    this.startHotUpdate();
  }

  startHotUpdate(): void {
    this.hot.init(this);
  }

  onVersionInfo(): void {}

  /**
   * Without a share the prompt shows 0% and the figures in the data keep their last values. A
   * share of 0.505 gives 50% in the prompt and 50.50 in the data.
   */
  onUpdateProgress({ share, ...done }: UpdateProgress): void {
    const total = sizeText(done.totalBytes);
    const percent = 100 * (share ?? 0);
    // The total reads 0K for zero bytes, as a single byte is already rounded up to 1K.
    this.prompt =
      total === '0K'
        ? text('update_tips_check_update')
        : `${text('update_tips_update')}${sizeText(done.downloadedBytes)}/${total} (${Math.floor(percent)}%)`;
    if (share === undefined || !this.lv) return;
    const { downloadedFiles: finished, totalFiles } = done;
    Object.assign(this.lv.data, { finished, total: totalFiles, progress: percent.toFixed(2) });
  }

  onNeedToUpdate(_event: unknown, size: number): void {
    this.prompt = text('update_tips_new_version');
    ask({
      content: 'common.update_tips_force',
      // The size becomes text when the player agrees: 1536 bytes are passed on as 2KB.
      okFunc: () => this.begin(`${sizeText(size)}B`),
      // Refusing the new version ends the game; the loading screen is not entered.
      cancelFunc: () => this.hot.endGame(),
    });
  }

  onNoNeedToUpdate(): void {
    void this.lv?.enter();
  }

  onUpdateFailed(): void {
    this.prompt = text('update_tips_update_fail');
    // The driver already knows whom to tell since init, so a new check is enough.
    this.hot.checkUpdate();
  }

  onUpdateSucceed(): void {
    if (this.lv) this.lv.data.progress = '100';
    this.prompt = text('update_tips_update_success');
    this.scheduleOnce(() => appLife.restart(), 1);
  }

  /** On a mobile network the download costs money: the player decides. */
  private begin(size: string): void {
    // Runs before the network is looked at, so leftovers are gone even while the player is still
    // being asked about the cost.
    this.hot.clearHotUpdateStorage();
    // The answer is also false without any network, so that case leads to the question too.
    if (this.hot.isOnLocalNetwork()) this.hot.hotUpdate();
    else ask({ content: text('update_nowifi_tip') + size, okFunc: () => this.hot.hotUpdate() });
  }

  private set prompt(prompt: string) {
    if (this.lv) this.lv.data.prompt = prompt;
  }
}

function text(key: string): string {
  return services.language.getLangByID(`common.${key}`);
}

/**
 * The question is spread last, so its fields win over the defaults. The title and button words are
 * passed as language keys, while content may be a key or a finished text.
 */
function ask(question: Pick<PromptSettings, 'content' | 'okFunc' | 'cancelFunc'>): void {
  const settings: PromptSettings = {
    title: 'common.common_prompt_title_sys',
    okWord: 'common.common_prompt_ok',
    cancelWord: 'common.common_prompt_cancal',
    needCancel: true,
    ...question,
  };
  services.gui.open(UIID.Window, settings);
}

const megabyte = 1024 * 1024;

/**
 * One byte less than a megabyte still reads 1024K; exactly a megabyte reads 1.0M.
 */
function sizeText(bytes: number): string {
  return bytes < megabyte ? `${Math.ceil(bytes / 1024)}K` : `${(bytes / megabyte).toFixed(1)}M`;
}
