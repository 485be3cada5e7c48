import { createHash } from 'node:crypto';
import { expect } from 'vitest';
import { inBrowser, journey } from './browser.ts';

journey(
  'a new player agrees, makes a role, stands in the map and writes in the chat',
  () =>
    inBrowser(async (visitor) => {
      const { page } = visitor;
      await visitor.tap('进入游戏');
      await visitor.find('请先勾选用户协议和隐私政策');
      await visitor.tap('《用户协议》');
      await visitor.tap('我知道了');
      await visitor.tap('选择服务器');
      await visitor.enter();
      expect(await page.evaluate('client.gd.player.level')).toBe(1);
      await page.evaluate('void client.uim.show(302)');
      await visitor.until('client.uim.getUI(302).x === 0');
      await visitor.tap('点击输入聊天内容');
      await page.keyboard.type('你好');
      await visitor.until("client.uim.getUI(302).txt_input.text === '你好'");
    }),
  240_000,
);

journey(
  'the page shows a window, also after a dialog of the page has had the keys and after it has lost its graphics context',
  () =>
    inBrowser(async (visitor) => {
      const { page } = visitor;
      await visitor.enter();
      await page.evaluate('void client.uim.show(749)');
      await visitor.until("client.uim.getUI(749).txt_title.text === '规则说明'");
      await page.evaluate("payOrder({ cp_trade_sn: '', money: 6 })");
      await page.keyboard.press('Escape');
      await expect.poll(() => page.locator('dialog').count()).toBe(0);
      expect(await page.evaluate('!!client.uim.getUI(749)')).toBe(true);
      const look = async () => {
        const picture = await page.screenshot({ clip: { x: 420, y: 118, width: 260, height: 76 } });
        return createHash('sha1').update(picture).digest('hex');
      };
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
  240_000,
);

journey(
  'until the first picture is drawn the page says that it loads, and what to do when that fails',
  () =>
    inBrowser(async ({ page }, { site }) => {
      await expect.poll(() => page.locator('#cover').count(), { timeout: 20_000 }).toBe(0);
      const context = await page.context().browser()?.newContext();
      const other = await context?.newPage();
      if (!other) throw new Error('no second page');
      const again = other.getByText('重新载入');
      await other.route('**/assets/index-*', (route) => route.abort());
      await other.goto(site.url);
      expect(await again.isVisible()).toBe(true);
      await other.unrouteAll();
      await other.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
      await again.click();
      await other.getByText('请开启硬件加速').waitFor();
    }),
  240_000,
);
