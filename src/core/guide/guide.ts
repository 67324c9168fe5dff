import type { Node, Point } from '../../engine/scene/Node';
import { ScreenView } from '../layers/ScreenView';
import { services } from '../services';
import { UIID } from '../UIID';
import type { talkData } from './talkData';

/** What the guide overlay is opened with: lines to read, or a hole over what the player shall tap next. */
export type GuideData =
  | [lines: readonly talkData[]]
  | [lines: readonly talkData[], width: number, height: number, place: Point, over?: Over];

/** The control under the hole: the hole moves with it, and without it there is nothing to wait for. */
export interface Over {
  node: Node;
  /** From the control's own place. */
  dx: number;
  dy: number;
}

/** The place of the hole, in the overlay's frame, which is the screen's. */
export function placeOf({ node, dx, dy }: Over): Point {
  const { x, y } = node.worldPosition;
  return { x: x + dx, y: y + dy };
}

/** Screens that bring the player something when they are closed, or that play what was paid for. */
const undisturbed = [
  UIID.StallUnlockView,
  UIID.GuestUnlockView,
  UIID.CompoundView,
  UIID.MenuStudyView,
  UIID.TreasureHuntView,
];

const besides = [UIID.Main, UIID.GuideView];
const retryTime = 0.2;
/** Points as soon as the player has closed what lies over the control. */
let waiting: (() => void) | null = null;

const holds = (screen: Node, node: Node): boolean => screen === node || node.isBelow(screen);

/** Whether a screen, other than these, lies over this control, so that no finger would reach it. */
export function isCovered(node: Node, ...others: UIID[]): boolean {
  const { gui } = services;
  const apart = [...besides, ...others].map((screen) => gui.configs[screen].prefab);
  const layers = [gui.ui, gui.popup, gui.dialog, gui.system];
  const screens = layers
    .flatMap((layer) => layer.node.children)
    .filter((screen) => {
      const prefab = screen.getComponent(ScreenView)?.viewParams?.prefabPath;
      return prefab && (holds(screen, node) || !apart.includes(prefab));
    });
  const own = screens.findIndex((screen) => holds(screen, node));
  return screens.length > own + 1;
}

/** How lessons speak to the player. */
export const guide = {
  /** Whether a lesson that clears the screen may begin: it would take away what was not read or taken yet. */
  get canBegin(): boolean {
    const { gui } = services;
    return (
      gui.popup.isEmpty && !waiting && ![UIID.GuideView, ...undisturbed].some((screen) => gui.has(screen))
    );
  },

  /** Shows the lines one after the other; `GuideNext` follows the last. */
  talk(...lines: talkData[]): void {
    this.stopWaiting();
    services.gui.open(UIID.GuideView, [lines] satisfies GuideData);
  },

  /** Leaves only this control to be touched; its own handler closes the overlay. */
  point(node: Node, width = node.width, height = node.height, dx = 0, dy = 0): void {
    this.stopWaiting();
    // What opens in the same moment will lie over it.
    if (services.gui.ui.isLoading || isCovered(node)) {
      waiting = () => {
        waiting = null;
        if (node.isValid) this.point(node, width, height, dx, dy);
      };
      services.timer.scheduleOnce(waiting, retryTime);
      return;
    }
    const over = { node, dx, dy };
    services.gui.open(UIID.GuideView, [[], width, height, placeOf(over), over] satisfies GuideData);
  },

  close(): void {
    this.stopWaiting();
    services.gui.remove(UIID.GuideView);
  },

  stopWaiting(): void {
    if (waiting) services.timer.unschedule(waiting);
    waiting = null;
  },
};
