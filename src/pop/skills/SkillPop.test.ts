import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { SkillPage } from './SkillPage.ts';
import type { SkillPop } from './SkillPop.ts';

const [THRUST, BEYOND] = [11031, 11032];
const [PAGES, YIN_YANG] = [3042, 15001];

test('a skill rises for its price, breaks through, and stays on its key', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const skills = gd.skill.roleSkillObject.skillDic;
  const keyOf = (skill: number) => gd.player.mSkillHandKeysArr.findIndex(({ param }) => param === skill);
  const key = keyOf(THRUST);
  me.open(UIType.character, new UIData(undefined, 3));
  me.tap('技能提升');
  me.wait(100);
  const window = me.game.uim.getUI<SkillPop>(UIType.skills) as SkillPop;
  expect((window.page as SkillPage).txt_desc.text).toContain('造成218% → 240%伤害，消耗6点法力');
  me.tap((window.page as SkillPage).btn_tp);
  me.wait(200);
  expect([skills[THRUST]?.level, gd.bag.getCount(PAGES)]).toEqual([5, 55]);
  expect((window.page as SkillPage).btn_tp.enabled).toBe(false);

  me.tap('突\n破');
  me.wait(100);
  me.tap((window.page as SkillPage).btn_tp);
  me.wait(200);
  expect([skills[THRUST], skills[BEYOND]?.level]).toEqual([undefined, 5]);
  expect([key >= 0, keyOf(BEYOND)]).toEqual([true, key]);
  expect(me.texts).toContain('已突破');
});

test('the dot of a skill stands at the one who has it', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { btnRadioGrp } = me.open<SkillPop>(UIType.skills);
  const marked = () =>
    [...(btnRadioGrp?.buttons ?? [])].map(({ children }) => children.some((one) => 'name' in one && one.name === 'hint'));
  expect(marked()).toEqual([true, true]);
  me.game.gd.skill.roleSkillObject.skilArr.length = 0;
  me.game.gd.angler.checkRoleSkillAngle();
  expect(marked()).toEqual([false, true]);
});

test('the skill that one looks at is the one that rises, though a new level brings another one before it', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  const { gd, net } = me.game;
  const command = (line: string) => {
    net.UserModel.ins().command(line);
    me.wait(50);
  };
  const rise = (level: number) => {
    while (gd.player.level < level) command(`exp ${gd.player.level ** 3}`);
  };
  rise(73);
  command(`item ${PAGES} 1000`);
  const page = me.open<SkillPop>(UIType.skills).page as SkillPage;
  page.s1.scrollV = page.s1.maxV;
  me.wait(50);
  me.tap('阴阳神决');
  rise(76);
  me.tap(page.btn_tp);
  me.wait(200);
  expect([page.txt_before.text, gd.skill.roleSkillObject.skillDic[YIN_YANG]?.level]).toEqual(['阴阳神决　2级', 2]);
});
