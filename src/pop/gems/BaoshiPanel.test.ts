import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BaoshiPanel } from './BaoshiPanel.ts';
import type { BaoshiPop } from './BaoshiPop.ts';
import type { BaoshiType } from './BaoshiType.ts';
import type { BaoshiUpAlert } from './BaoshiUpAlert.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return { me, gd: me.game.gd, page: me.open<BaoshiPop>(UIType.gems).page as BaoshiPanel };
}

test('a socket is unlocked, takes a gem of the bag, and gives it back', () => {
  const { me, gd, page } = start();
  const [, , , empty, locked] = [page.socket0, page.socket1, page.socket2, page.socket3, page.socket4];
  me.tap(locked);
  const dust = gd.bag.getCount(93401);
  me.tap('解 锁');
  me.wait(200);
  expect([gd.baoshi.openIngData[159], dust - gd.bag.getCount(93401)]).toEqual([[0, 1, 2, 3, 4], 50]);

  me.tap(empty);
  expect(page.btn_inlay.visible).toBe(false);
  me.tap('物防灵石');
  me.tap((page.kinds.row(1) as BaoshiType).rows.row(0) as never);
  const power = gd.player.attribute[7] ?? 0;
  me.tap(page.btn_inlay);
  me.wait(200);
  expect([gd.baoshi.wearedObj[159]?.[3]?.jewelryId, (gd.player.attribute[7] ?? 0) - power]).toEqual([332102, 32]);
  // What is left of the stack stays chosen.
  expect((page.kinds.row(1) as BaoshiType).rows.selectedIndex).toBe(0);
  // Only one of a kind fits into a position.
  me.tap(locked);
  me.tap((page.kinds.row(1) as BaoshiType).rows.row(0) as never);
  me.tap(page.btn_inlay);
  me.wait(200);
  expect(me.texts).toContain('同一神器只能镶嵌一颗同类灵石');

  me.tap(empty);
  me.tap('卸 下');
  me.wait(200);
  expect([gd.baoshi.wearedObj[159]?.[3], gd.bag.getCount(332102)]).toEqual([undefined, 6]);
});

test('a gem that is chosen and a kind that is folded up stay so when something comes into the bag', () => {
  const { me, page } = start();
  const kind = page.kinds.row(0) as BaoshiType;
  const lootComes = () => {
    me.game.net.UserModel.ins().command('item 3001 1');
    me.wait(200);
  };
  me.tap(kind.rows.row(0) as never);
  lootComes();
  expect([kind.open, kind.rows.selectedIndex]).toEqual([true, 0]);
  me.tap(kind.header);
  lootComes();
  expect(kind.open).toBe(false);
});

test('gems tell player and hero what each of them gets', () => {
  const { me, page } = start();
  const { gd } = me.game;
  const note = () => {
    me.wait(50);
    return ((page.kinds.row(0) as BaoshiType).rows.row(0) as PieceRow).txt_note.text;
  };
  const { item } = me.game.cm;
  const row = (page.kinds.row(0) as BaoshiType).rows.items.source[0]?.config as ItemRow;
  Object.assign(item, { [row[ItemCol.id]]: { ...row, [ItemCol.attributes]: '1#11&1#22&1#33' } });
  const notes = ['英', '角'].map((side) => {
    me.tap(side);
    return note();
  });
  expect(notes).toEqual([gd.hero, gd.player].map(({ career }) => `生　　命：${11 * career}`));
});

test('a gem grows in its socket; one tap sets the best gems everywhere, and then no dot is left', () => {
  const { me, gd, page } = start();
  me.tap('提 升');
  me.wait(50);
  me.tap((me.game.uim.getUI(UIType.gemUpgrade) as BaoshiUpAlert).btn_up);
  me.wait(200);
  expect(gd.baoshi.wearedObj[159]?.[0]?.jewelryId).toBe(332005);
  me.game.uim.hide(UIType.gemUpgrade);
  expect(gd.baoshi.getHintSubtype(1)[0]).toContain(159);
  for (let times = 0; times < 3; times++) {
    me.tap(page.btn_all);
    me.wait(200);
  }
  expect(gd.baoshi.getHintSubtype(1)[0]).toEqual([]);
  me.tap(page.btn_suit);
  expect(me.texts.some((text) => text.includes('已激活'))).toBe(true);
  expect(page.txt_suit.text).toMatch(/攻　　击：\d+-\d+\n/);
});
