import { createHash } from 'node:crypto';
import { expect, vi } from 'vitest';
import { journey, PATIENCE } from './browser.ts';

journey('a new player agrees, makes a role, stands in the map and writes in the chat', async (visitor) => {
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
});

journey(
  'the page shows a window, also after a dialog of the page has had the keys and after it has lost its graphics context',
  async (visitor) => {
    const { page } = visitor;
    await visitor.enter();
    await page.evaluate('void client.uim.show(749)');
    await visitor.until("client.uim.getUI(749).txt_title.text === '规则说明'");
    await page.evaluate("payOrder({ cp_trade_sn: '', money: 6 })");
    await page.keyboard.press('Escape');
    await vi.waitFor(async () => expect(await page.locator('dialog').count()).toBe(0), PATIENCE);
    expect(await page.evaluate('!!client.uim.getUI(749)')).toBe(true);
    await page.evaluate('void client.uim.hide(749)');
    await visitor.until('client.emIns.firstPlayer.animal.complete');
    // From here on nothing moves, and nobody tells of anything.
    await page.evaluate('void (client.netManager.disconnect(), (client.clock.step = () => {}))');
    const look = async () => {
      const picture = await page.screenshot();
      return createHash('sha1').update(picture).digest('hex');
    };
    // Until all pictures are there.
    const still = async () => (await look()) === (await page.waitForTimeout(300).then(look));
    await vi.waitFor(async () => expect(await still()).toBe(true), PATIENCE);
    const before = await look();
    await page.evaluate(`{
      const tool = document.querySelector('canvas').getContext('webgl2').getExtension('WEBGL_lose_context');
      tool.loseContext();
      setTimeout(() => tool.restoreContext(), 300);
    }`);
    await vi.waitFor(async () => expect(await look()).not.toBe(before), PATIENCE);
    await vi.waitFor(async () => expect(await look()).toBe(before), PATIENCE);
  },
);

journey('until the first picture is drawn the page says that it loads, and what to do when that fails', async ({ page }, { site }) => {
  await vi.waitFor(async () => expect(await page.locator('#cover').count()).toBe(0), PATIENCE);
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
});
