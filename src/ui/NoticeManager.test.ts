import { expect, test } from 'vitest';
import { Client, SAMPLES } from '../../test/client.ts';

test('the server’s texts: gains, refusals, a question with one button, one more line on the touch layout only', () => {
  const me = new Client();
  const server = me.game.net.NoticeModel.ins();
  server.sendNotif(7001, "<font color='#01f801'>获得</font> 精铁");
  server.sendNotif(7002, '等级不足');
  server.sendNotif(7005, '背包已满');
  me.wait(600);
  expect(me.texts).toEqual(expect.arrayContaining(['获得 精铁', '等级不足', '背包已满']));
  me.wait(3000);
  expect(me.texts).toEqual([]);
  server.sendNotif(7004, '即将维护');
  expect(me.texts).toEqual(expect.arrayContaining(['即将维护', '提示', '确定']));
  me.tap('确定');
  expect(me.game.clock.pending).toBe(0);

  const desktop = new Client();
  desktop.capability.mobileUI = false;
  desktop.game.ncm.err2('背包已满');
  expect(desktop.texts).toEqual([]);
});

test('a countdown stands until its event begins or is called off', () => {
  const me = new Client();
  me.enter();
  const { ncm, gd, clock } = me.game;
  ncm.showOstelTime((gd.serv.servertime + clock.now) / 1000 + 65);
  ncm.showkfyjTime();
  expect(me.texts).toEqual(expect.arrayContaining(['新手村活动倒计时：\n01:05', '跨服活动即将开始：\n05:00']));
  const [first, second] = ['新手村活动', '跨服活动'].map((text) => me.find(text).getBounds());
  expect(second?.top).toBeGreaterThanOrEqual(first?.bottom ?? 0);
  ncm.hidekfyjTime();
  me.wait(66_000);
  expect(me.texts.some((text) => text.includes('活动'))).toBe(false);
});

test('a refusal that can still be read isn’t said again', () => {
  const me = new Client();
  const { ncm } = me.game;
  for (const text of ['背包已满', '背包已满', '等级不足', '背包已满']) ncm.err(text);
  me.wait(1000);
  expect(me.texts.sort()).toEqual(['等级不足', '背包已满'].sort());
  me.wait(3000);
  ncm.err('背包已满');
  expect(me.texts).toContain('背包已满');
});

test('calls to all servers: three stand one above the other, the fourth waits for the first to go', () => {
  const me = new Client();
  const { ncm } = me.game;
  for (const text of ['一', '二', '三', '四']) ncm.showKuafuAnnouce({ type: 8, content: text });
  const height = (text: string) => me.find(text).getGlobalPosition().y;
  me.wait(300);
  expect(me.texts).toEqual(['一', '二', '三']);
  expect([height('三') - height('二'), height('三') - height('一')]).toEqual([60, 120]);
  me.wait(9300);
  expect(me.texts).toEqual(['一', '二', '三']);
  me.wait(120);
  expect(me.texts).toEqual(['四']);
});

test('notices stand beside whatever is open, one at a time, and leave no refusal out', () => {
  const me = new Client();
  me.enter();
  const { ncm, uim, mStage } = me.game;
  const window = me.open(SAMPLES);
  const heightOf = (text: string) => me.find(text).getGlobalPosition().y;
  const gains = Array.from({ length: 30 }, (_, i) => `获得 ${i}`);
  const seen = () => ['消耗 铜钱', '元宝不足', '等级不足'].filter((text) => me.texts.includes(text));
  ncm.show('消耗 铜钱');
  ncm.err('元宝不足');
  ncm.err('等级不足');
  ncm.show(gains);
  me.wait(300);
  expect(seen()).toEqual(['等级不足']);
  expect(heightOf('等级不足')).toBeGreaterThanOrEqual(window.y + window.height);
  me.wait(1200);
  expect(seen()).toEqual(['元宝不足']);

  window.y = mStage.stageHeight - window.height;
  me.wait(200);
  expect(heightOf('元宝不足')).toBeLessThan(window.y);
  window.scale.set(mStage.stageHeight / window.height);
  window.y = 0;
  me.wait(200);
  const title = heightOf('元宝不足');
  expect([title > 0, title < 52 * window.scaleY]).toEqual([true, true]);
  ncm.announce(4, '天下太平');
  me.wait(200);
  expect(heightOf('元宝不足') - heightOf('天下太平')).toBeGreaterThanOrEqual(30);
  uim.hide(SAMPLES);
  me.wait(1500);
  expect(me.texts.filter((text) => text.startsWith('获得')).length).toBeGreaterThan(1);
});

test('banners come one at a time, and not while somebody calls', () => {
  const me = new Client();
  const { ncm } = me.game;
  const seen = () => {
    me.wait(300);
    return me.texts;
  };
  ncm.showKuafuAnnouce({ type: 8, content: '呼叫' });
  ncm.announce(6, '甲');
  ncm.announce(7, '乙');
  expect(seen()).toEqual(['呼叫']);
  me.wait(9600);
  expect(seen()).toEqual(['甲']);
  me.wait(4500);
  expect(seen()).toEqual(['乙']);
  me.wait(5500);
  expect(me.game.clock.pending).toBe(0);
});

test('an announcement leaves the window in use alone', () => {
  const me = new Client();
  me.enter();
  const { ncm } = me.game;
  ncm.announce(5, '风起');
  me.wait(500);
  const place = () => me.find('风起').getBounds();
  const before = place().y;
  const window = me.open(SAMPLES);
  me.wait(200);
  expect(place().bottom).toBeLessThanOrEqual(window.y);
  me.game.uim.hide(SAMPLES);
  me.wait(200);
  expect(place().y).toBe(before);
});
