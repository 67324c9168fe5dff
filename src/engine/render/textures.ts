import { ImageSource, Rectangle, Texture, TextureSource, type WebGLRenderer } from 'pixi.js';
import { fetchFile } from '../services/fetchFile';
import type { AtlasPage, SpriteFrame } from '../services/pictures';

const sources = new WeakMap<AtlasPage, TextureSource>();
const pages = new WeakMap<AtlasPage, Texture>();
const textures = new WeakMap<SpriteFrame, Texture>();
const grays = new WeakMap<SpriteFrame, Texture>();

/** Rows of a page that go to the graphics card at once: a whole page would hold up the game. */
const strip = 256;
/** Milliseconds after which a frame has its turn. */
const longestTurn = 6;

let renderer: WebGLRenderer | null = null;

/** Pages that load from now on go to this renderer's graphics card before anything is drawn from them. */
export function sendPagesTo(target: WebGLRenderer): void {
  renderer = target;
}

export async function loadPage(page: AtlasPage): Promise<void> {
  const answer = await fetchFile(page.url);
  const source = pageSource(page);
  const image = await createImageBitmap(await answer.blob(), { premultiplyAlpha: 'premultiply' });
  const goesInStrips = page.isLate && renderer?.context.webGLVersion === 2;
  // Still empty, it only takes its room there.
  if (goesInStrips) renderer!.texture.initSource(source);
  source.resource = image;
  source.uploadMethodId = 'image';
  if (goesInStrips) return sendStrips(source, image, renderer!);
  source.update();
  renderer?.texture.initSource(source);
}

/** The player is already at play. */
async function sendStrips(
  source: TextureSource,
  image: ImageBitmap,
  { gl, texture }: WebGLRenderer,
): Promise<void> {
  const { width, height } = image;
  let begin = performance.now();
  for (let top = 0; top < height; top += strip) {
    // Binding does nothing where it is bound already, even if another place is the active one by now.
    texture.bind(Texture.EMPTY);
    texture.initSource(source);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
    const rows = Math.min(strip, height - top);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, top, width, rows, gl.RGBA, gl.UNSIGNED_BYTE, image);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    if (performance.now() - begin < longestTurn) continue;
    await new Promise((resolve) => setTimeout(resolve));
    begin = performance.now();
  }
}

/** Until its picture has come the page is blank, and what is drawn from it appears by itself. */
function pageSource(page: AtlasPage): TextureSource {
  let source = sources.get(page);
  if (!source) {
    const { width, height, scale } = page;
    source = new TextureSource({
      width: width / scale,
      height: height / scale,
      resolution: scale,
      alphaMode: 'premultiplied-alpha',
    });
    sources.set(page, source);
  }
  return source;
}

/** The whole page, for drawings whose parts lie all over it. */
export function pageTexture(page: AtlasPage): Texture {
  let texture = pages.get(page);
  if (!texture) {
    texture = new Texture({ source: pageSource(page) });
    pages.set(page, texture);
  }
  return texture;
}

export function textureOf(frame: SpriteFrame): Texture {
  let texture = textures.get(frame);
  if (!texture) {
    texture = cut(frame, pageSource(frame.page), frame.x, frame.y);
    textures.set(frame, texture);
  }
  return texture;
}

/** The picture without its colours, made once: a filter would cost a pass each time it is drawn. */
export function grayTextureOf(frame: SpriteFrame): Texture {
  // The colours of a picture that has not come yet can't be taken away.
  if (!pageSource(frame.page).resource) return textureOf(frame);
  let texture = grays.get(frame);
  if (!texture) {
    const { x, y, cutWidth, cutHeight, page } = frame;
    const canvas = new OffscreenCanvas(cutWidth, cutHeight);
    // In plain memory, where it is read from at once, and stays when the device takes the graphics away.
    const context = canvas.getContext('2d', { willReadFrequently: true })!;
    context.drawImage(
      pageSource(page).resource as ImageBitmap,
      x,
      y,
      cutWidth,
      cutHeight,
      0,
      0,
      cutWidth,
      cutHeight,
    );
    const image = context.getImageData(0, 0, cutWidth, cutHeight);
    const { data } = image;
    for (let i = 0; i < data.length; i += 4) {
      const light = 0.3 * data[i] + 0.59 * data[i + 1] + 0.11 * data[i + 2];
      data[i] = data[i + 1] = data[i + 2] = light;
    }
    context.putImageData(image, 0, 0);
    const source = new ImageSource({
      resource: canvas.transferToImageBitmap(),
      resolution: page.scale,
      alphaMode: 'premultiply-alpha-on-upload',
    });
    texture = cut(frame, source, 0, 0);
    grays.set(frame, texture);
  }
  return texture;
}

function cut(frame: SpriteFrame, source: ImageSource, x: number, y: number): Texture {
  const { scale } = frame.page;
  const width = frame.cutWidth / scale;
  const height = frame.cutHeight / scale;
  const [left, top, right, bottom] = frame.slice ?? [0, 0, 0, 0];
  return new Texture({
    source,
    frame: new Rectangle(x / scale, y / scale, width, height),
    orig: new Rectangle(0, 0, frame.width, frame.height),
    trim: new Rectangle(frame.offsetX / scale, frame.offsetY / scale, width, height),
    defaultBorders: { left, top, right, bottom },
  });
}
