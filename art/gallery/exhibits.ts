import type { BundleIndex } from '../../src/engine/services/BundleIndex';
import { skeleton } from '../../src/engine/services/skeletons';

/** What one card of the gallery shows. */
export interface Exhibit {
  kind: 'picture' | 'figure' | 'sound';
  bundle: string;
  path: string;
  /** Of a figure: what it plays. */
  animation?: string;
  /** What the search looks through. */
  text: string;
}

/** The page's views by name, each with the search that makes it. */
export const views = {
  Loading: 'resources texture/',
  Interface: 'home texture/',
  Screens: 'game texture/',
  Street: 'maps texture/',
  Figures: 'spine/',
  'Parts of figures': 'figure/',
  Sounds: 'sound',
};

/** Everything in a bundle that can be seen or heard; figures once for each animation. */
export function exhibitsOf(bundle: string, { frames, data, sounds }: BundleIndex): Exhibit[] {
  const exhibit = (kind: Exhibit['kind'], path: string, animation?: string): Exhibit => {
    return { kind, bundle, path, animation, text: [kind, bundle, path, animation].join(' ').toLowerCase() };
  };
  return [
    ...Object.keys(frames).map((path) => exhibit('picture', path)),
    ...Object.keys(data)
      .filter((path) => path.startsWith('spine/'))
      .flatMap((path) =>
        Object.keys(skeleton(path)?.animations ?? {}).map((name) => exhibit('figure', path, name)),
      ),
    ...Object.keys(sounds).map((path) => exhibit('sound', path)),
  ];
}

/** Those that hold every word of the search. */
export function search(exhibits: Exhibit[], words: string): Exhibit[] {
  const wanted = words.toLowerCase().split(/\s+/);
  return exhibits.filter(({ text }) => wanted.every((word) => text.includes(word)));
}
