import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { TujianPop } from './TujianPop.ts';
import type { TujianSuitPanel, TujianSuitPop } from './TujianSuitPop.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return { me, gd: me.game.gd, uim: me.game.uim };
}

test('souls wake a group and raise it, the hero’s apart; another one is chosen from the list', () => {
  const { me, gd, uim } = start();
  const window = me.open<TujianPop>(UIType.atlas, new UIData({ param: 5 }));
  me.wait(50);
  const levelOf = (group: number, role: number) => gd.illustration.getTujianCfgByGroup(group, role)?.level;
  const souls = gd.bag.getCount(93411);
  me.tap(window.rect_btn1);
  me.wait(200);
  expect([levelOf(5, 1), levelOf(5, 2), souls - gd.bag.getCount(93411)]).toEqual([1, 0, 2]);
  me.tap(window.txt_qh);
  expect(me.texts).toContain('主角图鉴升级');
  me.tap(window.rect_btn1);
  me.wait(200);
  expect([levelOf(5, 1), levelOf(5, 2)]).toEqual([1, 1]);
  me.tap(window.groups.row(1) as never);
  me.wait(50);
  expect(window.txt_name.text).toContain('灰狼');
  uim.hide(UIType.atlas);
  expect(uim.getUI(UIType.atlasRanking)).toBeUndefined();
});

test('suits count the groups that a role has', () => {
  const { me } = start();
  const panel = me.open<TujianSuitPop>(UIType.atlasSuits).page as TujianSuitPanel;
  expect(panel.types.items.source.map(({ myStar, maxStar }) => [myStar, maxStar])).toEqual([
    [1, 2],
    [0, 2],
    [0, 3],
  ]);
  me.tap(panel.types.row(2) as never);
  expect(panel.steps.items.length).toBe(3);
  me.tap(panel.btn_look);
  expect(me.texts.some((text) => text.includes('魔影重重(0/1)'))).toBe(true);
});
