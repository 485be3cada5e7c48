import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Bag } from '../net/modules/bag.ts';
import { Devour } from '../net/modules/devour.ts';
import { Hunt } from '../net/modules/hunt.ts';
import { Illustration } from '../net/modules/illustration.ts';
import { Insureequip } from '../net/modules/insureequip.ts';
import { Jewelryinlay } from '../net/modules/jewelryinlay.ts';
import { Niepan } from '../net/modules/niepan.ts';
import type { ItemRow } from '../tables/items.ts';

function start(tables: ConstructorParameters<typeof Data>[0] = {}) {
  const data = new Data(tables);
  return { ...data, gd: data.gd, receive: data.receive.bind(data), heard: data.heard.bind(data) };
}
/** A gem by kind and level. */
const gem = (kind: number, level: number): ItemRow => ({
  0: kind * 10 + level,
  1: 3,
  2: '灵石',
  4: level,
  8: kind,
  40: `1#${level * 100}`,
});
const gems = Object.fromEntries([20, 21, 22, 23, 24].flatMap((kind) => [1, 3, 5].map((level) => [kind * 10 + level, gem(kind, level)])));
const inlaid = (...list: readonly (readonly [slot: number, socket: number, id: number])[]) =>
  list.map(([equipIndex, index, jewelryId]) => ({ equipIndex, index, jewelryId }));
const open = (slot: number, ...sockets: number[]) => sockets.map((grooveIndex) => ({ equipIndex: slot, grooveIndex }));

test.each([
  ['a better gem of the same kind', [205], inlaid([159, 0, 203]), [159]],
  ['a gem as good as the one inside', [203], inlaid([159, 0, 203]), []],
  ['a kind that the empty socket lacks', [211], inlaid([159, 0, 203]), [159]],
  ['nothing but a kind that is there already', [201], inlaid([159, 0, 203]), []],
  ['nothing at all', [], inlaid([159, 0, 203]), []],
])('gems can be improved: the bag has %s', (_what, owned, worn, slots) => {
  const { gd, receive } = start({ item: gems });
  receive(Bag, 10002, { itemList: owned.map((itemId, i) => ({ lid: Long.from(i + 1), itemId, count: 1 })) });
  receive(Jewelryinlay, 112007, { roleType: 1, grooveBeans: open(159, 0, 1) });
  receive(Jewelryinlay, 112004, { roleType: 1, jewelryBeans: worn });
  expect([gd.baoshi.getHintSubtype(1)[0], gd.baoshi.getHintSubtype(2)[0]]).toEqual([slots, []]);
});

test('gems of player and hero are kept apart, and add up', () => {
  const { gd, receive, heard, notices } = start({ item: gems });
  const ids = heard('baoshi');
  receive(Jewelryinlay, 112004, { roleType: 1, jewelryBeans: inlaid([159, 0, 203], [160, 2, 215]) });
  receive(Jewelryinlay, 112004, { roleType: 2, jewelryBeans: inlaid([159, 0, 201]) });
  receive(Jewelryinlay, 112003, { roleType: 1, equipIndex: 159, jewelryBeans: inlaid([159, 1, 205]) });
  receive(Jewelryinlay, 112006, { roleType: 1, equipIndex: 159, grooveBeans: open(159, 0, 1) });
  expect([gd.baoshi.getAllLv(1), gd.baoshi.getAllLv(2), gd.baoshi.getAllAttr(1), gd.baoshi.checkIskong(1)]).toEqual([
    10,
    1,
    '1#1000',
    true,
  ]);
  expect([ids, notices]).toEqual([['gems', 'gems', 'gems', 'sockets'], ['解锁成功']]);
});

test('the power of nirvana is that of all slots, however often one of them changes', () => {
  const { gd, receive, heard } = start();
  const ids = heard('niepan');
  const slot = (subType: number, level: number) => ({ subType, level, fightPower: level * 10 });
  receive(Niepan, 95002, { roleType: 1, niePanInfoList: [slot(1, 2), slot(4, 1)] });
  for (const level of [3, 4]) receive(Niepan, 95003, { roleType: 1, niePanBean: slot(1, level) });
  receive(Niepan, 95003, { roleType: 1 });
  expect([gd.niepan.power, gd.niepan.heropower, gd.niepan.levelOf(4, 1), ids]).toEqual([
    50,
    0,
    1,
    ['nirvanaSlot', 'nirvanaSlot', 'nirvanaSlot'],
  ]);
});

