import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { expect, test } from 'vitest';
import { serve } from '../sandbox/server.ts';

test('the page opens and shows a window', async () => {
  const site = await serve({ port: 0, dist: fileURLToPath(new URL('../dist', import.meta.url)) });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: '--disable-quic --no-first-run --disable-background-networking --disable-component-update --disable-sync --use-gl=angle --use-angle=swiftshader --enable-unsafe-swiftshader'.split(
      ' ',
    ),
  });
  try {
    const page = await browser.newPage({ viewport: { width: 1136, height: 640 } });
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(String(error)));
    page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
    await page.goto(`${site.url}?debug=1`);
    await page.waitForFunction("window.client && 'lang' in client.cm");
    await page.evaluate('void client.uim.show(749)');
    await page.waitForFunction("client.uim.getUI(749).txt_title.text === '规则说明'");
    expect(errors).toEqual([]);
  } finally {
    await browser.close();
    site.close();
  }
}, 60_000);
