import type { TestProject } from 'vitest/node';
import { serveGame } from './builtGame';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built game is served. */
    game: string;
  }
}

/** Builds the game once for all tests in the browser. */
export default async function setup({ provide }: TestProject): Promise<() => Promise<void>> {
  const game = await serveGame();
  provide('game', game.address);
  return game.close;
}
