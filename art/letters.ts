import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { cached, filesBelow, hashOf, root, writeWhole } from './pipeline/files';

const require = createRequire(import.meta.url);
const latin = require.resolve('@fontsource/baloo-2/files/baloo-2-latin-700-normal.woff2');

/** The letters of each script lie in a font of their own; Chinese has all that is left. */
const scripts = {
  korean: {
    font: '@expo-google-fonts/noto-sans-kr/700Bold/NotoSansKR_700Bold.ttf',
    has: /[\u1100-\u11ff\u3130-\u318f\uac00-\ud7af]/,
  },
  thai: {
    font: '@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf',
    has: /[\u0e00-\u0e7f]/,
  },
  chinese: { font: '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf', has: /./s },
};
type Script = keyof typeof scripts;
const scriptOf = (letter: string) =>
  (Object.keys(scripts) as Script[]).find((name) => scripts[name].has.test(letter))!;

/** Letters in one piece of the font: few enough for a quick start, enough for few requests. */
const PIECE = 350;

/**
 * Cuts the fonts down to the letters that the game's texts use. The first pieces hold those of the loading screen,
 * the others go from frequent to rare, and a browser takes only the pieces that it needs.
 */
export async function buildFonts(out: string): Promise<void> {
  const pieces = pieceLetters();
  const files = await Promise.all(pieces.map(cut));
  const rules = [face('Baloo 2', 'latin.woff2', 'U+20-17F,U+2013-2026')];
  writeWhole(join(out, 'latin.woff2'), readFileSync(latin));
  for (const [i, file] of files.entries()) {
    const name = `${scriptOf(pieces[i])}-${hashOf(file)}.woff2`;
    writeWhole(join(out, name), file);
    rules.push(face('Noto Sans SC', name, ranges(pieces[i])));
  }
  writeWhole(join(out, 'fonts.css'), rules.join('\n'));
  for (const name of readdirSync(out))
    if (!rules.join().includes(name) && name !== 'fonts.css') rmSync(join(out, name));
}

function pieceLetters(): string[] {
  const packs = filesBelow(join(root, 'assets/language/json')).map((file) =>
    JSON.parse(readFileSync(file, 'utf8')),
  );
  const table = readFileSync(join(root, 'assets/config/game/language.json'), 'utf8');
  const names = readFileSync(join(root, 'assets/config/game/UserName.json'), 'utf8');
  const loading = packs.map((pack) => JSON.stringify([pack.loading, pack.common.jiazai])).join('');
  const first = letters(loading + textsInCode());
  const known = new Set(first);
  const others = letters(JSON.stringify(packs) + table + names).filter((letter) => !known.has(letter));
  // A Thai letter and the signs above and below it must come from one file.
  const written = [...first, ...others].filter((letter) => scriptOf(letter) === 'thai');
  // Sara am is drawn as a ring and a stroke.
  const thai = [...new Set([...written, '\u0e4d', '\u0e32'])].join('');
  const pieces = [first, others].flatMap((part) =>
    (['chinese', 'korean'] as const).flatMap((script) =>
      inPieces(part.filter((letter) => scriptOf(letter) === script)),
    ),
  );
  return [...pieces, thai];
}

function inPieces(all: readonly string[]): string[] {
  const count = Math.ceil(all.length / PIECE);
  return Array.from({ length: count }, (_, i) => all.slice(i * PIECE, (i + 1) * PIECE).join(''));
}

/** Mostly messages about what went wrong: their letters can't be fetched any more when the network is gone. */
function textsInCode(): string {
  const files = filesBelow(join(root, 'src')).filter((file) => /(?<!\.test)\.tsx?$/.test(file));
  return (
    files.map((file) => readFileSync(file, 'utf8')).join('') + readFileSync(join(root, 'index.html'), 'utf8')
  );
}

/** The letters beyond Latin, the most frequent first. */
function letters(text: string): string[] {
  const counts = new Map<string, number>();
  for (const letter of text) if (letter > '\u02ff') counts.set(letter, (counts.get(letter) ?? 0) + 1);
  return [...counts].sort((a, b) => b[1] - a[1] || (a[0] < b[0] ? -1 : 1)).map(([letter]) => letter);
}

function cut(piece: string): Promise<Uint8Array> {
  return cached(`fonts/${hashOf(piece)}.woff2`, async () => {
    const { default: subsetFont } = await import('subset-font');
    return subsetFont(readFileSync(require.resolve(scripts[scriptOf(piece)].font)), piece, {
      targetFormat: 'woff2',
    });
  });
}

function face(family: string, file: string, range: string): string {
  return `@font-face{font-family:"${family}";font-weight:700;font-display:swap;src:url("${file}") format("woff2");unicode-range:${range}}`;
}

function ranges(piece: string): string {
  const codes = [...piece].map((letter) => letter.codePointAt(0)!).sort((a, b) => a - b);
  const parts: string[] = [];
  for (let i = 0, from = 0; i < codes.length; i++) {
    if (codes[i + 1] === codes[i] + 1) continue;
    const [first, last] = [codes[from].toString(16), codes[i].toString(16)];
    parts.push(`U+${first === last ? first : `${first}-${last}`}`);
    from = i + 1;
  }
  return parts.join(',');
}
