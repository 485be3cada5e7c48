import { expect, test } from 'vitest';
import { inBrowser } from './browser.ts';

test(
  'the page shows a window, also after it has lost its graphics context',
  () =>
    inBrowser(async (page) => {
      await page.evaluate('void client.uim.show(749)');
      await page.waitForFunction("client.uim.getUI(749).txt_title.text === '规则说明'");
      const look = async () => (await page.screenshot({ clip: { x: 400, y: 100, width: 300, height: 300 } })).toString('base64');
      // Until all pictures are there.
      const still = async () => (await look()) === (await page.waitForTimeout(300).then(look));
      await expect.poll(still, { timeout: 20_000 }).toBe(true);
      const before = await look();
      await page.evaluate(`{
      const tool = document.querySelector('canvas').getContext('webgl2').getExtension('WEBGL_lose_context');
      tool.loseContext();
      setTimeout(() => tool.restoreContext(), 300);
    }`);
      await expect.poll(look, { timeout: 20_000, interval: 300 }).not.toBe(before);
      await expect.poll(look, { timeout: 20_000, interval: 300 }).toBe(before);
    }),
  60_000,
);
