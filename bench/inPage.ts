/*
 * Lends a browser page to a measurement and clears up afterwards, whether it succeeds or throws.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import { openBrowser, serveProject } from '../test/browser/projectServer';

/** Measures in a fresh browser, on an empty page that can import the project's modules. */
export async function inPage<T>(measure: (page: Page, browser: BrowserContext) => Promise<T>): Promise<T> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const project = await serveProject();
  const browser = await openBrowser(folder);
  try {
    const page = await browser.newPage();
    await page.goto(project.address);
    // The `await` is needed: without it `finally` would close the browser while the measurement
    // still runs.
    return await measure(page, browser);
  } finally {
    // The browser closes before its folder is deleted, since it may still write there.
    await browser.close();
    await project.close();
    rmSync(folder, { recursive: true, force: true });
  }
}
