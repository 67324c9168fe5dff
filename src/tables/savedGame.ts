interface Recipe {
  readonly id: number;
  readonly isUnlock: boolean;
}

interface Chef {
  readonly id: number;
  readonly skins: readonly { readonly id: number; readonly startLevel: number }[];
}

/** What some look-ups need to know of the player. */
export interface SavedGame {
  readonly menus: readonly Recipe[];
  readonly chefs: readonly Chef[];
  readonly saveSign: { readonly isFirstRound: boolean };
}

let read = (): SavedGame => ({ menus: [], chefs: [], saveSign: { isFirstRound: true } });

/** The saved game as it stands now. */
export const savedGame = (): SavedGame => read();

/** The account model lies above the tables, so it hands them its saved game. */
export function readSavedGameFrom(source: () => SavedGame): void {
  read = source;
}
