import type { Node } from '../../engine/scene/Node';
import { tree } from '../../engine/scene/SceneTree';
import type { Skeleton } from '../../engine/scene/ui/Skeleton';
import { GameEvent } from '../GameEvent';
import { Hearing } from '../screens/Hearing';
import { services } from '../services';
import { UIID } from '../UIID';

const idleTime = 2;

/** Covers the screen while the scene beneath it changes. */
export class LoadingView2 extends Hearing {
  /** Its height tells when a slide is over. */
  testSp!: Node;
  testBg!: Node;
  tagNode!: Skeleton;
  /** Design points a second. */
  moveSpeed = 0;
  cb: (() => void) | null = null;
  /** 0 sliding in, 1 covering, 2 sliding out, 3 gone. */
  step = 0;
  aimLength = 0;

  onAdded(params: (() => void) | null): void {
    this.cb = params;
  }

  override start(): void {
    this.hear(GameEvent.LoadingEvent, this.removeSelf);
    this.aimLength = tree.root.height;
    // The hem waits right above the screen's edge: it answers the tap at once.
    for (const node of [this.testSp, this.testBg]) node.y = this.aimLength / 2;
    this.tagNode.setCompleteListener(() => this.covered());
  }

  override update(dt: number): void {
    const half = this.aimLength / 2;
    if (this.step === 0) {
      if (this.testSp.y > -half) this.move(-dt, this.testSp, this.testBg);
      else this.cover();
    } else if (this.step === 2) {
      if (this.testSp.y < half) this.move(dt, this.testSp, this.testBg, this.tagNode.node);
      else {
        this.step = 3;
        this.removeSelf();
      }
    }
  }

  removeSelf(): void {
    services.gui.remove(UIID.Loading2);
  }

  private cover(): void {
    this.step = 1;
    this.tagNode.node.active = true;
    // Without its figure the curtain still opens again.
    if (!this.tagNode.setAnimation(0, 'animation', false)) this.covered();
  }

  /** The opener changes the scene; it stays hidden for a moment longer. */
  private covered(): void {
    this.tagNode.setCompleteListener(null);
    this.cb?.();
    this.tagNode.setAnimation(0, 'idle', true);
    this.scheduleOnce(() => {
      this.step = 2;
    }, idleTime);
  }

  private move(dt: number, ...nodes: Node[]): void {
    for (const node of nodes) node.setPosition(0, node.y + dt * this.moveSpeed);
  }
}
