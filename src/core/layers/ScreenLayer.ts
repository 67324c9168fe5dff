import { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { Align, whole } from '../../engine/scene/ui/Align';
import { pagesBelow } from '../../engine/scene/ui/pagesBelow';
import { services } from '../services';
import type { UIConfig } from '../UIConfigData';
import { type ScreenCallbacks, ScreenView, type ViewParams } from './ScreenView';

/** A node over the whole screen, whatever its size. */
export function createLayerNode(name: string): Node {
  const node = new Node(name);
  node.addComponent(Align).edges = whole;
  return node;
}

let opened = 0;

/**
 * Holds the screens of one layer, each known by its prefab. A screen that is asked for while it is still open
 * waits until that one has left, so that of two rewards in a row none is lost; a place is opened anew at once.
 */
export class ScreenLayer {
  readonly node: Node;
  private readonly views = new Map<string, ViewParams>();
  private readonly waiting: ViewParams[] = [];
  /** The layers whose news take turns. */
  allLayers: readonly ScreenLayer[] = [this];

  constructor(name: string) {
    this.node = createLayerNode(name);
  }

  add(config: UIConfig, params: unknown, callbacks: ScreenCallbacks = {}): void {
    const { prefab, bundle = 'resources', isPlace, isNews = false } = config;
    const old = this.views.get(prefab);
    this.enter({
      uuid: `${prefab}#${++opened}`,
      prefabPath: prefab,
      bundle,
      params,
      callbacks,
      isNews,
      valid: true,
      node: null,
    });
    // The screen may lie open below others: it comes to the front, as a new one.
    if (old && isPlace) this.leave(old, true);
  }

  get isEmpty(): boolean {
    return this.views.size === 0;
  }
  get isLoading(): boolean {
    return [...this.views.values()].some(({ node }) => !node);
  }

  /** Also true while the screen is still loading. */
  has(prefabPath: string): boolean {
    return this.views.has(prefabPath);
  }

  /** The arguments with which this screen is open or waits to open. */
  paramsOf(prefabPath: string): unknown[] {
    return [...this.views.values(), ...this.waiting]
      .filter((view) => view.prefabPath === prefabPath)
      .map(({ params }) => params);
  }

  remove(prefabPath: string, isDestroy: boolean): void {
    const view = this.views.get(prefabPath);
    if (view) this.leave(view, isDestroy);
  }

  removeByUuid(uuid: string, isDestroy: boolean): void {
    for (const view of [...this.views.values()]) if (view.uuid === uuid) this.leave(view, isDestroy);
  }

  /** Empties the layer, but for one screen if it is named. */
  clear(isDestroy: boolean, exceptPrefab?: string): void {
    for (const { callbacks, params } of this.waiting.splice(0)) callbacks.onRemoved?.(null, params);
    for (const view of [...this.views.values()]) {
      if (view.prefabPath !== exceptPrefab) this.leave(view, isDestroy);
    }
  }

  protected enter(view: ViewParams): void {
    const open = this.before(view);
    if (open) {
      this.waiting.push(view);
      // Below another screen the player could not close it.
      open.node?.setSiblingIndex(-1);
      this.changed();
      return;
    }
    this.views.set(view.prefabPath, view);
    void this.show(view);
    this.changed();
  }

  /** The open screen that this one waits for. */
  private before({ prefabPath, isNews }: ViewParams): ViewParams | undefined {
    const others = isNews ? this.allLayers.flatMap((layer) => [...layer.views.values()]) : [];
    return this.views.get(prefabPath) ?? others.find((one) => one.isNews);
  }

  private enterNext(): void {
    const next = this.waiting.find((one) => !this.before(one));
    if (!next) return;
    this.waiting.splice(this.waiting.indexOf(next), 1);
    this.enter(next);
  }

  /** A screen is on its way, has come or has left. */
  protected changed(): void {}

  protected leave(view: ViewParams, isDestroy: boolean): void {
    const screen = view.node?.getComponent(ScreenView);
    if (screen) {
      screen.remove(isDestroy, () => this.left(view));
      return;
    }
    // Closed before it had loaded: it never shows.
    view.valid = false;
    view.callbacks.onRemoved?.(null, view.params);
    this.left(view);
  }

  protected left(view: ViewParams): void {
    this.views.delete(view.prefabPath);
    for (const layer of this.allLayers) layer.enterNext();
    this.changed();
  }

  private async show(view: ViewParams): Promise<void> {
    try {
      const prefab = await services.res.load(view.bundle, view.prefabPath, 'prefab');
      if (!view.valid) return;
      const node = instantiate(prefab);
      const missing = pagesBelow(node).filter((page) => !services.res.has(page));
      if (missing.length) await Promise.allSettled(missing.map((page) => services.res.page(page)));
      if (!view.valid) return;
      view.node = node;
      const screen = node.addComponent(ScreenView);
      screen.viewParams = view;
      screen.onGone = () => this.left(view);
      this.node.addChild(node);
      this.changed();
      screen.added();
    } catch (error) {
      console.error(`The screen ${view.prefabPath} could not be opened`, error);
      if (view.valid) this.leave(view, true);
    }
  }
}
