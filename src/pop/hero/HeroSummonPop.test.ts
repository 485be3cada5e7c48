import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { HeroSummonPage } from './HeroSummonPage.ts';
import type { HeroSummonPop } from './HeroSummonPop.ts';

test('every choice starts the half minute anew, at whose end the hero comes that is shown', () => {
  const me = new Client();
  me.enter('测试员', 2, 1);
  me.wait(300);
  const { gd, uim } = me.game;
  const window = uim.show(UIType.summoning, null, false) as HeroSummonPop;
  me.wait(50);
  const page = window.page as HeroSummonPage;
  expect([page.sexes.selectedValue, page.txt_time.text]).toEqual([2, '30秒后自动选择']);
  me.wait(20_000);
  me.tap('男');
  expect([page.herolist.selectedIndex, page.txt_time.text]).toEqual([0, '30秒后自动选择']);
  expect([page.img_skill.source, page.hj_img.source]).toEqual(['shj_12', 'hj_12']);
  me.wait(29_000);
  expect(uim.getUI(UIType.summoning)).toBeDefined();
  me.wait(1100);
  expect([uim.getUI(UIType.summoning), uim.getUI(UIType.heroAwakening)?.opd.data]).toEqual([undefined, { sex: 1, career: 1 }]);
  me.wait(3500);
  expect([gd.hero.career, gd.hero.sex, gd.skill.hejiskillID, uim.getUI(UIType.heroAwakening)]).toEqual([1, 1, 45011, undefined]);
  expect(Object.keys(gd.skill.heroSkillObject.skillDic)).toEqual(['11011']);
});

test('the chosen hero is called once, after its awakening', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  me.open(UIType.heroAwakening, new UIData({ sex: 2, career: 3 }));
  me.wait(2800);
  expect(me.game.gd.hero.career).toBe(0);
  me.wait(400);
  expect([me.game.gd.hero.career, me.game.gd.hero.sex, me.game.uim.getUI(UIType.heroAwakening)]).toEqual([3, 2, undefined]);
});
