import type { PrefabChunks } from '../engine/services/ResourceLoader';

/** The code of each bundle: a chunk of its own, loaded with the bundle. */
export const chunks: PrefabChunks = {
  resources: () => import('./resources'),
  home: () => import('./home'),
  game: () => import('./game'),
  maps: () => import('./maps'),
};
