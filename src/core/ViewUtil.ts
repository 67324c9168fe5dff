import type { Node, Point } from '../engine/scene/Node';
import { instantiate } from '../engine/scene/prefab/Prefab';
import { designHeight, designWidth, tree } from '../engine/scene/SceneTree';
import type { TouchEvent } from '../engine/scene/touch/TouchEvent';
import { Button } from '../engine/scene/ui/Button';
import { Label } from '../engine/scene/ui/Label';
import { Sprite } from '../engine/scene/ui/Sprite';
import { services } from './services';

type Text = string | number;
interface LabelOptions {
  color?: string;
}

/** Pictures asked for so far, and which of them each node shows: one that was asked for earlier may come later. */
let asked = 0;
const shownLast = new WeakMap<Node, number>();

/** Finds nodes of a screen by name and fills them. Nothing here throws: a missing node is reported and left out. */
export class ViewUtil {
  static isValidNode(node: Node | null | undefined): node is Node {
    return !!node?.isValid;
  }

  /** The nearest node of this name, the root included. */
  static findNode(name: string, root: Node | null): Node | null {
    if (root) return root.find(name);
    console.error('findNode : parent invalid!!!!!!!!!!!!!!!!!');
    return null;
  }

  static getChildByName(name: string, parent: Node | null): Node | null {
    return ViewUtil.findNode(name, parent);
  }

  /** The node at the end of a path "a/b/c", each name looked for at any depth below the one before it. */
  static findChildByName(path: string, parent: Node | null): Node | null {
    if (!parent) {
      console.error('findChildByName : parent invalid!!!!!!!!!!!!!!!!!');
      return null;
    }
    const names = path.split('/');
    const last = names[names.length - 1];
    let node: Node | null = parent;
    for (const name of names) {
      node = node.find(name);
      if (!node) {
        console.error(`findChildByName : child is not found = ${path}`);
        return null;
      }
      if (node.name === last) break;
    }
    return node;
  }

  /** All nodes below the root by name, parents first; of two of one name the later. Names with a blank are left out. */
  static nodeTreeInfoLite(root: Node, found = new Map<string, Node>()): Map<string, Node> {
    for (const child of root.children) {
      if (!child.name.includes(' ')) found.set(child.name, child);
      ViewUtil.nodeTreeInfoLite(child, found);
    }
    return found;
  }

  /** All nodes below the root whose name fits, parents first. */
  static findNodes(pattern: RegExp, root: Node, found: Node[] = []): Node[] {
    for (const child of root.children) {
      if (child.name.search(pattern) >= 0) found.push(child);
      ViewUtil.findNodes(pattern, child, found);
    }
    return found;
  }

  /** A new node of a prefab that is loaded, in the bundle named or in any; null without one. */
  static createPrefabNode(path: string, bundle?: string): Node | null {
    const prefab = services.res.prefab(path, bundle);
    return prefab && instantiate(prefab);
  }

  /** Loads the prefab first; null when that fails. */
  static async createPrefabNodeAsync(path: string, bundle = 'resources'): Promise<Node | null> {
    try {
      return instantiate(await services.res.load(bundle, path, 'prefab'));
    } catch (error) {
      console.error(`名为【${path}】的资源加载失败`, error);
      return null;
    }
  }

