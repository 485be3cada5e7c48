import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ZhanlingDialog } from './ZhanlingDialog.ts';

test('a spirit is woken by its talent, rises as far as that allows, and its dialogs belong to one role', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  me.open(UIType.banners);
  me.tap('未激活');
  me.wait(100);
  const dialog = uim.getUI<ZhanlingDialog>(UIType.bannerDetails) as ZhanlingDialog;
  const press = () => {
    me.tap(dialog.btn_levelup);
    me.wait(200);
  };
  expect([dialog.btn_levelup.label, dialog.txt_limit.visible]).toEqual(['激活天赋', false]);
  press();
  expect([gd.player.zhanlingTfDic[3], dialog.btn_levelup.label, dialog.txt_limit.text]).toEqual([1, '升级', '天赋需求：1级']);
  for (let level = 0; level < 6; level++) press();
  expect([gd.player.zhanlingDic[3], gd.hero.zhanlingDic[3], dialog.txt_limit.text]).toEqual([5, 2, '天赋需求：2级']);
  expect([dialog.img_zlhint.visible, me.texts.includes('需要天赋达到2级')]).toEqual([false, true]);

  me.tap(dialog.img_icon);
  me.wait(100);
  expect(uim.getUI(UIType.bannerTalents)).toBeDefined();
  me.tap('英\n雄');
  me.wait(100);
  expect([uim.getUI(UIType.bannerTalents), uim.getUI(UIType.bannerDetails)]).toEqual([undefined, undefined]);
});
