import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FuliPop } from './FuliPop.ts';
import type { FuliPopSign } from './FuliPopSign.ts';
import type { GMChangeCareer } from './GMChangeCareer.ts';
import type { InviteCodePop } from './InviteCodePop.ts';
import type { FuliPopSuperMember } from './superMembers.ts';

function play() {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  return { me, ...me.game };
}

test('the day is signed on any client; the invitation code comes when it is asked for', () => {
  const { me, gd, uim } = play();
  const window = me.open<FuliPop>(UIType.welfare);
  const page = window.page as FuliPopSign;
  me.wait(50);
  const days = gd.fuli.qiandaoDay;
  me.tap(page.btn_checkin);
  me.wait(100);
  expect([gd.fuli.qiandaoDay, page.btn_checkin.label, gd.fuli.signable]).toEqual([days + 1, '今日已签', 0]);

  const early = me.open<InviteCodePop>(UIType.invitationCode);
  expect(early.btn_copy.visible).toBe(false);
  uim.hide(UIType.invitationCode);
  me.tap(window.btn_invite);
  me.wait(100);
  const told = uim.getUI(UIType.invitationCode) as InviteCodePop;
  expect([told.txt_jhm.text, told.btn_copy.visible]).toEqual([expect.stringMatching(/^CG\w{6}/), true]);
});

test.each([
  { paid: 8, number: '2#CG888', shows: '您当前还需充值200灵符，即可显示客服号', copies: false },
  { paid: 10, number: '2#CG888', shows: '客服：CG888', copies: true },
  { paid: 10, number: '1#翠谷镇', shows: '公众号：翠谷镇', copies: false },
  { paid: 8, number: '4#code', shows: '即可显示二维码', copies: false },
  { paid: 10, number: '5#code#扫一扫#https://example.com/', shows: '扫一扫', copies: false },
])('with $paid paid the contact $number shows "$shows"', ({ paid, number, shows, copies }) => {
  const { me, gd, cm } = play();
  Object.assign(cm, { supervip: { 1: { channel: 0, money: 1000, number } } });
  const page = me.open<FuliPop>(UIType.welfare, new UIData(undefined, 3)).page as FuliPopSuperMember;
  gd.recharge.setAccount({ allChargeState: paid, RechargeCnt: 1, dayTotalRecharge: 0, offerEnds: 0 });
  me.wait(50);
  me.find(shows);
  expect([page.btn_copyJV.visible, page.btn_tj.visible]).toEqual([copies, number.startsWith('5')]);
});

test('a career is changed at once, the next change has to wait', () => {
  const { me, gd } = play();
  const window = me.open<GMChangeCareer>(UIType.careerChange);
  me.wait(50);
  expect([window.btn_career0.label, window.btn_career1.label, window.txt_times.text]).toEqual(['转职法师', '转职道士', '3次']);
  me.tap(window.btn_career0);
  me.wait(500);
  expect([gd.player.career, window.txt_career.text, window.txt_times.text]).toEqual([
    2,
    '法师',
    expect.stringMatching(/^2次 \((10:00|09:59)\)$/),
  ]);
  // Also the line over the own head.
  expect(me.game.emIns.firstPlayer?.fighterObject.career).toBe(2);
  me.tap(window.btn_career1);
  me.find('还在冷却中！');
  me.wait(600_000);
  expect(window.txt_times.text).toBe('2次');
});
