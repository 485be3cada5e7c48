import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

test('the server’s texts: gains, refusals, a question with one button, a second line on the touch layout only', () => {
  const me = new Client();
  const server = me.game.net.NoticeModel.ins();
  server.sendNotif(7001, "<font color='#01f801'>获得</font> 精铁");
  server.sendNotif(7002, '等级不足');
  server.sendNotif(7005, '背包已满');
  server.sendNotif(7004, '即将维护');
  me.wait(300);
  expect(me.texts).toEqual(expect.arrayContaining(['获得 精铁', '等级不足', '背包已满', '即将维护', '提示', '确定']));
  me.wait(3000);
  expect(me.texts).not.toContain('等级不足');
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
