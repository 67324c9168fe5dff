import type { MainMenu } from './MainMenu';

/** The main screen while it runs, for those that it uses itself: they can't import it. */
export const mainScreen: { running: MainMenu | null } = { running: null };
