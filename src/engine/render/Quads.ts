import { Mesh, MeshGeometry, type Texture } from 'pixi.js';

/** Several cut-outs of one page as a single drawing: one entry of a batch where sprites would be many. */
export class Quads extends Mesh {
  readonly corners: Float32Array;
  private readonly uvs: Float32Array;

  constructor(page: Texture, count: number) {
    const indices = new Uint32Array(count * 6);
    for (let i = 0; i < count; i++)
      indices.set(
        [0, 1, 2, 0, 2, 3].map((corner) => corner + i * 4),
        i * 6,
      );
    const corners = new Float32Array(count * 8);
    const uvs = new Float32Array(count * 8);
    const geometry = new MeshGeometry({ positions: corners, uvs, indices });
    geometry.batchMode = 'batch';
    super({ geometry, texture: page });
    this.corners = geometry.positions;
    this.uvs = geometry.uvs;
  }

  /** Shows a part of the page, in pixels, in one quad. */
  cut(quad: number, x: number, y: number, width: number, height: number): void {
    const { pixelWidth, pixelHeight } = this.texture.source;
    const left = x / pixelWidth;
    const top = y / pixelHeight;
    const right = (x + width) / pixelWidth;
    const bottom = (y + height) / pixelHeight;
    this.uvs.set([left, top, right, top, right, bottom, left, bottom], quad * 8);
  }

  /** Call after the corners were written. */
  moved(): void {
    this.onViewUpdate();
  }
}
