import { expect, test, vi } from 'vitest';
import { Data, skillLevel, skillRow } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Role } from '../net/modules/role.ts';
import { Skill } from '../net/modules/skill.ts';
import { Capability } from '../shell/Capability.ts';
import { Entity } from '../world/Entity.ts';
import { FighterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import { SettingId } from './settings.ts';

test('a breakthrough renames the skill in place', () => {
  const data = new Data({ jinengtupo: { 10: { skill2: 110 } } });
  const { skill } = data.gd;
  data.receive(Skill, 9002, { hero: { skillList: [{ skillId: 10, level: 3 }, null, { skillId: 11, level: 1 }] } });
  const ids = data.heard('skill');
  const before = skill.heroSkillObject.skillDic[10];
  data.receive(Skill, 9004, { type: 2, fightValue: 7, skillBean: { skillId: 110, level: 4, breakthrough: 1 } });
  expect(skill.heroSkillObject).toMatchObject({ power: 7, skillDic: { 11: { level: 1 }, 110: { level: 4, skilltp: 1 } } });
  expect(skill.heroSkillObject.skillDic[110]).toBe(before);
  expect(skill.heroSkillObject.skillDic[10]).toBeUndefined();
  expect(ids).toEqual(['skills', 'skillBreakthrough']);
});

test('a change without its record keeps the skills; a skill that was just learned joins them', () => {
  const data = new Data({ skill: { 12: skillRow(12) } });
  const { roleSkillObject } = data.gd.skill;
  const ids = data.heard('skill');
  data.receive(Skill, 9004, { type: 1, fightValue: 5 });
  expect(roleSkillObject.skilArr).toEqual([]);
  data.receive(Skill, 9004, { type: 1, fightValue: 6, skillBean: { skillId: 12, level: 1 } });
  data.receive(Skill, 9008, { type: 1, skillId: 12, addSkillPoint: 4, skillPoint: 9 });
  data.receive(Skill, 9008, { type: 1, skillId: 999, addSkillPoint: 4, skillPoint: 9 });
  expect(roleSkillObject.skillDic).toMatchObject({ 12: { level: 1, skillPoint: 9 } });
  expect(data.notices).toEqual(['【技能12】 熟练度+4']);
  // On the first key of the phone, and of the desk.
  expect(data.sent).toEqual([3000, 3100].map((key) => ['RoleModel.keepSetting', key, -1, -1, 12, 1]));
  expect(ids).toEqual(['skills', 'skills', 'skillBreakthrough', 'skills', 'skills']);
});

test('skills that are learned at once take a key each', () => {
  const data = new Data({ skill: { 12: skillRow(12), 13: skillRow(13) } });
  for (const skillId of [12, 13]) data.receive(Skill, 9004, { type: 1, skillBean: { skillId, level: 1 } });
  expect(data.sent.map(([, key, , , skill]) => [key, skill])).toEqual([
    [3000, 12],
    [3100, 12],
    [3001, 13],
    [3101, 13],
  ]);
});

test('the combined skill and its setting follow each other once', () => {
  const data = new Data({ skill: { 45011: skillRow(45011, { cls: 101 }) } });
  const { gd } = data;
  data.receive(Role, 8008, [{ id: SettingId.combined, state: 0, value: 3, value2: 4 }]);
  const skillBean = { skillId: 45011, level: 1, skillState: 1 };
  data.receive(Skill, 9004, { type: 1, skillBean });
  expect(data.sent).toEqual([['RoleModel.keepSetting', SettingId.combined, 1, -1, 3, 4]]);
  gd.player.clickSetHeJiBtn = true;
  data.receive(Role, 8024, { id: SettingId.combined, state: 1 });
  expect(data.sent[1]).toEqual(['SkillModel.activate', 1, 45011]);
  data.receive(Skill, 9004, { type: 1, skillBean });
  data.receive(Role, 8024, { id: SettingId.combined, state: 1 });
  expect(data.sent).toHaveLength(2);
});

test('the first free key, on both layouts', () => {
  const { skill, player } = new Data().gd;
  const bind = (keys: typeof player.handyKeys, ...taken: number[]) => {
    for (const key of taken) Object.assign(keys[key] ?? {}, { param: 1 });
  };
  bind(player.mSkillHandKeysArr, 0, 1, 2, 3, 4);
  expect(skill.getPoint()).toBe(6);
  Capability.mobileUI = false;
  bind(player.handyKeys, 0, 1, 2, 3);
  delete player.handyKeys[4];
  expect(skill.getPoint()).toBe(5);
  bind(player.handyKeys, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15);
  expect(skill.getPoint()).toBe(-1);
});

test('whether a skill can break through', () => {
  const { gd } = new Data({
    jinengtupo: { 1: { skill2: 101, cost: '500#2' }, 2: { skill2: 102 }, 3: { skill2: 103, cost: '500#2' } },
    skills_condition: { 101: { 5: skillLevel(5) }, 102: { 5: skillLevel(5) } },
  });
  const held = vi.spyOn(gd.bag, 'getCount').mockReturnValue(2);
  const can = (skillId: number, skilltp = 0, at = 5) => gd.skill.checkbreak({ skillId, level: at, skilltp } as never);
  expect([can(1), can(101), can(101, 1), can(1, 0, 4), can(2), can(3), can(9)]).toEqual([true, true, false, false, false, false, false]);
  held.mockReturnValue(1);
  expect(can(1)).toBe(false);
});

test('the guard skill is called for when somebody else hurts the player', () => {
  const data = new Data({ skills_condition: { 14031: { 1: skillLevel(1, { mp: 50 }) } } });
  const { gd, emIns } = data;
  gd.player.uid = Long.from(1);
  emIns.firstPlayer = new Entity(gd.player.uid, EntityType.PLAYER);
  emIns.firstPlayer.gameObject = Object.assign(new FighterObject(), { truehp: 100 });
  data.receive(Role, 8008, [{ id: SettingId.ghostSteps, state: 1 }]);
  data.receive(Skill, 9002, { role: { skillList: [{ skillId: 14031, level: 1 }] } });
  const hit = (attacker: number, hp: number) => {
    gd.skill.useGYMZ = false;
    gd.skill.checkUseGYMZ({
      attackerId: Long.from(attacker),
      hurtList: [{ targetId: Long.from(1), hp: Long.from(hp), hurt: Long.Zero, type: 0 }],
    });
    return gd.skill.useGYMZ;
  };
  expect(hit(2, 90)).toBe(false);
  gd.player.mp = 50;
  expect([hit(2, 90), hit(2, 100), hit(1, 90)]).toEqual([true, false, false]);
  const ids = data.heard('skill');
  gd.skill.startCd(14031, 1000);
  expect([hit(2, 90), ids]).toEqual([false, ['keyCooldown']]);
  data.clock.step(1000);
  expect(hit(2, 90)).toBe(true);
});
