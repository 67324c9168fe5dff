import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { PopUp } from '../looks/PopUp';

/** What a component on a screen's root node may define to follow the screen's life. */
export interface ScreenHooks {
  /** Before the first `start`, with the argument that the screen was opened with. */
  onAdded?(params: unknown): void;
  onBeforeRemove?(params: unknown): void;
  onRemoved?(params: unknown): void;
}

export interface ScreenCallbacks {
  onAdded?(node: Node, params: unknown): void;
  /** The screen stays until `next` is called. */
  onBeforeRemove?(node: Node, next: () => void): void;
  onRemoved?(node: Node | null, params: unknown): void;
}

/** One opening of a screen. */
export interface ViewParams {
  uuid: string;
  prefabPath: string;
  bundle: string;
  params: unknown;
  callbacks: ScreenCallbacks;
  isNews: boolean;
  /** False once the removal has begun. */
  valid: boolean;
  node: Node | null;
}

/** On each screen's root node: tells the screen's components of its comings and goings. */
export class ScreenView extends Component {
  viewParams: ViewParams | null = null;
  /** The layer's: the node was destroyed without asking it. */
  onGone: (() => void) | null = null;
  private isLeaving = false;

  added(): void {
    const { params, callbacks } = this.viewParams!;
    this.tell('onAdded');
    callbacks.onAdded?.(this.node, params);
  }

  /** Asks the screen to leave; `done` follows when nothing holds it back any more. */
  remove(isDestroy: boolean, done: () => void): void {
    const view = this.viewParams;
    if (!view?.valid || this.isLeaving) return;
    this.isLeaving = true;
    this.tell('onBeforeRemove');
    const { node } = this;
    const popUp = node.getComponent(PopUp);
    const leave = () => {
      if (!view.valid) return;
      view.valid = false;
      view.callbacks.onRemoved?.(node, view.params);
      if (!isDestroy) node.removeFromParent();
      else if (popUp) popUp.leave();
      else node.destroy();
      done();
    };
    if (view.callbacks.onBeforeRemove) view.callbacks.onBeforeRemove(node, leave);
    else leave();
  }

  override onDestroy(): void {
    const view = this.viewParams;
    this.tell('onRemoved');
    this.viewParams = null;
    if (!view?.valid) return;
    view.valid = false;
    view.callbacks.onRemoved?.(this.node, view.params);
    this.onGone?.();
  }

  private tell(hook: keyof ScreenHooks): void {
    for (const component of [...this.node.components]) {
      (component as ScreenHooks)[hook]?.(this.viewParams?.params);
    }
  }
}
