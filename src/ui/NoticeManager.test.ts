import { expect, test } from 'vitest';
import { Client, SAMPLES } from '../../test/client.ts';
import { Channel } from '../data/ChatData.ts';
import { UIType } from './uiTypes.ts';

test('the server’s texts: the newest takes the place of the last, a question has one button, one more line comes on the touch layout only', () => {
  const me = new Client();
  const server = me.game.net.NoticeModel.ins();
  const texts = { 7001: '购买成功', 7002: '等级不足', 7005: '背包已满' };
  for (const [id, text] of Object.entries(texts)) {
    server.sendNotif(Number(id) as 7001, text);
    me.wait(20);
    expect(me.texts).toEqual([text]);
  }
  me.wait(3500);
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
  expect(me.texts).toEqual(expect.arrayContaining(['起始镇乱战剩余时间：\n01:05', '神魔大战即将开始：\n05:00']));
  const [first, second] = ['起始镇乱战', '神魔大战'].map((text) => me.find(text).getBounds());
  expect(second?.bottom).toBeLessThanOrEqual(first?.top ?? 0);
  ncm.hidekfyjTime();
  me.wait(66_000);
  expect(me.texts.some((text) => /乱战|大战/.test(text))).toBe(false);
});

test('calls to all servers: three stand one above the other, the fourth waits for the first to go', () => {
  const me = new Client();
  const { ncm } = me.game;
  // They come together, also after an announcement.
  ncm.announce(5, '开服公告');
  for (const text of ['一', '二', '三', '四']) ncm.showKuafuAnnouce({ type: 8, content: text });
  me.wait(4700);
  const height = (text: string) => me.find(text).getGlobalPosition().y;
  me.wait(300);
  expect(me.texts).toEqual(['一', '二', '三']);
  expect([height('三') - height('二'), height('三') - height('一')]).toEqual([60, 120]);
  me.wait(9300);
  expect(me.texts).toEqual(['一', '二', '三']);
  me.wait(120);
  expect(me.texts).toEqual(['四']);
});

test('gains float over the bare main screen only; the chat keeps them all', () => {
  const me = new Client();
  me.enter();
  const { ncm, gd, uim, tipsManager, npcDialogManager } = me.game;
  const floating = () => me.texts.filter((text) => text.startsWith('获得'));
  const open: Record<string, [open: () => void, close: () => void]> = {
    window: [() => me.open(SAMPLES), () => uim.hide(SAMPLES)],
    tooltip: [() => tipsManager.showTips(SAMPLES), () => tipsManager.closeTip()],
    talk: [() => npcDialogManager.showTips(SAMPLES), () => npcDialogManager.closeTip()],
  };
  for (const [name, [begin, end]] of Object.entries(open)) {
    ncm.mention(['获得 金币', '获得 兽魂']);
    me.wait(400);
    expect(floating()).toHaveLength(2);
    begin();
    me.wait(120);
    ncm.mention(`获得 ${name}`);
    me.wait(400);
    expect([name, floating()]).toEqual([name, []]);
    end();
    me.wait(400);
    expect([name, floating()]).toEqual([name, []]);
  }
  const kept = (channel: number) => gd.chat.chatMsgDic[channel]?.map(({ content }) => content).filter((text) => text.startsWith('获得'));
  expect(kept(Channel.system)).toEqual(Object.keys(open).flatMap((name) => ['获得 金币，获得 兽魂', `获得 ${name}`]));
  expect(kept(Channel.all)).toEqual([]);
});

test('in a window a tap is answered by what came, not by what was handed in, and by nothing that a new window shows', () => {
  const me = new Client();
  me.enter();
  const { ncm, uim } = me.game;
  const window = me.open(SAMPLES);
  const floating = () => me.texts.filter((text) => text.startsWith('获得'));
  const gain = () => {
    me.tap(window);
    ncm.gain(['获得 金币', '获得 兽魂', '获得 火种', '获得 金砂'], ['消耗 铜手镯']);
    me.wait(100);
  };
  gain();
  expect(floating()).toEqual(['获得 金币，获得 兽魂，获得 火种等4件']);
  uim.show(UIType.rewards);
  me.wait(100);
  expect(floating()).toEqual([]);
});

test('an answer stands above the finger that asked, else on the lower edge of the window', () => {
  const me = new Client();
  me.enter();
  const { ncm, mStage } = me.game;
  const answer = (text: string) => {
    ncm.err(text);
    me.wait(300);
    return me.find(text).getBounds();
  };
  for (const [x, y] of [
    [500, 300],
    [mStage.stageWidth - 4, mStage.stageHeight - 4],
  ] as const) {
    me.pointer('pointerdown', x, y);
    me.pointer('pointerup', x, y);
    me.wait(1500);
    const { left, right, bottom } = answer('元宝不足');
    expect([left < x, right < mStage.stageWidth, bottom < y - 20, bottom > y - 80]).toEqual([true, true, true, true]);
  }
  const window = me.open(SAMPLES);
  mStage.key('keydown', { key: 'a', keyCode: 65, ctrlKey: false, shiftKey: false });
  const { left, right, top, bottom } = answer('等级不足');
  const edge = window.y + window.height;
  const middle = window.x + window.width / 2;
  expect([left < middle, right > middle]).toEqual([true, true]);
  expect([top < edge, bottom > edge]).toEqual([true, true]);
  expect(me.texts).not.toContain('元宝不足');
});

test('an answer of several lines stands still until it is read', () => {
  const me = new Client();
  me.enter();
  const list = ['铜手镯 *1', '草编腰带 *2', '麻布鞋 *2', '骨牙项链 *2'].map((piece) => `<font color='#ff8070'>消耗</font> ${piece}`);
  me.game.ncm.err(`获得 金币 *18000，${list.join('，')}`);
  me.wait(300);
  const { left } = me.find('麻布鞋').getBounds();
  me.wait(5000);
  expect(me.find('麻布鞋').getBounds().left).toBe(left);
});

test('what the server says stands at the finger only while it answers what the tap has asked; the chat keeps the rest', () => {
  const me = new Client();
  me.enter();
  const { gd, net } = me.game;
  const said = (text: string) => {
    net.NoticeModel.ins().sendNotif(7001, text);
    me.wait(300);
    const { left, right, top, bottom } = me.find(text).getBounds();
    return left < 400 && right > 400 && top < 500 && bottom > 400;
  };
  me.wait(500);
  me.pointer('pointerdown', 400, 500);
  me.pointer('pointerup', 400, 500);
  expect(said('您已成为队长')).toBe(false);
  net.GroupModel.ins().ask();
  expect(said('申请已发出')).toBe(true);
  expect(said('您已被请离队伍')).toBe(false);
  expect(gd.chat.own.map(({ content }) => content)).toEqual(['您已成为队长', '您已被请离队伍']);
});

test('a banner waits for a window whose title has its place', () => {
  const me = new Client();
  me.enter();
  const window = me.open(SAMPLES);
  window.y = 5;
  me.game.ncm.announce(5, '风起');
  me.wait(6000);
  expect(me.texts).not.toContain('风起');
  me.game.uim.hide(SAMPLES);
  me.wait(400);
  expect(me.texts).toContain('风起');
  me.open(SAMPLES).y = 5;
  me.wait(100);
  expect(me.texts).not.toContain('风起');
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
