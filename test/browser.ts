// The built page in a real browser, for journeys: opened, handed over, closed; any error on the way fails the test.
import { fileURLToPath } from 'node:url';
import { chromium, type Page } from 'playwright-core';
import { expect } from 'vitest';
import { serve } from '../sandbox/server.ts';

const FLAGS =
  '--disable-quic --no-first-run --disable-background-networking --disable-component-update --disable-sync --use-gl=angle --use-angle=swiftshader --enable-unsafe-swiftshader';

export async function inBrowser(journey: (page: Page) => Promise<void>): Promise<void> {
  const site = await serve({ port: 0, dist: fileURLToPath(new URL('../dist', import.meta.url)) });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium', args: FLAGS.split(' ') });
  try {
    const page = await browser.newPage({ viewport: { width: 1136, height: 640 } });
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
    await page.goto(`${site.url}?debug=1`);
    await page.waitForFunction("window.client && 'lang' in client.cm");
    await journey(page);
    expect(errors).toEqual([]);
  } finally {
    await browser.close();
    site.close();
  }
}
