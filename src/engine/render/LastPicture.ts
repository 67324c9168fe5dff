import { type Container, RenderTexture, Sprite, type WebGLRenderer } from 'pixi.js';
import { tree } from '../scene/SceneTree';

const blank = () => new Sprite({ texture: RenderTexture.create({ dynamic: true }), alpha: 0 });

/** What was seen before a change of scene, as it fades over the new one. */
export class LastPicture {
  private picture = blank();
  /** Takes its turn when the picture has not quite faded, and so is part of the next one. */
  private other = blank();
  private begin = 0;
  private seconds = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  keep(stage: Container, seconds: number): void {
    const { renderer } = this;
    const earlier = this.picture;
    if (earlier.alpha) [this.picture, this.other] = [this.other, earlier];
    const target = this.picture.texture;
    target.source.resize(renderer.width, renderer.height);
    renderer.render({ container: stage, target });
    if (earlier.alpha) renderer.render({ container: earlier, target, clear: false });
    this.picture.alpha = 1;
    this.begin = tree.time;
    this.seconds = seconds;
  }

  draw(): void {
    const { picture } = this;
    if (!picture.alpha) return;
    picture.alpha = Math.max(0, 1 - (tree.time - this.begin) / this.seconds);
    this.renderer.render({ container: picture, clear: false });
  }

  end(): void {
    this.picture.alpha = 0;
  }
}
