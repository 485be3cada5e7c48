import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import { GlobalId } from '../tables/names/global.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { BindMobileAlert } from './BindMobileAlert.ts';
import type { SpecialActivityAlert } from './invitations.ts';

const md5 = (text: string) => createHash('md5').update(text).digest('hex');
function start() {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  return { me, ...me.game };
}

test.each([
  [2, (now: number) => ['7', 'a%20b', '', `${now}`, md5(`7a b${now}key`)]],
  [26, (now: number) => ['a%20b', '7', `${now}`, md5(`1|99|a b|7|${now}|99`)]],
  [5, () => ['7', 'a%20b', '42']],
])('a phone is bound on the page of channel %i', (channel, values) => {
  const { me, cm, gd, uim } = start();
  Object.assign(cm, { supervip: { 1: { channel }, 2: { channel, phone: 'https://bind.example/{0}/{1}/{2}/{3}/{4}' } } });
  const player = { channel: String(channel), serverid: 7, username: 'a b', roleid: '42' };
  Object.assign(me.gameVars, { ...player, phoneKey: 'key', phonePartner: '99' });
  const opened: string[][] = [];
  me.page.call = (code, text) => opened.push([code, text]);
  const dialog = me.open<BindMobileAlert>(UIType.mobileBinding);
  me.tap(dialog.btn_get);
  me.find('输入内容不能为空');
  me.tap(dialog.btn_bind);
  const [, address = ''] = opened.find(([code]) => code === '1012') ?? [];
  const shown = address.split('/').slice(3);
  const now = Number(shown[channel === 2 ? 3 : 2]);
  expect(shown.slice(0, values(now).length)).toEqual(values(now));
  expect(uim.getUI(UIType.mobileBinding)).toBeUndefined();
  me.open(UIType.mobileBinding);
  gd.player.changeBindSJState(1);
  expect(uim.getUI(UIType.mobileBinding)).toBeUndefined();
});

test('the code of a bound phone brings its gift once, and closes its dialog for good', () => {
  const { me, gd, uim } = start();
  me.tap(me.open<BindMobileAlert>(UIType.mobileBinding).btn_bind);
  me.find('已打开手机绑定页面');
  const had = gd.bag.getCount(3032);
  for (let i = 0; i < 2; i++) {
    const dialog = me.open<BindMobileAlert>(UIType.mobileBinding);
    dialog.textinput.text = 'shouji888';
    me.tap(dialog.btn_get);
    me.wait(100);
    expect(!!uim.getUI(UIType.mobileBinding)).toBe(i > 0);
  }
  expect(gd.bag.getCount(3032)).toBe(had + 1);
});

test('the opening greets with its melody and goes at a touch or after five seconds, also when it was opened twice', () => {
  const { me, gd, uim, audioManager } = start();
  me.gameVars.platform = '1';
  const heard = vi.spyOn(audioManager, 'playSound');
  gd.player.waitToStart = true;
  me.open(UIType.gameStart);
  expect(heard).toHaveBeenCalledWith(1003);
  me.wait(3000);
  me.open(UIType.gameStart);
  me.wait(2100);
  expect([uim.getUI(UIType.gameStart), gd.player.waitToStart]).toEqual([undefined, false]);
  me.open(UIType.gameStart);
  // Beside the window's own size, too.
  me.game.mStage.resize(1400, 640);
  for (const type of ['pointerdown', 'pointerup']) me.pointer(type, 1390, 20);
  expect(uim.getUI(UIType.gameStart)).toBeUndefined();
});

test('the call to a special boss counts down and goes with the boss', () => {
  const { me, gd, cm, uim } = start();
  const now = Math.floor((me.server?.now ?? 0) / 1000);
  gd.activity.updateSpecialBoss(now - Number(cm.global[GlobalId.specialBossStay]?.value ?? 0) + 3);
  me.open(UIType.specialBoss);
  me.find('秒离去');
  me.wait(4000);
  expect(uim.getUI(UIType.specialBoss)).toBeUndefined();
  const { btn_agree } = me.open<SpecialActivityAlert>(UIType.specialBoss);
  me.find('0秒');
  // Out of an instance it leads only those who mean it.
  gd.arpgInst.cfgId = 41801;
  me.tap(btn_agree);
  me.find('是否离开');
  expect(uim.getUI(UIType.specialBoss)).toBeDefined();
});
