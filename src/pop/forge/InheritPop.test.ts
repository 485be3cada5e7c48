import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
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
  me.tap(page.upBtn);
  me.wait(200);
  expect([gd.player.equipInfo[WEAPON]?.itemStarBean?.level ?? 0, gd.bag.bagDic[heir]?.itemStarBean?.level]).toEqual([0, 4]);
  // It was worn all the time.
  expect(told.join()).not.toContain('主角穿戴');
});

test('whoever puts on a better piece is offered the stars of the old one', () => {
  const { me, gd } = start();
  const better = gd.bag.equipList.find(({ itemId }) => itemId === 2010401);
  gd.player.wearEquip(1, gd.player.uid, WEAPON, better?.lid as never);
  me.wait(300);
  const offer = me.game.uim.getUI(UIType.inheritance) as NoticeInheritView;
  me.tap(offer.btn_sure);
  me.wait(200);
  expect([gd.player.equipInfo[WEAPON]?.itemId, gd.player.equipInfo[WEAPON]?.itemStarBean?.level]).toEqual([2010401, 4]);
  expect(me.game.uim.getUI(UIType.inheritance)).toBeUndefined();
});
