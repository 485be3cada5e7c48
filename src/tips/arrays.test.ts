import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(300);
  const { cm, gd, tipsManager } = me.game;
  const told = (type: number, data: unknown, from?: number) => {
    tipsManager.closeTip();
    tipsManager.showTips(type, data, from);
    me.wait(100);
    return me.texts.join('\n').split('\n');
  };
  return { me, player, cm, gd, tipsManager, told };
}
const swords = (...parts: [level: number, strength: number][]) =>
  parts.map(([level, strength], at) => ({ index: at + 1, level, strength, awakeLevel: 0 }));

test('the sword array: which swords are there, how strong they are together, and the next step', () => {
  const { cm, gd, told } = start();
  cm.land({
    lang: { 1336: { text: '剑气纵横' } },
    qixingjianzhenSuit: { 7: { 1: {}, 2: {} } },
    qixingjianzhenStrengthenSuit: Object.fromEntries([1, 2, 3, 4].map((n) => [n, { level: n * 5, attribute: `1#${n * 100}` }])),
    qixingjianzhen: { 1: { 2: { attribute: '1#50' } } },
    qixingjianzhenStrengthen: {},
    qixingjianzhenJuexing: { 2: { 1: { attribute: '1#70' } } },
  });
  gd.jianzhen.JianZhenIndexInfo = swords();
  expect(told(25, { type: 1 })).toEqual(expect.arrayContaining(['(0/7)柄星剑开锋+5 ', '下阶套装效果', '(0/7)柄星剑开锋+10 ']));
  gd.jianzhen.JianZhenIndexInfo = swords([2, 15], [2, 15], [2, 16], [2, 15], [2, 19], [2, 15], [0, 15]);
  expect(told(25, { type: 1 })).toEqual(expect.arrayContaining(['(7/7)柄星剑开锋+15 ', '(0/7)柄星剑开锋+20 ']));
  expect(told(23, { type: 1 })).toEqual(expect.arrayContaining(['七星剑阵(未激活)', '激活(6/7)把剑阵剑灵']));
  expect(told(23, { type: 2 })).toContain('激活(0/7)把剑阵剑灵');
  gd.jianzhen.JianZhenIndexInfo = swords([2, 0], [3, 0], [2, 0], [2, 0], [2, 0], [2, 0], [2, 0]);
  expect(told(23, { type: 1 })).toContain('七星剑阵');
  expect(told(24, { type: 1 })).toEqual(expect.arrayContaining(['剑阵属性', '无', '剑灵属性', '生　　命：50']));
  expect(told(33, { type: 1, part: 2 })).toEqual(expect.arrayContaining(['剑灵星图属性', '生　　命：0']));
});

test('the dragon emperor wakes with ten parts', () => {
  const { cm, gd, told } = start();
  cm.land({
    longhuang: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, {}])),
    longhuangSuit: { 10: { 1: { buffdesc: '龙威' }, 3: { buffdesc: '龙吟' } } },
  });
  gd.longhuang.longHuangIndexInfo = Array.from({ length: 9 }, (_, i) => ({ index: i + 1, level: 3 }));
  expect(told(22, 1)).toEqual(expect.arrayContaining(['龙皇之气1级(未激活)', '技能效果：龙威', '激活(9/10)件龙皇装备']));
  gd.longhuang.longHuangIndexInfo.push({ index: 10, level: 4 });
  expect(told(22, 1)).toEqual(expect.arrayContaining(['龙皇之气3级', '技能效果：龙吟']));
});

test('a skill is told as the server knows it now; one that nobody has stays hidden', () => {
  const { cm, gd, told } = start();
  const [id = 0] = Object.keys(gd.skill.roleSkillObject.skillDic).map(Number);
  expect(told(6, id)).toContain(cm.skill[id]?.name);
  expect(told(6, 99999)).not.toContain(cm.skill[id]?.name);
});

test('a talent rises by its button, asks once, and by itself until the points are gone', () => {
  const { me, gd, cm, tipsManager } = start();
  const talent = Object.values(cm.tianfu[gd.tianfuData.tfCls || 1] ?? {}).find((levels) => {
    const first = levels?.[1];
    return first && gd.tianfuData.checkUpgrade(first.cls, first.group, 1);
  })?.[1];
  if (!talent) throw new Error('nothing can rise');
  const level = () => gd.tianfuData.levels(1)[talent.group] ?? 0;
  const before = level();
  gd.tianfuData.tfCount = 1;
  const show = () => tipsManager.showTips(16, talent, 1, 300, 200);
  show();
  me.tap('升 级');
  me.tap('不再提示');
  me.tap('确 定');
  me.wait(300);
  expect([level() - before, gd.tianfuData.showUpgradeAlert]).toEqual([1, false]);
  show();
  me.tap('自动');
  me.wait(60_000);
  expect(gd.tianfuData.points(1) === 0 || !gd.tianfuData.checkUpgrade(talent.cls, talent.group, 1)).toBe(true);
});

test('every kind of tooltip says something, also about what the player does not have', () => {
  const { gd, cm, told } = start();
  const [lair] = Object.values(cm.duplicate).filter((row) => row?.duplicateType === 6);
  const asked: [type: number, data: unknown, says: RegExp][] = [
    [7, lair?.id, new RegExp(lair?.name ?? 'lair')],
    [10, { itemId: 3001 }, /类型：/],
    [13, Object.keys(gd.shouhu.shouhulist).map(Number)[0], /级守护/],
    [17, { group: 1, type: 1 }, /斗神套装1级/],
    [20, 1, /套装技能/],
    [30, { group: 1, type: 1 }, /雷环/],
    [31, 1, /龙皇装备属性/],
  ];
  for (const [type, data, says] of asked) expect(told(type, data).join('\n')).toMatch(says);
});
