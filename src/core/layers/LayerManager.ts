import type { Node } from '../../engine/scene/Node';
import { LayerType } from '../LayerType';
import type { Opening } from '../screens/ScreenArguments';
import { services } from '../services';
import type { UIConfig } from '../UIConfigData';
import type { UIID } from '../UIID';
import { LayerNotify } from './LayerNotify';
import { PopUpLayer } from './PopUpLayer';
import { createLayerNode, ScreenLayer } from './ScreenLayer';
import { ScreenView } from './ScreenView';

/** Opens and closes the game's screens, each on the layer that the screen registry names. */
export class LayerManager {
  configs: Record<number, UIConfig> = {};
  /** The street and the battle field are built under this node. */
  readonly game = createLayerNode(LayerType.Game);
  readonly adventureUi = new ScreenLayer(LayerType.AdventureUI);
  readonly ui = new ScreenLayer(LayerType.UI);
  readonly popup = new PopUpLayer(LayerType.PopUp);
  readonly dialog = new PopUpLayer(LayerType.Dialog);
  readonly system = new PopUpLayer(LayerType.System);
  readonly notify = new LayerNotify(LayerType.Notify);
  readonly guide = createLayerNode(LayerType.Guide);

  private readonly screens: Partial<Record<LayerType, ScreenLayer>> = {
    [LayerType.UI]: this.ui,
    [LayerType.AdventureUI]: this.adventureUi,
    [LayerType.PopUp]: this.popup,
    [LayerType.Dialog]: this.dialog,
    [LayerType.System]: this.system,
  };

  constructor(readonly root: Node) {
    const { game, adventureUi, ui, popup, dialog, system, notify, guide } = this;
    for (const layer of [game, adventureUi, ui, popup, dialog, system, notify, guide]) {
      root.addChild('node' in layer ? layer.node : layer);
    }
    const allLayers = Object.values(this.screens);
    for (const layer of allLayers) layer.allLayers = allLayers;
  }

  get portrait(): boolean {
    return this.root.height >= this.root.width;
  }

  init(configs: Record<number, UIConfig>): void {
    this.configs = configs;
  }

  setConfig(uiid: UIID, row: UIConfig): void {
    this.configs[uiid] = row;
  }

  /** Whether the screen is part of the game as it is loaded now. */
  canOpen(uiid: UIID): boolean {
    const config = this.configs[uiid];
    return !!config && !!services.res.prefab(config.prefab, config.bundle ?? 'resources');
  }

  open<S extends UIID>(uiid: S, ...[params = null, callbacks]: Opening<S>): void {
    const config = this.configs[uiid];
    if (!config) console.warn(`打开编号为【${uiid}】的界面失败，配置信息不存在`);
    else this.screens[config.layer]?.add(config, params, callbacks);
  }

  /** Answers the screen's root node once it has been added, or null when it can't be opened. */
  openAsync<S extends UIID>(uiid: S, ...[params = null]: Opening<S>): Promise<Node | null> {
    return new Promise((resolve) => {
      const callbacks = { onAdded: resolve, onRemoved: () => resolve(null) };
      this.open(uiid, ...([params, callbacks] as unknown as Opening<S>));
      if (!this.screens[this.configs[uiid]?.layer]) resolve(null);
    });
  }

  has(uiid: UIID): boolean {
    const config = this.configs[uiid];
    if (!config) console.warn(`编号为【${uiid}】的界面失败，配置信息不存在`);
    return !!config && !!this.screens[config.layer]?.has(config.prefab);
  }

  /** The arguments with which this screen is open or waits to open. */
  paramsOf(uiid: UIID): unknown[] {
    const { layer, prefab } = this.configs[uiid];
    return this.screens[layer]?.paramsOf(prefab) ?? [];
  }

  remove(uiid: UIID, isDestroy = true): void {
    const config = this.configs[uiid];
    if (!config) console.warn(`删除编号为【${uiid}】的界面失败，配置信息不存在`);
    else this.screens[config.layer]?.remove(config.prefab, isDestroy);
  }

  removeByNode(node: Node, isDestroy = false): void {
    const view = node.getComponent(ScreenView)?.viewParams;
    if (view) {
      for (const layer of Object.values(this.screens)) layer.removeByUuid(view.uuid, isDestroy);
      return;
    }
    console.warn('当前删除的node不是通过界面管理器添加到舞台上');
    node.destroy();
  }

  clear(isDestroy = false): void {
    for (const layer of [this.ui, this.adventureUi, this.popup, this.dialog, this.system])
      layer.clear(isDestroy);
  }

  /**
   * Closes every screen but one of the UI layer. They are destroyed: a screen that was only taken out
   * would go on answering events, and nothing could show it again.
   */
  clearWithOutView(uiid: UIID): void {
    this.ui.clear(true, this.configs[uiid].prefab);
    for (const layer of [this.adventureUi, this.popup, this.dialog, this.system]) layer.clear(true);
  }

  /** A short notice above everything; `text` is finished text, or a language key with `useI18n`. */
  toast(text: string, useI18n = false): void {
    this.notify.show(text, useI18n);
  }

  toastPowerNum(curNum: number, isUp: boolean, changeNum: number): void {
    this.notify.showPowerTips(curNum, isUp, changeNum);
  }
}
