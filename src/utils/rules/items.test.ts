import { expect, test } from 'vitest';
import { itemRows } from '../../../sandbox/tables/itemRow.ts';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { Bag } from '../../net/modules/bag.ts';
import { Equip } from '../../net/modules/equip.ts';
import { Hero } from '../../net/modules/hero.ts';
import { Role } from '../../net/modules/role.ts';
import { User } from '../../net/modules/user.ts';
import { CommonUtils } from '../CommonUtils.ts';
import { Logic } from '../Logic.ts';

const kind = 2;
const item = itemRows([
  { id: 10, kind, name: '弱戒', slot: 3, power: 10 },
  { id: 20, kind, name: '中戒', slot: 3, power: 20 },
  { id: 30, kind, name: '强戒', slot: 3, power: 30, model: '501/502' },
  { id: 40, kind, name: '法戒', slot: 3, power: 40, career: 2 },
  { id: 50, kind, name: '道戒', slot: 3, power: 50, career: 3 },
  { id: 60, kind, name: '法纹', slot: 3, power: 60, attributeCareer: 2 },
  { id: 70, kind: 3, name: '仙草', useType: 10, useParam: '50#60' },
  { id: 71, kind: 3, name: '讨伐令', useType: 210 },
  { id: 72, kind: 3, name: '普通货', useType: 99 },
  { id: 1072, kind: 3, name: '每日礼包', useType: 2 },
]);
const PLAYER = Long.from(1);
const HERO = Long.from(2);
const worn = (slots: Record<number, number>) =>
  Object.entries(slots).map(([slot, itemId]) => ({ index: Number(slot), itemId, extraVlaue: [] }));
const started = (player: Record<number, number> = {}, hero: Record<number, number> = {}) => {
  const data = new Data({ item, global: { 66: { value: '2#10#210' } } });
  data.receive(Role, 8001, { uid: PLAYER, career: 1, sex: 1, level: 50 });
  data.receive(Hero, 22001, { heroId: HERO, career: 2, sex: 2, level: 50 });
  data.receive(Equip, 13001, { type: 1, equipList: worn(player) });
  data.receive(Equip, 13001, { type: 2, equipList: worn(hero) });
  return data;
};

test('a new ring competes with the weaker one of the pair and takes its place', () => {
  const cases: [worn: Record<number, number>, beats: number, slot: number][] = [
    [{}, 0, 3],
    [{ 3: 20 }, 0, 10],
    [{ 10: 20 }, 0, 3],
    [{ 3: 20, 10: 10 }, 10, 10],
    [{ 3: 10, 10: 20 }, 10, 3],
    [{ 3: 20, 10: 20 }, 20, 3],
  ];
  for (const [pair, beats, slot] of cases) {
    started(pair);
    expect([pair, Logic.checkNbvalue(3), Logic.checkSubType(3, 1), CommonUtils.judge8(30)]).toEqual([pair, beats, slot, slot]);
  }
});

test('a piece is better for whoever can wear it and gains', () => {
  const cases: [itemId: number, player: Record<number, number>, hero: Record<number, number>, gain?: number, uid?: Long][] = [
    [30, {}, {}, 30, PLAYER],
    [30, { 3: 30, 10: 30 }, { 3: 20, 10: 10 }, 20, HERO],
    [30, { 3: 30, 10: 30 }, { 3: 30, 10: 30 }],
    [40, {}, { 3: 10, 10: 10 }, 30, HERO],
    [50, {}, {}],
    [60, { 3: 10, 10: 10 }, { 3: 20, 10: 20 }, 40, HERO],
    [70, {}, {}],
  ];
  for (const [itemId, player, hero, gain, uid] of cases) {
    started(player, hero);
    const [found, whose] = CommonUtils.judge7({ itemId });
    expect([itemId, found, whose?.toString()]).toEqual([itemId, gain, uid?.toString()]);
  }
});

test('what was built into a piece counts: a better one without it is no gain, and of two rings the plain one goes', () => {
  const data = started({ 3: 20, 10: 20 }, { 3: 60, 10: 60 });
  data.cm.land({ upStar: { 3: { 4: { attributeShow: '1#50&1#50&1#50' } } }, attribute_score: { 1: { score: 0.5 } } } as never);
  const gain = () => CommonUtils.judge7({ itemId: 30 })[0];
  const ring = (slot: number) => Object.assign(data.gd.player.equipInfo[slot] ?? {}, { itemStarBean: { level: 4 } });
  expect(gain()).toBe(10);
  ring(3);
  expect([gain(), Logic.checkSubType(3, 1)]).toEqual([10, 10]);
  ring(10);
  expect(gain()).toBeUndefined();
});

test('the skill that player and hero share hangs on both careers', () => {
  const data = new Data();
  expect(Logic.getHjSkillId()).toBeUndefined();
  const pairs: [number, number, number][] = [
    [1, 1, 45041],
    [1, 2, 45011],
    [2, 2, 45051],
    [1, 3, 45021],
    [2, 3, 45031],
    [3, 3, 45061],
  ];
  for (const [player, hero, skill] of pairs) {
    data.receive(Role, 8001, { uid: PLAYER, career: player });
    data.receive(Hero, 22001, { heroId: HERO, career: hero });
    expect(Logic.getHjSkillId()).toBe(skill);
  }
});

test('an item is offered for use when it can be used now', () => {
  const lid = Long.from(9);
  const cases: [itemId: number, level: number, record: object, offered: boolean][] = [
    [70, 50, {}, true],
    [70, 61, {}, false],
    [
      71,
      50,
      {
        goals: [
          { current: 3, target: 3 },
          { current: 2, target: 3 },
        ],
      },
      false,
    ],
    [71, 50, { goals: [{ current: 3, target: 3 }] }, true],
    [72, 50, {}, false],
    [1072, 50, { extraType: [2], extraValue: [29] }, true],
    [1072, 50, { extraType: [2], extraValue: [30] }, false],
  ];
  for (const [itemId, level, record, offered] of cases) {
    const data = started();
    data.receive(User, 1007, { openDay: 30 });
    data.receive(Role, 8004, { roleType: 1, curLevel: level });
    data.receive(Bag, 10002, { itemList: [{ lid, itemId, count: 1, ...record }] });
    expect([itemId, record, Logic.check_item_can_be_use(item[itemId], lid)]).toEqual([itemId, record, offered]);
    data.gd.bag.itemSurplusNum[itemId] = 0;
    expect(Logic.check_item_can_be_use(item[itemId], lid)).toBe(false);
  }
});

test('what is drawn is the wardrobe’s, the piece’s or the bare body', () => {
  new Data({ item, title: { 5: { id: 5, type: 0, model: '601/602', roles: 2 } } });
  expect([Logic.getEquipId(2, 30), Logic.getEquipId(1, 30, 0, 5), Logic.getEquipId(2, 0), Logic.getEquipId(1, 0, 1)]).toEqual([
    502, 601, 9004, 0,
  ]);
  expect([Logic.showWeapon(5), Logic.showWeapon(0)]).toEqual([false, true]);
});