  static setNodeActiveByName(path: string, parent: Node, active: boolean): Node | null {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) node.active = active;
    return node;
  }

  static setLabelString(node: Node | null, text: Text, options?: LabelOptions): void {
    if (!checked(node, 'setLabelString')) return;
    const label = node.getComponent(Label);
    if (!label) return;
    label.text = text;
    if (options?.color) label.color = options.color;
  }

  static setLabelStringByName(path: string, parent: Node, text: Text, options?: LabelOptions): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) ViewUtil.setLabelString(node, text, options);
  }

  static setSpriteGray(node: Node | null, gray: boolean): void {
    if (!checked(node, 'setSpriteGray')) return;
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.grayscale = gray;
  }

  static setSpriteGrayByName(path: string, parent: Node, gray: boolean): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) ViewUtil.setSpriteGray(node, gray);
  }

  /** A button that can't be used is gray. */
  static setButtonEnabled(node: Node | null, enabled: boolean): void {
    if (!checked(node, 'setButtonEnabled')) return;
    const button = node.getComponent(Button);
    const sprite = node.getComponent(Sprite);
    if (!button || !sprite) return;
    button.interactable = enabled;
    sprite.grayscale = !enabled;
  }

  static setButtonEnabledByName(path: string, parent: Node, enabled: boolean): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) ViewUtil.setButtonEnabled(node, enabled);
  }

  static clearSpriteFrame(node: Node | null): void {
    const sprite = node?.isValid && node.getComponent(Sprite);
    if (sprite) sprite.frame = null;
  }

  static clearSpriteFrameByName(path: string, parent: Node): void {
    ViewUtil.clearSpriteFrame(ViewUtil.findChildByName(path, parent));
  }

  /** Shows a picture, such as "texture/shicaiIcon/goods01", on the node's sprite. */
  static setSingleSpriteFrame(node: Node | null, imagePath: string, bundle = 'resources'): void {
    if (!checked(node, 'setSingleSpriteFrame')) return;
    const order = ++asked;
    services.res.load(bundle, imagePath, 'spriteFrame').then(
      (frame) => {
        const sprite = node.isValid && node.getComponent(Sprite);
        // A cell of a list may show something else by now.
        if (!sprite || (shownLast.get(node) ?? 0) > order) return;
        sprite.frame = frame;
        shownLast.set(node, order);
      },
      (error: Error) => {
        if (error.message === '404')
          services.gui.toast(services.language.getLangByID('loadingTips.netLoadError'));
      },
    );
  }

  static setSingleSpriteFrameByName(path: string, parent: Node, imagePath: string, bundle?: string): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) ViewUtil.setSingleSpriteFrame(node, imagePath, bundle);
  }

  /** A place in one node's frame, in that of another. */
  static calculateASpaceToBSpacePos(a: Node, b: Node, position: Point): Point {
    const world = a.toWorld(position.x, position.y);
    return b.toLocal(world.x, world.y);
  }

  static calculateScreenPosToSpacePos(event: TouchEvent, node: Node): Point {
    return node.toLocal(event.x, event.y);
  }

  /** Where node a stands, in node b's frame. */
  static getRelativePos(a: Node, b: Node): Point {
    const world = a.worldPosition;
    return b.toLocal(world.x, world.y);
  }

  /** The largest whole size of the same shape within the limits. */
  static uniformScale(width: number, height: number, maxWidth: number, maxHeight: number): [number, number] {
    const scale = Math.min(maxWidth / width, maxHeight / height);
    return [Math.floor(width * scale), Math.floor(height * scale)];
  }

  /** Makes a background cover the design area. */
  static setBgScaled(path: string, parent: Node): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) node.scale = Math.max(designWidth / node.width, designHeight / node.height);
  }

  /** Larger on screens that are taller than the design. */
  static setNodeScaled(node: Node, scale: number): void {
    node.scale = Math.max(1, tree.root.height / designHeight) * scale;
  }

  static setNodeScaledByName(path: string, parent: Node, scale: number): void {
    const node = ViewUtil.findChildByName(path, parent);
    if (node) ViewUtil.setNodeScaled(node, scale);
  }

  /** Enlarges a small icon to the given size; never shrinks one. */
  static setIconScaled(node: Node, size: number): void {
    node.scale = Math.max(1, size / Math.max(node.width, node.height));
  }
}

function checked(node: Node | null, what: string): node is Node {
  if (node?.isValid) return true;
  console.info(`${what}: the node is gone`);
  return false;
}
