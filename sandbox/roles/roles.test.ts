import { expect, test } from 'vitest';
import { SETTINGS, SettingId } from '../../src/data/settings.ts';
import { Client } from '../../test/client.ts';
import { giveAll } from '../bag/giveAll.ts';

test('a new role knows how to hit, has its first tasks and sees everybody', () => {
  const client = new Client();
  client.enter('新人', 3, 2);
  const { gd, cm } = client.game;
  expect(gd.player).toMatchObject({ roleName: '新人', career: 3, sex: 2, level: 1 });
  expect(Object.keys(gd.skill.roleSkillObject.skillDic)).toEqual(['13011']);
  expect(gd.player.mSkillHandDic[0]).toEqual({ index: 0, type: 1, param: 13011 });
  expect(gd.hero.uid.isZero()).toBe(true);
  expect([gd.task.currentMainTask, gd.task.dailyTaskDic[101]].map((task) => cm.task[task?.id ?? 0]?.name)).toEqual([
    '初入荒原',
    '每日巡猎',
  ]);
  expect(SETTINGS.filter(({ id, on }) => !!on !== !!gd.player.getSetState(id))).toEqual([]);
});

test('a veteran has a hero, ten skills of which three can rise, and dots that say so', () => {
  const client = new Client();
  client.enterVeteran();
  const { gd, cm, angler } = { ...client.game, angler: client.game.gd.angler };
  client.wait(5000);
  const own = gd.skill.roleSkillObject.skilArr.filter(({ skillId }) => cm.skill[skillId]?.cls === 1);
  const open = own.filter(({ skillId, level }) => Number(cm.skills_condition[skillId]?.[level + 1]?.condition ?? 99999) <= 10080);
  expect([own.length, open.length, angler.role_jn]).toEqual([10, 3, 1]);
  expect(gd.player).toMatchObject({ level: 80, career: 1 });
  expect(gd.player.hpMax).toBeGreaterThan(gd.hero.hpMax);
  expect(gd.skill.roleSkillObject.skillDic[gd.skill.hejiskillID]?.level).toBe(1);
  expect(Object.keys(gd.hero.equipInfo).length).toBeGreaterThan(5);
});

test('pills teach a fifth of what the level asks at most', () => {
  const client = new Client();
  const player = client.enter();
  const { gd, net, cm } = client.game;
  giveAll(player, '3031#10');
  player.role.level = 7;
  const asked = (level: number) => cm.level[level]?.upgrade ?? 0;
  net.BagModel.ins().use(1, 3031, undefined, 0);
  client.wait(50);
  expect([player.role.level, gd.player.exp.toNumber()]).toEqual([7, Math.round(asked(7) / 5)]);
  net.BagModel.ins().use(9, 3031, undefined, 0);
  client.wait(50);
  expect([gd.player.level, gd.player.exp.toNumber()]).toEqual([9, 0]);
});

test('settings are changed in part, and only those that exist', () => {
  const client = new Client();
  client.enter();
  const { gd, net } = client.game;
  net.RoleModel.ins().keepSetting(SettingId.instantLife, false, undefined, -1, -1);
  net.RoleModel.ins().keepSetting(99, true, false, 0, 0);
  client.wait(50);
  expect(gd.player.settingDic[SettingId.instantLife]).toEqual({ state: 0, state1: 0, value: 30, value2: 0 });
  expect(gd.player.settingDic[99]).toBeUndefined();
});

test('the hero is called out and back, and then rests', () => {
  const client = new Client();
  client.enterVeteran();
  const { gd, net } = client.game;
  const call = (out: boolean) => {
    net.HeroModel.ins().callOut(out);
    client.wait(50);
    return gd.hero.fightstate;
  };
  expect([call(true), call(false), call(true)]).toEqual([true, false, false]);
  client.wait(11_000);
  expect(call(true)).toBe(true);
});

test('another career keeps levels, breakthroughs and keys in their places, and everybody sees it at once', () => {
  const client = new Client();
  const { role } = client.enterVeteran();
  const { gd, net } = client.game;
  const other = client.meet('路人甲');
  other.player.game.world.travel(other.player, { ...(role.parts.place as { mapId: number; x: number; y: number }) });
  client.wait(300);
  const { 1: own } = role.parts.skills as Record<number, Record<number, number>>;
  Object.assign(own ?? {}, { 11051: 2, 11032: 3 });
  delete own?.[11031];
  net.RoleModel.ins().keepSetting(3003, -1, -1, 11032, 1);
  net.RoleModel.ins().keepSetting(SettingId.mageSingle, -1, -1, 11051, -1);
  client.wait(100);
  const state = () => JSON.stringify([role.parts.skills, gd.player.settingDic[3003], gd.player.settingDic[SettingId.mageSingle]]);
  const before = state();
  const change = (career: number) => {
    net.RoleModel.ins().changeCareerByCard(career);
    client.wait(300);
  };
  change(2);
  const { skillDic } = gd.skill.roleSkillObject;
  expect([skillDic[12051]?.level, skillDic[12022]?.level, skillDic[12021]]).toEqual([2, 3, undefined]);
  expect([gd.player.settingDic[3003]?.value, gd.player.settingDic[SettingId.mageSingle]?.value]).toEqual([12022, 12051]);
  const seen = (other.heard(67002) as { addPlayers: { name: string; career: number }[] }[]).flatMap(({ addPlayers }) => addPlayers);
  expect(seen.findLast(({ name }) => name === role.name)).toMatchObject({ career: 2 });
  // A Taoist has nothing beyond the second skill, and still has not forgotten it.
  change(3);
  expect([gd.skill.roleSkillObject.skillDic[13021]?.level, gd.player.settingDic[3003]?.value]).toEqual([3, 13021]);
  net.UserModel.ins().command('item 4611 1');
  change(1);
  expect(state()).toBe(before);
});

test('the combined skill is cast by itself only while the player wants it', () => {
  const client = new Client();
  client.enterVeteran();
  const { gd, net } = client.game;
  const tick = (on: boolean) => {
    gd.player.clickSetHeJiBtn = true;
    net.RoleModel.ins().keepSetting(SettingId.combined, on, null, 0, 0);
    client.wait(100);
    return [gd.player.getSetState(SettingId.combined), gd.skill.combined()?.skillState];
  };
  expect([tick(true), tick(false)]).toEqual([
    [1, 1],
    [0, 0],
  ]);
});
