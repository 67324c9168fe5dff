import type { Node } from '../../engine/scene/Node';
import { services } from '../services';
import { ViewUtil } from '../ViewUtil';
import { NotifyView } from './NotifyView';
import { type PowerChange, PowerTips } from './PowerTips';
import { createLayerNode } from './ScreenLayer';

const toastPrefab = 'common/prefab/notify';
const powerPrefab = 'common/prefab/powerTips';

/** Short notices above every screen, each a node of its own that leaves by itself. */
export class LayerNotify {
  readonly node: Node;
  /** At most one text a second: a refusal tapped again and again shows once. */
  isToasting = false;

  constructor(name: string) {
    this.node = createLayerNode(name);
  }

  show(content: string, useI18n: boolean): void {
    if (this.isToasting) return;
    this.isToasting = true;
    services.timer.scheduleOnce(() => {
      this.isToasting = false;
    }, 1);
    void this.load(toastPrefab, (node) => node.getComponent(NotifyView)?.toast(content, useI18n));
  }

  showPowerTips(curNum: number, isUp: boolean, changeNum: number): void {
    const change: PowerChange = { curNum, isUp, changeNum };
    void this.load(powerPrefab, (node) => node.getComponent(PowerTips)?.toast(change));
  }

  private async load(prefabPath: string, fill: (node: Node) => void): Promise<void> {
    const node = await ViewUtil.createPrefabNodeAsync(prefabPath);
    if (node) fill(this.node.addChild(node));
  }
}
