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
    /** One that has not quite faded yet. */
    earlier: LastPicture | null,
  ) {
    const { width, height } = renderer;
    const target = RenderTexture.create({ width, height });
    renderer.render({ container: stage, target });
    if (earlier) {
      renderer.render({ container: earlier.picture, target, clear: false });
      earlier.end();
    }
    this.picture = new Sprite(target);
  }

  /** False once it has faded. */
  draw(): boolean {
    const share = (tree.time - this.begin) / this.seconds;
    if (share >= 1) {
      this.end();
      return false;
    }
    this.picture.alpha = 1 - share;
    this.renderer.render({ container: this.picture, clear: false });
    return true;
  }

  private end(): void {
    this.picture.destroy({ texture: true, textureSource: true });
  }
}
