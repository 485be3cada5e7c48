import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { SettingId } from '../data/settings.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { H5HeroCtrl } from './H5HeroCtrl.ts';

function start() {
  const me = new Client();
  me.enterVeteran();
  const { gd, uim } = me.game;
  const callsItself = (state: number) => gd.player.changeSetting({ id: SettingId.callHero, state, state1: 0, value: 0, value2: 0 });
  callsItself(0);
  me.open(UIType.mainScreen);
  me.wait(100);
  return { me, gd, callsItself, strip: uim.getUI<H5HeroCtrl>(UIType.heroStrip) as H5HeroCtrl };
}

test('the hero is called out, taken back after a while, and comes again by itself when that is wanted', () => {
  const { me, gd, callsItself, strip } = start();
  const button = () => [strip.btn_sure.label, strip.btn_sure.enabled];
  expect(button()).toEqual(['召唤', true]);
  me.tap(strip.btn_sure);
  me.wait(100);
  expect([gd.hero.fightstate, ...button()]).toEqual([true, '收回(2)', false]);
  me.wait(2000);
  me.tap(strip.btn_sure);
  me.wait(100);
  expect([gd.hero.fightstate, ...button()]).toEqual([false, expect.stringMatching(/^召唤\((9|10)\)$/), false]);
  callsItself(1);
  me.wait(8000);
  expect(gd.hero.fightstate).toBe(false);
  me.wait(3000);
  expect(gd.hero.fightstate).toBe(true);
  // Sent back by hand it stays away.
  me.wait(2000);
  me.tap(strip.btn_sure);
  me.wait(15_000);
  expect([gd.hero.fightstate, ...button()]).toEqual([false, '召唤', true]);
});

test('a mode is chosen on the dial, which any touch closes', () => {
  const { me, gd, strip } = start();
  me.tap(strip.btn_ms);
  me.tap('跟随');
  me.wait(100);
  expect([gd.hero.msstate, strip.btn_ms.label, strip.round_grp.visible]).toEqual([2, '跟随', false]);
  me.tap(strip.btn_ms);
  expect(strip.round_grp.visible).toBe(true);
  me.tap(strip.txt_name);
  me.wait(50);
  expect(strip.round_grp.visible).toBe(false);
});

test('levels that come one after the other are all told', () => {
  const { me, gd, strip } = start();
  for (const level of [91, 92]) {
    gd.hero.level = level;
    gd.hero.sendNotif('heroLevel');
    me.wait(300);
  }
  me.wait(5000);
  expect(strip.txt_lv.text).toBe('92级');
});
