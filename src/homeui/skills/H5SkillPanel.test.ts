import { expect, test } from 'vitest';
import { Client, SAMPLES, UIData } from '../../../test/client.ts';
import { SettingId } from '../../data/settings.ts';
import type { TabCommon } from '../../ui/TabCommon.ts';
import type { H5SkillPanel } from './H5SkillPanel.ts';

const PAGE = 7;

test('skills are dragged onto keys, change places there and are taken off, all at once after a question; the large key and the combined skill stay', () => {
  const me = new Client();
  me.enterVeteran();
  const panel = me.open<TabCommon>(SAMPLES, new UIData(null, PAGE)).page as unknown as H5SkillPanel;
  const { player } = me.game.gd;
  const on = (index: number) => player.mSkillHandDic[index]?.param;
  const slot = (index: number) => panel.grp_skill_l.children[index] as (typeof panel.grp_skill_l.children)[number];
  const drag = (from: typeof panel.btn_clear | ReturnType<typeof slot>, to: ReturnType<typeof slot>) => {
    const [a, b] = [from, to].map((part) => part.toGlobal({ x: part.width / 2, y: part.height / 2 }));
    if (a && b) me.drag(from, b.x - a.x, b.y - a.y, 100);
    me.wait(200);
  };
  const [first, second] = [on(0), on(1)];
  const last = panel.list_skills.items.source.length - 1;
  const skill = panel.list_skills.items.source[last]?.skillId;

  drag(panel.list_skills.row(last) as never, slot(2));
  expect(on(2)).toBe(skill);
  drag(slot(0), slot(1));
  expect([on(0), on(1)]).toEqual([second, first]);
  drag(slot(1), slot(5));
  expect(on(5)).toBe(0);
  drag(slot(2), panel.btn_clear as never);
  expect(on(2)).toBe(0);

  me.tap(panel.btn_clear);
  me.wait(100);
  expect(on(1)).toBe(first);
  me.tap('确 定');
  me.wait(300);
  expect([on(0), on(1) || 0]).toEqual([second, 0]);

  me.tap(panel.btn_change);
  drag(panel.list_skills.row(last) as never, slot(3));
  expect(on(12)).toBe(skill);
  me.tap(panel.btn_showCircle);
  me.wait(100);
  expect(player.getSetState(SettingId.skillDial)).toBe(1);
  expect(panel.grp_skill_r.visible).toBe(true);
});
