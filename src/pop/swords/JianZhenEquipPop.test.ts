import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { JianZhenAwake } from './JianZhenAwake.ts';
import type { JianZhenEquip } from './JianZhenEquip.ts';
import type { JianZhenEquipPop } from './JianZhenEquipPop.ts';
import type { JianZhenEquipUp } from './JianZhenEquipUp.ts';

test('swords turn to the front the short way; there they are sharpened, woken, and their stars lit', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<JianZhenEquipPop>(UIType.swordArray).page as JianZhenEquip;
  me.wait(100);
  const strength = (part: number) => gd.jianzhen.getjzDataByPart(part).strength;
  const [before] = [strength(1)];
  me.tap(page.btn_sj);
  me.wait(200);
  expect(strength(1)).toBe(before + 1);

  // Two steps forward; nothing answers meanwhile.
  me.tap(page.item6);
  me.wait(200);
  me.tap(page.btn_sj);
  me.tap(page.item3);
  me.wait(1200);
  expect([page.nowPart, page.item6.pos, page.item1.pos, strength(6)]).toEqual([6, 1, 3, 0]);

  me.tap(page.item6);
  me.wait(100);
  const stages = uim.getUI<JianZhenEquipUp>(UIType.swordUpgrade) as JianZhenEquipUp;
  expect(stages.btn_sj.label).toBe('激活');
  me.tap(stages.btn_sj);
  me.wait(200);
  expect([stages.btn_sj.label, gd.jianzhen.getSuitNum()]).toEqual(['升阶', 6]);
  me.tap(stages.img_jx);
  me.wait(100);
  const stars = uim.getUI<JianZhenAwake>(UIType.swordAwakening) as JianZhenAwake;
  me.tap(stars.btn_up);
  me.wait(200);
  expect([gd.jianzhen.getjzDataByPart(6).awakeLevel, stars.item0.data?.isLight, stars.item1.data?.isLight]).toEqual([1, true, false]);
});
