import type { Element } from '../../engine/scene/prefab/Prefab';

/** The main screen lies over the street and leaves it free to be touched. */
export function MainMenuPrefab(): Element {
  return <node name="mainMenu" edges={{ left: 0, right: 0, top: 0, bottom: 0 }} />;
}
