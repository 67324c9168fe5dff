import { defineConfig } from 'vitest/config';

/** Journeys in a real browser: slower, and they need Chromium. */
export default defineConfig({
  test: {
    include: ['test/browser/**/*.test.ts'],
    globalSetup: 'test/browser/setup.ts',
    testTimeout: 60_000,
    hookTimeout: 60_000,
  },
});
