import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { ItemCol, STAR_ARM } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ForgePop } from './ForgePop.ts';
import type { InheritPop } from './InheritPop.ts';
import type { NoticeInheritView } from './NoticeInheritView.ts';

const WEAPON = 1;
function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return { me, gd: me.game.gd };
}

test('the stars of a worn piece go over to one of the bag', () => {
  const { me, gd } = start();
  const told: string[] = [];
  me.game.ncm.show = (lines) => told.push(String(lines));
  const page = me.open<ForgePop>(UIType.forge, new UIData(null, 6)).page as InheritPop;
  const at = page.lists.items.source.findIndex(({ index }) => index === WEAPON);
  me.tap(page.lists.row(at) as never);
  const heir = page.receivers.selectedItem?.lid?.toString() ?? '';
  expect([gd.player.equipInfo[WEAPON]?.itemStarBean?.level, gd.bag.bagDic[heir]?.itemStarBean?.level ?? 0]).toEqual([4, 0]);
  const stars = () => [gd.player.equipInfo[WEAPON]?.itemStarBean?.level ?? 0, gd.bag.bagDic[heir]?.itemStarBean?.level ?? 0];
  me.tap(page.upBtn);
  me.wait(200);
  expect(stars(), 'the worn piece would be the poorer one').toEqual([4, 0]);
  me.tap('确 定');
  me.wait(200);
  expect(stars()).toEqual([0, 4]);
  // They aren't lost in the bag, and to wear them again needs no question.
  me.tap(page.lists.row(page.lists.items.source.findIndex(({ lid }) => lid?.toString() === heir)) as never);
  me.tap(page.upBtn);
  me.wait(200);
  expect(stars()).toEqual([4, 0]);
  // It was worn all the time.
  expect(told.join()).not.toContain('主角穿戴');
});

test('the heir that one has chosen stays when something comes into the bag', () => {
  const { me } = start();
  const page = me.open<ForgePop>(UIType.forge, new UIData(null, 6)).page as InheritPop;
  me.tap(page.receivers.row(1) as never);
  const heir = page.receivers.selectedItem?.lid;
  me.game.net.UserModel.ins().command('item 3001 1');
  me.wait(200);
  expect([page.receivers.selectedIndex, page.item1.data?.lid]).toEqual([1, heir]);
});

test("the tooltip of a piece of the hero's tells what he has of it", () => {
  const { me, gd } = start();
  Object.assign(gd.hero.equipInfo[WEAPON] ?? {}, { itemStarBean: { level: 2 } });
  const page = me.open<ForgePop>(UIType.forge, new UIData(null, 6, 2)).page as InheritPop;
  me.tap(page.lists.row(page.lists.items.source.findIndex(({ index }) => index === WEAPON)) as never);
  me.tap(page.img_tx);
  me.wait(50);
  expect(me.texts).toContain('英雄穿戴');
});

test('star arms and weapons of other careers are no heirs', () => {
  const { me, gd } = start();
  const told: string[] = [];
  me.game.net.NoticeModel.ins().addObserver({ update: (_id, text) => told.push(String(text)) });
  for (const id of [2020401, 2900101]) me.game.net.UserModel.ins().command(`item ${id} 1`);
  me.wait(200);
  const page = me.open<ForgePop>(UIType.forge, new UIData(null, 6)).page as InheritPop;
  me.tap(page.lists.row(page.lists.items.source.findIndex(({ index }) => index === WEAPON)) as never);
  const offered = page.receivers.items.source.map((cell) => me.game.cm.item[(cell as Piece).itemId ?? 0]);
  expect(offered.filter((row) => ![undefined, 1].includes(row?.[ItemCol.career]) || row?.[ItemCol.subKind] === STAR_ARM)).toEqual([]);
  const others = gd.bag.equipList.filter(({ itemId }) => {
    const row = me.game.cm.item[itemId];
    return row?.[ItemCol.slot] === WEAPON && !offered.includes(row);
  });
  expect(others.length).toBeGreaterThan(1);
  for (const { lid } of others) me.game.net.EquipModel.ins().inherit(gd.player.equipInfo[WEAPON]?.lid, lid, 1, 0, undefined, 1, 1);
  me.wait(200);
  expect([told.length, gd.player.equipInfo[WEAPON]?.itemStarBean?.level]).toEqual([others.length, 4]);
});

test('whoever puts on a better piece is offered the stars of the old one, above the bag, once no hand points elsewhere', () => {
  const { me, gd } = start();
  const { cm, guim } = me.game;
  Object.assign(cm, { guide: { 1: { id: 1, steps: [{ id: 1, window: UIType.bag, target: 'btn_close', direction: 1, showText: '' }] } } });
  me.open(UIType.bag);
  const better = gd.bag.equipList.find(({ itemId }) => itemId === 2010401);
  gd.player.wearEquip(1, gd.player.uid, WEAPON, better?.lid as never);
  me.wait(300);
  const offer = me.game.uim.getUI(UIType.inheritance) as NoticeInheritView;
  guim.active(1);
  me.wait(10_000);
  expect(offer.visible).toBe(false);
  guim.skip();
  me.wait(1000);
  me.find('装备传承 (29)');
  me.tap(offer.btn_sure);
  me.wait(200);
  expect([gd.player.equipInfo[WEAPON]?.itemId, gd.player.equipInfo[WEAPON]?.itemStarBean?.level]).toEqual([2010401, 4]);
  expect(me.game.uim.getUI(UIType.inheritance)).toBeUndefined();
});
