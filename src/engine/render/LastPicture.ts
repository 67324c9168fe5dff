import { type Container, RenderTexture, Sprite, type WebGLRenderer } from 'pixi.js';
import { tree } from '../scene/SceneTree';

/** What was seen before a change of scene, as it fades over the new one. */
export class LastPicture {
  private readonly begin = tree.time;
  private readonly picture: Sprite;

  constructor(
    private readonly renderer: WebGLRenderer,
    stage: Container,
    private readonly seconds: number,
  ) {
    const { width, height } = renderer;
    const texture = RenderTexture.create({ width, height });
    renderer.render({ container: stage, target: texture });
    this.picture = new Sprite(texture);
  }

  /** False once it has faded. */
  draw(): boolean {
    const share = (tree.time - this.begin) / this.seconds;
    if (share >= 1) {
      this.picture.destroy({ texture: true, textureSource: true });
      return false;
    }
    this.picture.alpha = 1 - share;
    this.renderer.render({ container: this.picture, clear: false });
    return true;
  }
}
