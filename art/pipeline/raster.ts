/*
 * Draws the svg of a picture to pixels and keeps the result in the cache. When the cache has no
 * file for it, encode draws the svg, cuts it to its ink and writes a header of sizes followed by
 * the deflated pixels. raster reads this form back whether it is new or cached, so the two must
 * agree on the order and length of the header.
 */
import { deflateSync, inflateSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '../kit/Picture';
import { cached, hashOf } from './files';
import { fontsFor } from './fonts';

/** Pixels of the atlas for one design point. */
export const SCALE = 1.5;

/** A picture in pixels, without its empty borders. */
export interface Raster {
  hash: string;
  width: number;
  height: number;
  left: number;
  top: number;
  fullWidth: number;
  fullHeight: number;
  /** Straight (not premultiplied) RGBA. */
  pixels: Uint8Array;
}

/**
 * Bytes of the header: six numbers of two bytes each, so no side may be longer than 65535 pixels.
 */
const HEADER = 12;

export async function raster(picture: Picture): Promise<Raster> {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${picture.width * SCALE}" height="${picture.height * SCALE}" viewBox="0 0 ${picture.width} ${picture.height}">${picture.svg}</svg>`;
  const trim = !picture.slice;
  // Trimming is part of the key, because one svg can be wanted both cut and whole. The path isn't,
  // so pictures with the same svg share a file.
  const hash = hashOf('1', String(trim), svg);
  const file = Buffer.from(await cached(`pictures/${hash}`, () => encode(svg, trim, picture.path)));
  // slice copies the header into a buffer of its own, since a Uint16Array can't start at an odd
  // offset of a larger one.
  const [width, height, left, top, fullWidth, fullHeight] = new Uint16Array(
    file.buffer.slice(file.byteOffset, file.byteOffset + HEADER),
  );
  return {
    hash,
    width,
    height,
    left,
    top,
    fullWidth,
    fullHeight,
    pixels: inflateSync(file.subarray(HEADER)),
  };
}

function encode(svg: string, trim: boolean, path: string): Uint8Array {
  const image = draw(svg, path);
  const { width, height, pixels } = image;
  const box = trim ? inkBox(pixels, width, height) : { left: 0, top: 0, right: width, bottom: height };
  if (!box) throw new Error(`${path}: the picture is empty`);
  const [w, h] = [box.right - box.left, box.bottom - box.top];
  const cut = Buffer.alloc(w * h * 4);
  for (let y = 0; y < h; y++) {
    const from = ((box.top + y) * width + box.left) * 4;
    cut.set(pixels.subarray(from, from + w * 4), y * w * 4);
  }
  const header = Buffer.from(new Uint16Array([w, h, box.left, box.top, width, height]).buffer);
  return Buffer.concat([header, deflateSync(straight(cut), { level: 1 })]);
}

function draw(svg: string, path: string) {
  try {
    const image = new Resvg(svg, { font: { loadSystemFonts: false, fontFiles: fontsFor(svg) } }).render();
    return { width: image.width, height: image.height, pixels: image.pixels };
  } catch (error) {
    throw new Error(`${path}: ${error}`);
  }
}

/** The rectangle that holds all ink and, where there is room, one clear pixel around it for soft edges. */
function inkBox(pixels: Uint8Array, width: number, height: number) {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      // Rows are visited from top to bottom, so the last one with ink needs no comparison.
      bottom = y + 1;
    }
  }
  // Any ink sets right to at least 1, so 0 means that every pixel is clear.
  if (right === 0) return undefined;
  return {
    left: Math.max(0, left - 1),
    top: Math.max(0, top - 1),
    right: Math.min(width, right + 1),
    bottom: Math.min(height, bottom + 1),
  };
}

function straight(pixels: Buffer): Buffer {
  for (let i = 0; i < pixels.length; i += 4) {
    const alpha = pixels[i + 3];
    // Alpha 0 would divide by zero, and at 255 the colour is already right.
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) {
      // A channel of 64 under alpha 128 was drawn as 127.5 and becomes 128. The limit catches
      // values that rounding pushed above their alpha.
      pixels[channel] = Math.min(255, Math.round((pixels[channel] * 255) / alpha));
    }
  }
  return pixels;
}
