// Rules of dragon-emperor and thunder-god equipment and of the sword array.
import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Bag } from '../net/modules/bag.ts';
import { Dragonking } from '../net/modules/dragonking.ts';
import { Leishenequip } from '../net/modules/leishenequip.ts';
import { SevenStar } from '../net/modules/sevenStar.ts';
import { User } from '../net/modules/user.ts';
import { checkOneLeishenHint } from './ThorEquipData.ts';

const owns = (data: Data, ...items: (readonly [itemId: number, count: number])[]) =>
  data.receive(Bag, 10002, { itemList: items.map(([itemId, count], i) => ({ lid: Long.from(i + 1), itemId, count })) });
const item = { 8: { 0: 8, 1: 3, 2: '龙晶' } };

test('parts that reach a level together; a part that was not there joins them', () => {
  const data = new Data({ longhuang: { 4: { 1: { cost: '8#2' }, 2: { cost: '8#9' } } }, item });
  const { longhuang, herolonghuang } = data.gd;
  const dragonKingIndexInfo = [5, 5, 3].map((level, at) => ({ index: at + 1, level }));
  data.receive(Dragonking, 137001, { roleType: 1, dragonKingInfoList: [{ dragonKingIndexInfo, fightPower: 70 }] });
  owns(data, [8, 2]);
  expect([longhuang.checkCanUpByPart(4), longhuang.checkCanUpByPart(3)]).toEqual([true, false]);
  const heard = data.heard('longhuang');
  data.receive(Dragonking, 137003, { roleType: 1, index: 4, level: 1, fightPower: 80 });
  expect([heard, longhuang.getSuitNum(), longhuang.fightPower, herolonghuang.getSuitNum()]).toEqual([['emperorPart'], 4, 80, 0]);
  expect([longhuang.checkCanUpByPart(4), longhuang.getSuitNumByLevel(3)]).toEqual([false, 3]);
  expect([2, 3, 4, 5].map((count) => longhuang.getSuitLevel(count))).toEqual([5, 3, 1, 0]);
});

test('an element waits for the others of its part, and the dot tells of what can rise', () => {
  const row = { xname: '火', cost: '8#1', attribute: '1#1', maxValue: 10 };
  const fuling = { 1: { 1: { 1: row, 2: row, 3: row, 4: row }, 2: { 1: { ...row, condition: '1#3' } } } };
  const data = new Data({ fuling, longhuang: { 1: {} }, item, longhuangjiefang: { 1: { cost: '8#3', attribute: '' } } });
  const { longhuang, angler, serv } = data.gd;
  serv.enterComp = true;
  const dots = () => {
    angler.checkLongHuangHint();
    return [angler.longHuangHint, angler.longHuangFuLingHint];
  };
  const reach = (level: number) => {
    data.receive(Dragonking, 137007, { roleType: 1, index: 1, xType: 1, level, value: 0, maxValue: 10, fightPower: 1 });
    return [longhuang.checkFuLingByPartXtype(1, 2), longhuang.checkFuLingHintByPart(1)];
  };
  expect([longhuang.checkFuLingByPartXtype(1, 2), longhuang.checkFuLingByPartXtype(1, 3), dots()]).toEqual([false, false, [false, false]]);
  owns(data, [8, 3]);
  expect([dots(), reach(2), reach(3)]).toEqual([
    [true, true],
    [false, true],
    [true, true],
  ]);
  // A part that can rise before it takes nothing away from that.
  data.cm.land({ longhuang: { 1: { 1: { attribute: '', cost: '8#1' } } } as never });
  expect(dots()).toEqual([true, true]);
  data.cm.land({ fuling: {} });
  expect(dots()).toEqual([true, false]);
});

test('a sword awakes only when it is there; the array is as awake as its sleepiest sword', () => {
  const free = { attribute: '' };
  const data = new Data({ qixingjianzhen: { 1: { 1: free } }, qixingjianzhenStrengthen: {}, qixingjianzhenJuexing: { 1: { 1: free } } });
  const { jianzhen, angler, serv, hero } = data.gd;
  serv.enterComp = true;
  hero.uid = Long.from(2);
  const sword = { index: 1, level: 0, strength: 0, awakeLevel: 0 };
  data.receive(SevenStar, 142002, { roleType: 2, bean: sword });
  expect([jianzhen.checkCanJuexingByPart(1, 2), jianzhen.checkCanUpByPart(1, 2), angler.zjHeroHint]).toEqual([false, true, true]);
  data.receive(SevenStar, 142002, { roleType: 2, bean: { ...sword, level: 1 } });
  expect([jianzhen.checkCanJuexingByPart(1, 2), jianzhen.checkCanUpByPart(1, 2), jianzhen.listOf(2).length]).toEqual([true, false, 1]);
  const awake = [14, 21, 7, 30, 14, 14, 28].map((awakeLevel) => ({ ...sword, awakeLevel }));
  expect([jianzhen.getJuexingLevel(awake), jianzhen.getJuexingLevel(awake.slice(1))]).toEqual([1, 0]);
});

test('thunder parts take the best piece of the bag; what no longer helps is surplus', () => {
  const piece = (id: number, param: string) => ({ 0: id, 1: 3, 2: '', 8: 111, 22: param });
  const level = (cost: string, more = {}) => ({ cost, attribute: '', ...more });
  const data = new Data({
    global: { 15202: { value: '1#2' } },
    item: { ...item, 21: piece(21, '1#1#1'), 23: piece(23, '1#1#3'), 24: piece(24, '2#1#9') },
    leishen: { 1: { 1: { 1: level('21#1', { costup: '8#5' }), 2: level('8#1'), 3: level('8#50') }, 2: { 1: level('8#50') } } },
    leishenzengfu: { 1: { 1: { condition: '7', cost: '8#1', attribute: '', txt: '' } } },
    conditions: { 7: { conditionType: 999, conditionParam: '' } },
  });
  const { thor } = data.gd;
  const rise = (to: number) => data.receive(Leishenequip, 93003, { roleType: 1, group: 1, index: 1, level: to, fightPower: 1 });
  const heard = data.heard('thor');
  rise(1);
  data.receive(Leishenequip, 93001, { roleType: 1, group: 1, leiShenInfoList: [{ leiShenIndexInfo: [], fightPower: 0 }] });
  owns(data, [8, 5]);
  expect([thor.nextCost(1, 1, 0), checkOneLeishenHint(1, 1), checkOneLeishenHint(1, 2)]).toEqual(['8#5', true, false]);
  owns(data, [21, 1], [23, 1], [24, 1]);
  expect([thor.getBetterPart(1, 1, 0)?.[1], thor.nextCost(1, 1, 0), thor.haveDissolveHint(1, 1)]).toEqual([3, '23#1', false]);
  rise(1);
  expect([thor.nextCost(1, 1, 1), thor.surplus(1, 1).map(({ itemId }) => itemId)]).toEqual(['23#1', [21]]);
  data.receive(User, 1009);
  // Each group has a dot of its own, also while that of the whole stays.
  const dots = data.heard('angler');
  rise(3);
  expect(dots).toEqual(['dots']);
  expect([thor.getBetterPart(1, 1, 3), checkOneLeishenHint(1, 1), heard]).toEqual([
    undefined,
    false,
    ['thunderDrawn', 'thunderPartActive', 'thunderPart'],
  ]);
});
