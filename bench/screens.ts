import { WebGLRenderer } from 'pixi.js';
import { Screen } from '../src/engine/render/Screen';
import { designHeight, designWidth } from '../src/engine/scene/SceneTree';

/** The game's screen, whose frames come when they are measured, and only then. */
export async function openScreen(): Promise<Screen> {
  window.requestAnimationFrame = () => 0;
  document.body.style.cssText = `margin:0;width:${designWidth}px;height:${designHeight}px`;
  return Screen.open(document.body);
}

/** PixiJS by itself, as large as the game's screen: what the game's frames are compared with. */
export async function openBareRenderer(): Promise<WebGLRenderer<HTMLCanvasElement>> {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({
    width: designWidth,
    height: designHeight,
    antialias: false,
    eventMode: 'none',
    manageImports: false,
  });
  document.body.append(renderer.canvas);
  return renderer;
}
