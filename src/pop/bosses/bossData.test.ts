import { expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { Bossdrop } from '../../net/modules/bossdrop.ts';
import { Duplicate } from '../../net/modules/duplicate.ts';
import { Holyland } from '../../net/modules/holyland.ts';
import { Play } from '../../net/modules/play.ts';
import { Xuanshang } from '../../net/modules/xuanshang.ts';
import type { MapPlayRow } from '../../tables/maps.ts';
import type { MonsterRow } from '../../tables/monsters.ts';
import { sortedHalls } from './halls.ts';

const monster = (id: number, group?: string) =>
  ({ id, name: '', type: 1, model: 1, head: '', ...(group && { group }) }) satisfies MonsterRow;
const LEVEL = (n: number) => ({ conditionType: 1, conditionParam: String(n) });

test('drops won today count up to the cap, which grows by what was granted', () => {
  const data = new Data({
    monster: { 1: monster(1, '7#5'), 2: monster(2) },
    bossTiaoZhan: { 401: { id: 401, deliver: '', showid: '1#2' } },
  });
  const { boss } = data.gd;
  const counts = (id: number) => [boss.getBossMaxCountById(id), boss.getBossDropCount(id)];
  expect([1, 2, 3].map(counts)).toEqual([
    [5, 0],
    [0, undefined],
    [0, undefined],
  ]);
  const heard = data.heard('boss');
  data.receive(Bossdrop, 30005, [{ group: 7, count: 2 }]);
  data.receive(Bossdrop, 30004, { group: 7, count: 4 });
  expect([counts(1), boss.getYsValleyCount(401), boss.getYsValleyCount(402)]).toEqual([[7, 4], 3, 0]);
  data.receive(Bossdrop, 30003, [{ group: 7, count: 9 }]);
  expect([counts(1), heard]).toEqual([
    [7, 7],
    ['dropsAdded', 'dropsAdded', 'dropsAdded'],
  ]);
});

const hall = (id: number, more: Partial<MapPlayRow> = {}): MapPlayRow => ({ id, mapType: 35, ...more });
const halls = (rows: MapPlayRow[], prompts = true) => {
  const data = new Data({ mapPlay: Object.fromEntries(rows.map((row) => [row.id, row])), conditions: { 1: LEVEL(1), 99: LEVEL(99) } });
  data.gd.player.level = 50;
  const remind = prompts ? 1 : 0;
  data.receive(Play, 73010, { mapType: 35, curNum: 1, maxNum: 3, bossList: rows.map(({ id }) => ({ mapId: id, remind, surplusNum: 1 })) });
  return data;
};

test('pinned halls come first, even locked ones; then open ones, those that shall be last, and locked ones', () => {
  const data = halls([
    hall(6, { condition: '99' }),
    hall(5, { condition: '1', toLast: '1' }),
    hall(4, { condition: '1' }),
    hall(3, { condition: '99' }),
    hall(2, { xscondition: '99' }),
    hall(1, { xscondition: '99' }),
  ]);
  const order = () => sortedHalls().map(({ mapcfg }) => mapcfg.id);
  expect(order()).toEqual([4, 5, 3, 6]);
  data.receive(Xuanshang, 108009, { mapPlaySortTypeList: [6, 1] });
  expect(order()).toEqual([6, 1, 4, 5, 3]);
});

type Case = { prompts?: boolean; cls?: number; left?: number; operateBool?: number };
test.each<[string, Case, boolean]>([
  ['asked for', {}, true],
  ['not asked for', { prompts: false }, false],
  ['on a map of another class', { cls: 88 }, false],
  ['without rewards left', { left: 0 }, false],
  ['while nothing may interrupt', { operateBool: 2 }, false],
])('the prompt that a boss is back: %s', (_name, { prompts = true, cls = 1, left = 1, operateBool = 0 }: Case, opens) => {
  const data = halls([hall(4)], prompts);
  Object.assign(data.gd.map, { config: { cls } });
  data.gd.inst.operateBool = operateBool;
  data.receive(Play, 73021, { mapType: 35, curNum: left, maxNum: 3 });
  data.receive(Play, 73019, 4);
  expect(data.gd.boss.arpgBossInfoDic[4]?.dieState).toBe(1);
  data.receive(Play, 73016, 4);
  expect([data.gd.boss.arpgBossInfoDic[4]?.dieState, data.windows]).toEqual([0, opens ? [854] : []]);
});

test('what is not known is not made up', () => {
  const data = halls([hall(4)]);
  const heard = data.heard('boss');
  data.receive(Play, 73025, { mapId: 9, hp: Long.from(5), totalHp: Long.from(10) });
  data.receive(Holyland, 164001, [{ duplicateId: 1, count: 1 }]);
  data.receive(Holyland, 164006, { duplicateId: 2, count: 5 });
  data.receive(Holyland, 164006, { duplicateId: 1, count: 5 });
  const { boss } = data.gd;
  expect([Object.keys(boss.arpgBossInfoDic), Object.keys(boss.holyLandList), boss.holyLandList[1]?.count]).toEqual([['4'], ['1'], 5]);
  data.receive(Duplicate, 71063, { type: 1, gMTreasureItemBeans: Array.from({ length: 10 }, (_, i) => ({ state: i < 3 ? 1 : 0 })) });
  expect([boss.gmTreasureGuan, heard]).toEqual([3, ['bossLife', 'holyPlaces', 'holyPlaces', 'holyPlaces', 'towerPrizes']]);
});
