import { readdirSync } from 'node:fs';
import type { Figure } from './kit/Figure';
import type { Picture } from './kit/Picture';

interface ArtModule {
  /** Portraits are drawn from the figures, so that both show the same person. */
  pictures?: (figures: Figure[]) => Picture[];
  figures?: () => Figure[];
}

/** Everything drawn: each file in pictures/ and figures/ that exports `pictures` or `figures` takes part. */
export async function allArt(): Promise<{ pictures: Picture[]; figures: Figure[] }> {
  const pictures: Picture[] = [];
  const figures: Figure[] = [];
  for (const folder of ['figures', 'pictures']) {
    const files = readdirSync(new URL(folder, import.meta.url)).filter(
      (file) => file.endsWith('.ts') && !file.endsWith('.test.ts'),
    );
    for (const file of files.sort()) {
      const module: ArtModule = await import(new URL(`${folder}/${file}`, import.meta.url).href);
      pictures.push(...(module.pictures?.(figures) ?? []));
      figures.push(...(module.figures?.() ?? []));
    }
  }
  return { pictures: [...pictures, ...figures.flatMap((figure) => figure.pictures)], figures };
}
