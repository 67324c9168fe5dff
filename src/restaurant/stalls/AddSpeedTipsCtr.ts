import { Component } from '../../engine/scene/Component';
import { designWidth } from '../../engine/scene/SceneTree';
import { tween } from '../../engine/scene/tween/Tween';
import { Label } from '../../engine/scene/ui/Label';
import { GameMgr } from '../game/GameMgr';

/** Between the word and the screen's edge. */
const margin = 12;

/** A word that rises from a place of work after a tap; one at a time. */
export class AddSpeedTipsCtr extends Component {
  private isRising = false;

  showTips(text: string): void {
    if (this.isRising) return;
    this.isRising = true;
    const { node } = this;
    const home = node.parent!;
    const orginPos = { x: node.x, y: node.y };
    this.getComponent(Label)!.text = text;
    node.active = true;
    this.riseOverStreet();
    tween(node)
      .by(0.7, { y: 70 }, { easing: 'sineIn' })
      .call(() => {
        node.active = false;
        home.addChild(node);
        node.setPosition(orginPos.x, orginPos.y);
        this.isRising = false;
      })
      .start();
  }

  /** Places of work at the street's sides are narrower than their words, and others stand before them. */
  private riseOverStreet(): void {
    const { node } = this;
    const { x, y } = node.worldPosition;
    const room = designWidth / 2 - node.width / 2 - margin;
    GameMgr.Instance.mapMgr.node.addChild(node);
    node.worldPosition = { x: Math.max(-room, Math.min(x, room)), y };
  }
}