test('an atlas group is new once; suits count the steps that its groups reach', () => {
  const row = (id: number, group: number, level: number) => ({ id, group, level, name: '', icon: '', attribute: '' });
  const tujian = Object.fromEntries([row(100, 1, 0), row(101, 1, 1), row(102, 1, 2), row(201, 2, 1)].map((one) => [one.id, one]));
  const { gd, receive, heard } = start({ tujian, tujianGroup: { 1: tujian } });
  const ids = heard('illustration');
  expect(gd.illustration.getTujianCfgByGroup(1)?.id).toBe(100);
  receive(Illustration, 76001, { roleType: 2, illustrationIdList: [201, 999] });
  for (const illustrationId of [101, 102, 999]) receive(Illustration, 76003, { roleType: 1, illustrationId });
  expect([ids, gd.illustration.getTujianCfgByGroup(1)?.id]).toEqual([['atlasGroups', 'atlasGroupActive', 'atlasGroup', 'atlasGroup'], 102]);
  expect([gd.illustration.isActived(2), gd.illustration.isActived1(2, 1)]).toEqual([true, false]);
  const steps = [1, 2, 3].map((number) => ({ suitGroup: 7, tujianGroup: '1#2#3', number, name: '', attribute: '' }));
  expect([1, 2].map((role) => gd.illustration.getOneGroupSuitInfo(steps, role).myStar)).toEqual([1, 1]);
  expect(gd.illustration.getOneGroupSuitInfo([])).toMatchObject({ curGroup: -1, myStar: 0, maxStar: 0 });
});

test('36 kinds can be devoured at once; those that are in can still be changed and taken out', () => {
  const { gd, receive, notices, sent, windows } = start();
  gd.devourdata.SendEat();
  for (let itemId = 1; itemId <= 37; itemId++) gd.devourdata.PutDevItem({ itemId, count: 1 });
  gd.devourdata.PutDevItem({ itemId: 1, count: 5 });
  gd.devourdata.PutDevItem({ itemId: 2, count: 0 });
  expect([notices, Object.keys(gd.devourdata.EatDevlist).length]).toEqual([['请放入被吞噬的道具', '吞噬列表已满'], 35]);
  gd.devourdata.SendEat();
  expect(sent).toHaveLength(1);
  receive(Devour, 193002, { isDevour: true, itemList: [{ itemId: 9, count: 3 }] });
  expect([windows, gd.devourdata.EatDevlist]).toEqual([[750], {}]);
});

test('a piece is insured until that is taken back', () => {
  const { gd, receive } = start();
  const iId = Long.from(7);
  const insured = () => gd.insure.isInsureEquip(iId);
  receive(Insureequip, 116002, { roleType: 1, isInsure: true, equipBean: [{ iId, count: 1, insureType: 1 }] });
  expect(insured()).toBe(true);
  receive(Insureequip, 116004, { roleType: 1, iId });
  expect(insured()).toBe(false);
});

test.each([
  [0, [], 3, []],
  [3, [], 10001, [3]],
  [12, [3], 10001, [10]],
  [12, [3, 10], 30, []],
  [99, [3, 10, 30], 10002, []],
])('after %i cut stones and the rewards of %j', (cutCount, drawRecord, answer, due) => {
  const row = (id: number, num: number) => ({ id, type: 4, num, reward: '' });
  const { gd, receive } = start({ xunbaoNum: { 1000: row(1000, 3), 1001: row(1001, 10), 1002: row(1002, 30) } });
  receive(Hunt, 11031, { cutCount, drawRecord });
  expect([gd.xunbao.judgestone(), gd.xunbao.stonerewardArr]).toEqual([answer, due]);
});

test('soul-refined pieces and spirit treasures lie with what is worn; a hero changes nothing of the player', () => {
  const row = (id: number): ItemRow => ({ 0: id, 1: 2, 2: '' });
  const { gd, heard } = start({ item: { 5: row(5), 6: row(6) } });
  const ids = heard('lingbao');
  const piece = (index: number, itemId: number) => ({ index, itemId, uniqueId: Long.from(itemId) });
  for (const type of [2, 1]) {
    gd.lianhunEq.updateLianHunEquip({ type, fightPower: type, equipChange: { equipIndex: 11, changeEquip: piece(11, 5) } });
    const { equips, fightPower } = gd.lianhunEq.getEquip();
    expect([equips[11]?.itemId, fightPower, gd.forge.isWear(11)]).toEqual(type === 1 ? [5, 1, true] : [undefined, 0, false]);
  }
  gd.lingbao.putOnEquip({ lingBaoList: [piece(31, 6)] });
  expect([gd.forge.isWear(31), gd.forge.isWear(31, 2)]).toEqual([true, false]);
  gd.lingbao.changeInfo({ objType: 1, lingBaoBean: piece(31, 0) });
  expect([gd.player.equipInfo[31], ids]).toEqual([undefined, ['spiritTreasureSlot']]);
});
