/*
 * Chooses the font files with which the letters of an svg are drawn. fontsFor looks at the text
 * elements and returns up to two paths. The Latin font passes through unpacked, which lets
 * unpackWoff rebuild it as a plain font when the cache lacks it, while the Chinese one is used
 * straight from its package.
 */
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { inflateSync } from 'node:zlib';
import { cache, writeWhole } from './files';

const require = createRequire(import.meta.url);
const chinese = require.resolve('@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf');
const latin = require.resolve('@fontsource/baloo-2/files/baloo-2-latin-800-normal.woff');

/** The font files that the letters of an svg need; none for a picture without text. */
export function fontsFor(svg: string): string[] {
  const text = [...svg.matchAll(/<text[^>]*>([^<]*)</g)].map((match) => match[1]).join('');
  if (!text) return [];
  // '街' is U+8857 and brings in the Chinese font as well; 'Ab' stays below U+0250 and needs the
  // Latin one alone.
  return /[\u0250-\uffff]/.test(text) ? [unpacked(latin), chinese] : [unpacked(latin)];
}

/** The renderer reads plain fonts only, so a WOFF is unpacked once: each of its tables is deflated by itself. */
function unpacked(woff: string): string {
  const target = join(cache, 'fonts', `${woff.slice(woff.lastIndexOf('/') + 1, -'.woff'.length)}.otf`);
  if (!existsSync(target)) writeWhole(target, unpackWoff(readFileSync(woff)));
  return target;
}

function unpackWoff(woff: Buffer): Buffer {
  const count = woff.readUInt16BE(12);
  const header = Buffer.alloc(12 + count * 16);
  // With 10 tables the power is 3, and the three search fields become 128, 3 and 32.
  const power = Math.floor(Math.log2(count));
  woff.copy(header, 0, 4, 8);
  header.writeUInt16BE(count, 4);
  header.writeUInt16BE(16 * 2 ** power, 6);
  header.writeUInt16BE(power, 8);
  header.writeUInt16BE(16 * (count - 2 ** power), 10);

  const tables: Buffer[] = [];
  let offset = header.length;
  for (let i = 0; i < count; i++) {
    const entry = 44 + i * 20;
    const [from, packed, size, checksum] = [4, 8, 12, 16].map((at) => woff.readUInt32BE(entry + at));
    const bytes = woff.subarray(from, from + packed);
    // Tables start at multiples of four, so one of 10 bytes takes 12, padded with zeros; its
    // record still gives 10.
    const table = Buffer.alloc(Math.ceil(size / 4) * 4);
    // A table that deflating didn't shorten is stored plain, and inflating it would fail.
    table.set(packed < size ? inflateSync(bytes) : bytes);
    tables.push(table);
    woff.copy(header, 12 + i * 16, entry, entry + 4);
    [checksum, offset, size].forEach((value, at) => {
      header.writeUInt32BE(value, 12 + i * 16 + 4 + at * 4);
    });
    offset += table.length;
  }
  return Buffer.concat([header, ...tables]);
}
