import { expect, test } from 'vitest';
import { Bag } from '../../sandbox/bag/Bag.ts';
import { tellSlot, wornBy } from '../../sandbox/bag/worn.ts';
import type { Player } from '../../sandbox/game/Player.ts';
import { gainExp } from '../../sandbox/roles/growth.ts';
import { equipmentId } from '../../sandbox/tables/tiers.ts';
import { Buffs } from '../../sandbox/world/buffs.ts';
import { Client } from '../../test/client.ts';
import type { ItemRecord } from '../data/items/records.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { NoticeUseItemView, NoticeWearEquipView } from './itemPrompts.ts';

const [WEAPON, HELMET, CLOTH, NECKLACE] = [1, 4, 5, 8];
const NEWCOMERS_PACK = 3033;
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

test('behind a window a new player gets on the best of what has come for each place; over the bag she is left to choose', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  const [helmet, cloth] = [HELMET, CLOTH].map((slot) => equipmentId(1, 1, slot)) as [number, number];
  const necklaces = [0, 1].map((tier) => equipmentId(0, tier, NECKLACE));
  const worn = (slot: number) => gd.player.equipInfo[slot]?.itemId;
  me.open(UIType.worldMap);
  give(me, player, helmet, ...necklaces);
  me.wait(7000);
  expect([worn(NECKLACE), worn(HELMET), uim.getUI(UIType.wearEquipment)]).toEqual([necklaces[1], helmet, undefined]);
  uim.hide(UIType.worldMap);
  me.open(UIType.bag);
  give(me, player, cloth);
  me.wait(7000);
  expect(worn(CLOTH)).not.toBe(cloth);
  uim.hide(UIType.bag);
  me.wait(4000);
  expect(worn(CLOTH)).toBe(cloth);
});

test('whoever is disarmed changes nothing, and gets the piece on as soon as she can', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  const person = player.game.world.person(player);
  person.put(Buffs.quake, person);
  const weapon = equipmentId(1, 1, WEAPON);
  give(me, player, weapon);
  me.tap((uim.getUI(UIType.wearEquipment) as NoticeWearEquipView).btn_sure);
  me.read('缴械状态下无法更换装备');
  me.wait(3000);
  expect(gd.player.equipInfo[WEAPON]?.itemId).not.toBe(weapon);
  me.wait(3000);
  expect(gd.player.equipInfo[WEAPON]?.itemId).toBe(weapon);
});

test('an offer over an open window darkens nothing', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  me.open(UIType.worldMap);
  give(me, player, equipmentId(1, 1, WEAPON));
  expect(uim.getUI(UIType.wearEquipment)).toMatchObject({ visible: true, bgRect: null });
});

test('what is stronger only with the stars of the worn piece waits for a tap, and then they are offered to it', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 30;
  me.wait(500);
  const [plain, found] = [0, 1].map((tier) => equipmentId(1, tier, WEAPON)) as [number, number];
  const worn = () => gd.player.equipInfo[WEAPON]?.itemId;
  const own = worn();
  give(me, player, found);
  me.find('(3)');
  Object.assign(wornBy(player)[WEAPON] ?? {}, { itemStarBean: { level: 5 } });
  tellSlot(player, 1, WEAPON);
  me.wait(5000);
  expect([worn(), uim.getUI(UIType.wearEquipment)]).toEqual([own, undefined]);
  give(me, player, plain);
  expect(uim.getUI(UIType.wearEquipment)).toBeUndefined();
  give(me, player, found);
  me.find('传承后更强');
  me.wait(5000);
  expect(worn()).toBe(own);
  me.tap((uim.getUI(UIType.wearEquipment) as NoticeWearEquipView).btn_sure);
  me.wait(200);
  expect([worn(), uim.getUI(UIType.inheritance)]).toEqual([found, expect.anything()]);
});

test('a better piece is offered until a fight is over, and again at the level that it needs', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  const grow = (level: number) => {
    player.role.level = level - 1;
    gainExp(player, me.game.cm.level[level - 1]?.upgrade ?? 0);
    me.wait(200);
  };
  me.wait(500);
  grow(50);
  const [necklace, better] = [2, 3].map((tier) => equipmentId(0, tier, NECKLACE)) as [number, number];
  const offered = () => uim.getUI(UIType.wearEquipment)?.opd.data;
  gd.arpgInst.setAutoFight(1);
  give(me, player, necklace, better);
  me.wait(20_000);
  expect(offered()).toMatchObject({ itemId: necklace });
  gd.arpgInst.setAutoFight();
  me.toOpenGround(player);
  me.wait(8000);
  expect(offered()).toMatchObject({ itemId: necklace });
  // What the beasts have left had its turn, too.
  me.wait(60_000);
  grow(79);
  expect(offered()).toBeUndefined();
  grow(80);
  me.tap((uim.getUI(UIType.wearEquipment) as NoticeWearEquipView).btn_sure);
  me.wait(200);
  expect(gd.player.equipInfo[NECKLACE]?.itemId).toBe(better);
});

test('an offer waits behind a window; when nobody has answered it the bag keeps a dot until the piece is worn', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, uim } = me.game;
  gd.player.level = player.role.level = 60;
  me.wait(500);
  const dot = () => gd.angler.bag_hasItemCanBeUse;
  const bag = new Bag(player);
  bag.take(NEWCOMERS_PACK, 1);
  bag.tell();
  me.wait(5000);
  expect(dot()).toBe(0);
  me.open(UIType.worldMap);
  give(me, player, equipmentId(0, 2, NECKLACE));
  me.wait(20_000);
  uim.hide(UIType.worldMap);
  me.wait(5000);
  const offer = uim.getUI(UIType.wearEquipment) as NoticeWearEquipView;
  expect(offer).toBeDefined();
  const { lid } = offer.opd.data as ItemRecord;
  me.wait(8000);
  expect([uim.getUI(UIType.wearEquipment), dot()]).toEqual([undefined, 1]);
  gd.player.wearEquip(1, gd.player.uid, NECKLACE, lid);
  me.wait(5000);
  expect(dot()).toBe(0);
});

test('what has just come is offered for use, and the prompt goes by itself', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(500);
  const { gd, uim } = me.game;
  const had = gd.bag.getCount(3032);
  give(me, player, 3032);
  me.find('数量：1');
  // What comes before she has answered is offered with it.
  give(me, player, 3032, 3032);
  me.find('数量：3');
  me.tap((uim.getUI(UIType.useItem) as NoticeUseItemView).btn_sure);
  me.wait(100);
  expect([gd.bag.getCount(3032), uim.getUI(UIType.useItem)]).toEqual([had, undefined]);
  give(me, player, 3032);
  expect(uim.getUI(UIType.useItem)).toBeDefined();
  me.wait(11_000);
  expect(uim.getUI(UIType.useItem)).toBeUndefined();
});
