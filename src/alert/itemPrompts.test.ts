import { expect, test } from 'vitest';
import { Bag } from '../../sandbox/bag/Bag.ts';
import { tellSlot, wornBy } from '../../sandbox/bag/worn.ts';
import type { Player } from '../../sandbox/game/Player.ts';
import { equipmentId } from '../../sandbox/tables/tiers.ts';
import { Client } from '../../test/client.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { NoticeUseItemView, NoticeWearEquipView } from './itemPrompts.ts';

const [WEAPON, CLOTH] = [1, 5];
function give(me: Client, player: Player, ...items: number[]): void {
  const bag = new Bag(player);
  for (const item of items) bag.give(item, 1);
  bag.tell();
  me.wait(100);
}

test('a new player is offered better pieces one after the other, and gets them on without a tap', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  const [weapon, cloth] = [WEAPON, CLOTH].map((slot) => equipmentId(1, 1, slot)) as [number, number];
  give(me, player, weapon, cloth);
  me.find('快捷装备');
  me.find('(3)');
  const worn = (slot: number) => gd.player.equipInfo[slot]?.itemId;
  me.tap((uim.getUI(UIType.wearEquipment) as NoticeWearEquipView).btn_sure);
  me.wait(100);
  expect([worn(WEAPON), worn(CLOTH)]).toEqual([weapon, expect.not.stringMatching(String(cloth))]);
  me.wait(3200);
  expect([worn(CLOTH), uim.getUI(UIType.wearEquipment)]).toEqual([cloth, undefined]);
});

test('a worn piece with stars stays on: what is weaker is not offered, nor put on when its turn comes', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  const found = equipmentId(1, 1, WEAPON);
  const worn = () => gd.player.equipInfo[WEAPON]?.itemId;
  const own = worn();
  give(me, player, found);
  expect(uim.getUI(UIType.wearEquipment)).toBeDefined();
  Object.assign(wornBy(player)[WEAPON] ?? {}, { itemStarBean: { level: 5 } });
  tellSlot(player, 1, WEAPON);
  me.wait(5000);
  give(me, player, found);
  expect([worn(), uim.getUI(UIType.wearEquipment)]).toEqual([own, undefined]);
});

test('what has just come is offered for use, and the prompt goes by itself', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(500);
  const { gd, uim } = me.game;
  const had = gd.bag.getCount(3032);
  give(me, player, 3032);
  me.find('数量：1');
  me.tap((uim.getUI(UIType.useItem) as NoticeUseItemView).btn_sure);
  me.wait(100);
  expect([gd.bag.getCount(3032), uim.getUI(UIType.useItem)]).toEqual([had, undefined]);
  give(me, player, 3032);
  expect(uim.getUI(UIType.useItem)).toBeDefined();
  me.wait(11_000);
  expect(uim.getUI(UIType.useItem)).toBeUndefined();
});
