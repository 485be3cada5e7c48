import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { HeroQiegeSxdAlert } from './HeroQiegeSxdAlert.ts';
import type { HeroQigePanel } from './HeroQigePanel.ts';
import type { QiegePop } from './QiegePop.ts';

test('the hero rises step by step, into the next stage, and eats pills up to their limit', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<QiegePop>(UIType.cutting).page as HeroQigePanel;
  const attack = gd.hero.attribute[50] ?? 0;
  for (let step = 0; step < 6; step++) {
    expect(page.btn_up.label).toBe('升级');
    me.tap(page.btn_up);
    me.wait(200);
  }
  expect([gd.qiege.level, page.btn_up.label, (gd.hero.attribute[50] ?? 0) - attack]).toEqual([20, '突破', 360]);
  expect(page.dian9.source).toBe('jingjiedian');
  me.tap(page.btn_up);
  me.wait(200);
  expect([page.btn_up.label, page.dian0.source, page.dian1.source]).toEqual(['升级', 'jingjiedian', 'rein_dian2']);

  me.tap(page.btn_shuxingdan);
  me.wait(100);
  const pills = me.game.uim.getUI<HeroQiegeSxdAlert>(UIType.heroPills) as HeroQiegeSxdAlert;
  me.tap(pills.btn_1);
  me.wait(100);
  expect(me.texts.filter((text) => text === '已满级')).toHaveLength(2);
  me.tap(pills.btn_2);
  me.wait(100);
  me.tap('激活');
  me.wait(200);
  expect([gd.shuxingdan.heroDanDic[2018]?.count, gd.bag.getCount(2018)]).toEqual([1, 5]);
});

test('without a hero it only says so', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  me.open(UIType.cutting);
  me.tap('激活');
  me.wait(100);
  expect(me.texts).toContain('请先激活英雄');
});
