import { expect, test } from 'vitest';
import { Long } from '../../src/net/Long.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { Client } from '../../test/client.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { heroOf } from '../roles/hero.ts';
import { bookId } from '../tables/books.ts';
import { DEW_BOX } from '../tables/item/boxes.ts';
import { equipmentId } from '../tables/tiers.ts';
import { Bag, type BagState } from './Bag.ts';
import { ALL, recyclingCard, yieldOf } from './picking.ts';
import { wornBy } from './worn.ts';

/** What a player sees of it: the client's own data after each request. */
function entered() {
  const client = new Client();
  const server = client.enterVeteran();
  const { gd, net, cm } = client.game;
  const told: string[] = [];
  net.NoticeModel.ins().addObserver({ update: (_id, text) => told.push(String(text)) });
  const ask = (request: () => void) => {
    request();
    client.wait(100);
  };
  const lidOf = (itemId: number): Long => {
    const record = Object.values(gd.bag.bagDic).find((one) => one.itemId === itemId);
    if (!record) throw new Error(`no ${itemId} in the bag`);
    return record.lid;
  };
  return { client, server, gd, bag: net.BagModel.ins(), equip: net.EquipModel.ins(), cm, told, ask, lidOf };
}

test('the sample bag shows something of everything', () => {
  const { gd, cm } = entered();
  const { bag } = gd;
  expect([bag.maxItemGridCount, bag.emptyItemGridCount + Object.keys(bag.bagDic).length]).toEqual([184, 184]);
  for (const coin of [1, 2, 6, 11, 20, 41]) expect(bag.getCount(coin)).toBeGreaterThan(0);
  expect([bag.getCount(3015), bag.getCount(3015, { merge: true }), bag.getCount(5001)]).toEqual([30, 129, 3]);
  const fused = bag.equipList.filter(
    ({ extraType, extraValue }) => bag.getStarArmId(extraType, extraValue) || bag.getMohunId(extraType, extraValue),
  );
  expect(fused).toHaveLength(2);
  for (const { itemId } of [...bag.itemList, ...bag.equipList]) expect(cm.item[itemId]?.[42]).toBeTruthy();
});

test('a box is opened, a stone read, cells added; what cannot be used stays', () => {
  const { gd, bag, told, ask, lidOf } = entered();
  const had = gd.bag.getCount(3041);
  ask(() => gd.bag.sendReqUseItem(2, 3032, 0, lidOf(3032)));
  expect([gd.bag.getCount(3032), gd.bag.getCount(3041) - had]).toEqual([1, 6]);
  ask(() => gd.bag.sendReqUseItem(1, 410));
  expect([gd.bag.maxItemGridCount, gd.bag.getCount(410)]).toEqual([185, 1]);
  ask(() => bag.use(1, 3043, lidOf(3043), 0));
  ask(() => bag.use(99, 3032, lidOf(3032), 0));
  ask(() => bag.use(-5, 3032, lidOf(3032), 0));
  expect(told).toEqual(['该物品不能直接使用', '物品数量不足', '物品数量不足']);
  expect([gd.bag.getCount(3043), gd.bag.getCount(3032)]).toEqual([45, 1]);
});

test('items change places, are put in order and recycled; improved pieces are refused', () => {
  const { gd, bag, told, ask, lidOf } = entered();
  const weapon = lidOf(2010401);
  ask(() => bag.move(weapon, 160));
  expect(gd.bag.bagDic[weapon.toString()]?.gridIndex).toBe(160);
  ask(() => bag.move(weapon, 184));
  expect(told.splice(0)).toEqual(['背包格子尚未开启']);
  ask(() => bag.tidy());
  const places = Object.values(gd.bag.bagDic).map(({ gridIndex }) => gridIndex);
  expect(places.sort((a, b) => a - b)).toEqual(places.map((_, i) => i));

  const gold = gd.bag.gold;
  ask(() => bag.recycle([lidOf(2010101), lidOf(2010104)], 0));
  expect([gd.bag.gold - gold, gd.bag.getCount(2010101)]).toEqual([480, 0]);
  const fused = gd.bag.equipList.find(({ extraType }) => extraType.length)?.lid;
  ask(() => bag.recycle([lidOf(2010105), fused as Long], 0));
  expect([told, gd.bag.getCount(2010105)]).toEqual([['融合装备不能被回收'], 1]);
});

test('a better weapon is worn, the old one comes back into its cell, and off it goes again', () => {
  const { gd, cm, equip, told, ask, lidOf } = entered();
  const sword = lidOf(2010401);
  const cell = gd.bag.bagDic[sword.toString()]?.gridIndex;
  const [power, attack] = [gd.player.equipBasePower, gd.player.attribute[5]];
  ask(() => gd.bag.wearEquip(cm.item[2010401], sword, { itemId: 2010401 }));
  expect(gd.player.equipInfo[1]?.itemId).toBe(2010401);
  expect(gd.player.equipBasePower).toBeGreaterThan(power);
  expect(gd.player.attribute[5]).toBeGreaterThan(attack ?? 0);
  expect(gd.bag.equipList.find(({ gridIndex }) => gridIndex === cell)?.itemId).toBe(2010301);
  ask(() => equip.wear(1, undefined, 1));
  expect([gd.player.equipInfo[1], gd.bag.getCount(2010401)]).toEqual([undefined, 1]);
  ask(() => equip.wear(2, lidOf(2010401), 1));
  expect(told).toEqual(['职业不符合！']);
});

test('washed marrow lets a role wear main equipment some levels earlier', () => {
  const { gd, server, told, ask, lidOf } = entered();
  const sword = 2_010_401;
  server.role.level = gd.player.level = 75;
  const pills = new Bag(server);
  pills.give(30004, 12);
  ask(() => pills.tell());
  const wear = () => {
    ask(() => gd.player.wearEquip(1, gd.player.uid, 1, lidOf(sword)));
    return gd.player.equipInfo[1]?.itemId === sword;
  };
  const before = wear();
  ask(() => gd.bag.sendReqUseItem(11, 30004));
  ask(() => gd.bag.sendReqUseItem(5, 30004));
  expect([before, wear(), gd.player.xisuisubnum, told]).toEqual([false, true, 5, ['等级不足', '最多还能使用10颗']]);
});

test('inscriptions, cards and books come into the bags where they are of use', () => {
  const { client, gd, ask } = entered();
  const give = (what: string) => ask(() => client.game.net.UserModel.ins().command(`item ${what}`));
  const counts = () => [
    gd.bag.MingwenList.filter(({ mingWenId }) => mingWenId === 3201).length,
    Object.values(gd.warrior.bagDic).find(({ itemId }) => itemId === 5001)?.count,
    Object.values(gd.juexue.bagDic).find(({ itemId }) => itemId === bookId(1, 1))?.count,
  ];
  const [before, inBag] = [counts(), Object.keys(gd.bag.bagDic).length];
  for (const what of ['3201 3', '5001 2', `${bookId(1, 1)} 4`]) give(what);
  expect(counts()).toEqual([3, 2, 4].map((more, i) => (before[i] ?? 0) + more));
  expect(Object.keys(gd.bag.bagDic)).toHaveLength(inBag);
});

test('what goes by itself leaves the better piece, also that for the weaker hand or for the hero', () => {
  const { server } = entered();
  (server.role.parts.bag as BagState).groups = [ALL, 1, 2, 3, 4];
  recyclingCard(server).until = Number.POSITIVE_INFINITY;
  const ring = (tier: number) => equipmentId(0, tier, 3);
  const [sword, staff] = [server.role, heroOf(server)].map(({ career }) => equipmentId(career, 0, 1)) as [number, number];
  const isKept = (itemId: number) => yieldOf(server, itemId, 1)[0]?.[0] === itemId;
  // One hand wears the third tier, the other the second.
  expect([ring(1), ring(2), sword].map(isKept)).toEqual([false, true, false]);
  delete wornBy(server, 2)[1];
  expect([sword, staff].map(isKept)).toEqual([false, true]);
});

test('what is ticked for the cloud trader too is recycled by itself or taken apart, until the card ends', () => {
  const { client, server, gd, bag, told, ask } = entered();
  const TRADER = 21;
  const [sword, ring] = [equipmentId(1, 0, 1), equipmentId(0, 0, 3)];
  const yields = () => [sword, ring].map((itemId) => yieldOf(server, itemId, 1)[0]?.[0]);
  for (const group of [TRADER, 1, 31]) ask(() => bag.switchRecycling(group, true));
  ask(() => bag.switchRecycling(ALL, true));
  expect([yields(), told.splice(0)]).toEqual([[sword, 3041], ['自动回收已到期']]);
  recyclingCard(server).until = server.game.now / 1000 + 60;
  ask(() => bag.switchRecycling(ALL, true));
  expect([yields(), gd.bag.autoRecycleBoo]).toEqual([[1, 1], true]);
  client.wait(100_000);
  expect([yields(), gd.bag.autoRecycleBoo]).toEqual([[sword, 3041], false]);
});

test('what keeps for a day is gone afterwards, from the warehouse once it is taken out, and a letter tells of each', () => {
  const { client, server, gd, bag, ask, lidOf } = entered();
  const day = 86_400_000;
  const buy = () => ask(() => client.game.net.StoreModel.ins().buy(161, 1, 0));
  const letters = () => (server.role.parts.letters as { list: { title: string }[] }).list.filter(({ title }) => title === '朝露宝匣已到期');
  buy();
  const [first, second] = Object.values(gd.bag.bagDic).filter(({ itemId }) => itemId === DEW_BOX);
  expect(second?.time).toBe(Math.floor(server.game.now / 1000) + day / 1000);
  ask(() => bag.takeOut(first?.lid as Long, 0, 1));
  server.game.clock.step(day - 10_000);
  expect(gd.bag.getCount(DEW_BOX)).toBe(1);
  client.wait(12_000);
  expect([gd.bag.getCount(DEW_BOX), letters()]).toEqual([0, [expect.anything()]]);
  ask(() => bag.store(first?.lid as Long, -1, 1));
  expect(lidOf(DEW_BOX)).toEqual(first?.lid);
  client.wait(2000);
  expect([gd.bag.getCount(DEW_BOX), letters().length]).toEqual([0, 2]);
});

test('with a full bag pieces are recycled and taken apart: they make room themselves', () => {
  const { client, server, gd, bag, told, ask, lidOf } = entered();
  const own = new Bag(server);
  own.items = own.items.filter(({ itemId }) => itemId !== 3041);
  own.tell();
  (server.role.parts.bag as BagState).cells = own.items.length;
  client.wait(100);
  const { lid, itemId } = gd.bag.equipList.find((one) => one.itemId === 2010104) ?? {};
  ask(() => client.game.net.DecomposeModel.ins().takeApart(1, 1, itemId ?? 0, lid as Long, 1));
  ask(() => bag.recycle([lidOf(2010101)], 0));
  expect([told, gd.bag.getCount(3041), gd.bag.getCount(2010101)]).toEqual([[], 3, 0]);
});

test('what was thrown away lies there as it was, is left alone by pets, and comes back by hand', () => {
  const { client, server, gd, ask, told } = entered();
  const { net, emIns } = client.game;
  const map = net.MapModel.ins();
  const fused = gd.bag.equipList.find(({ extraType }) => extraType.length);
  const [iron] = gd.bag.itemList.filter(({ itemId }) => itemId === 3041);
  if (!fused || !iron) throw new Error('nothing to throw away');
  const had = gd.bag.getCount(3041);
  const before = { ...fused, gridIndex: 0 };
  ask(() => map.drop(fused.lid, 1));
  ask(() => map.drop(iron.lid, 2));
  client.wait(5000);
  const { scene, spot: own } = server.game.world.person(server);
  const lying = [...scene.drops.values()].filter(({ piece }) => piece);
  expect([lying.length, gd.bag.getCount(3041), lying.every(({ lid }) => emIns.getEntity(lid.toString()))]).toEqual([2, had - 2, true]);
  for (const { lid, spot } of lying) {
    // She may have gone on in the meantime.
    Object.assign(own, spot);
    ask(() => map.pickUp(lid));
  }
  const back = gd.bag.bagDic[fused.lid.toString()];
  expect([told, { ...back, gridIndex: 0 }, gd.bag.getCount(3041)]).toEqual([[], before, had]);
});

test('plain pieces pay; one into which something was built stays, unless it was chosen by hand and is the last', () => {
  const { client, server, gd, ask } = entered();
  const { net, cm } = client.game;
  const recipeOf = (product: number, group: number) =>
    Object.values(cm.compound[group] ?? {}).flatMap((rows) => rows?.filter((row) => row.product === `${product}#1`) ?? [])[0]?.id ?? 0;
  // The first two name what the player has chosen.
  const BY_HAND = 2;
  const ways: [itemId: number, pay: () => void, pieces?: number][] = [
    [equipmentId(1, 0, 5), () => net.DevourModel.ins().devour([{ itemId: equipmentId(1, 0, 5), count: 1 }])],
    [equipmentId(0, 2, 2), () => net.ShieldcompoundModel.ins().compose(3, { itemId: equipmentId(0, 2, 2), count: 1 }, [])],
    [equipmentId(1, 0, 1), () => net.CompoundModel.ins().compose(recipeOf(equipmentId(1, 1, 1), 1000), 1, false)],
    [equipmentId(0, 1, 3), () => net.CompoundModel.ins().compose(recipeOf(equipmentId(0, 2, 3), 2), 1, false), 2],
    [equipmentId(1, 2, 1), () => net.ActivityModel.ins().claim(418, GoalType.handedIn, 1, 1)],
  ];
  const gains = [{ itemStarBean: { level: 1 } }, { refineSoulLevel: 1 }, { jingLianLevel: 1 }, { mingWenListBean: { mingwen1: {} } }];
  for (const [at, [itemId, pay, pieces = 1]] of ways.entries()) {
    const bag = new Bag(server);
    bag.items = bag.items.filter((one) => one.itemId !== itemId);
    bag.give(itemId, pieces + 1);
    const [improved] = bag.items.filter((one) => one.itemId === itemId);
    Object.assign(improved ?? {}, gains[at % gains.length]);
    bag.tell();
    const left = () => gd.bag.equipList.filter((one) => one.itemId === itemId).map(({ lid }) => String(lid));
    ask(pay);
    expect([itemId, left()]).toEqual([itemId, [String(improved?.lid)]]);
    ask(pay);
    expect([itemId, left().length]).toEqual([itemId, at < BY_HAND ? 0 : 1]);
  }
});

test('a pack that was paid for comes by letter when the bag is full', () => {
  const { client, server, gd, ask } = entered();
  const bag = server.role.parts.bag as BagState;
  bag.cells = bag.items.length;
  for (const one of bag.items) one.count = 999;
  ask(() => client.game.net.UserModel.ins().command('pay 22081'));
  expect(JSON.stringify(server.role.parts.letters)).toContain('3031#2&3041#20');
  expect(gd.bag.getCount(6)).toBe(3100);
});

test('what was drawn and not yet handed over is there on the next entering', () => {
  const { server, gd, ask } = entered();
  const had = gd.bag.getCount(3044);
  (server.role.parts.prize as { prize?: unknown }).prize = [3044, 5];
  ask(() => server.game.enter(server));
  expect([gd.bag.getCount(3044) - had, (server.role.parts.prize as { prize?: unknown }).prize]).toEqual([5, undefined]);
});

test('with full bags whatever gives something is refused before chance decides, and nothing has changed', () => {
  const { client, server, gd, cm, told, ask, lidOf } = entered();
  const { net } = client.game;
  const { parts } = server.role;
  const bag = parts.bag as BagState;
  bag.cells = bag.items.length;
  for (const one of bag.items) one.count = cm.item[one.itemId]?.[ItemCol.stack] ?? 1;
  const { list } = parts.inscriptions as { list: { gridIndex: number }[] };
  while (list.length < 48) list.push({ ...list[0], gridIndex: list.length });
  const idOf = (showType: number) => Object.values(cm.activitys).find((row) => row?.showType === showType)?.id ?? 0;
  const ways: Record<string, () => void> = {
    adventure: () => net.ActivityModel.ins().rollAdventure(1, 0),
    egg: () => net.ActivityModel.ins().smashEgg(idOf(100_005), 1),
    dial: () => net.ActivityModel.ins().spinDial(idOf(100_004)),
    crystals: () => net.HuntModel.ins().hunt(2422, 1),
    stone: () => net.MingwenModel.ins().cut(lidOf(Number(Object.keys(cm.yuanshi).find((id) => gd.bag.getCount(Number(id)))))),
    inscription: () => net.MingwenModel.ins().takeOut(1, 0, 4, gd.player.equipInfo[4]?.lid, 1, 0, 0),
    shield: () => net.ShieldcompoundModel.ins().compose(1, { itemId: 93408, count: 1 }, []),
    calendar: () => net.WelfareModel.ins().signIn((parts.signIn as { signed: number }).signed + 1),
  };
  for (const [name, way] of Object.entries(ways)) {
    const before = JSON.stringify(parts);
    told.length = 0;
    ask(way);
    expect([name, told.join()]).toEqual([name, expect.stringMatching(/^(铭文)?背包已满/)]);
    expect(JSON.stringify(parts) === before, name).toBe(true);
  }
});

test('a healing stone heals its wearer from what it holds, and no further', () => {
  const { client, server, gd, cm, equip, told, ask, lidOf } = entered();
  const stone = () => gd.player.getEquipByPos(403)?.healStoneBean;
  const { life, most } = server.game.world.person(server);
  ask(() => gd.store.toBuy({ storeCfg: cm.store[138] as never, count: 1 }));
  ask(() => equip.wear(1, lidOf(2900114), 403));
  expect(stone()).toEqual({ current: 50_000, max: 50_000 });
  life.hp = 1;
  client.wait(5000);
  const given = 50_000 - (stone()?.current ?? 0);
  expect([given > most.hp / 25, life.hp > given]).toEqual([true, true]);
  const worn = wornBy(server)[403];
  if (worn) wornBy(server)[403] = { ...worn, healStoneBean: { current: 7, max: 50_000 } };
  life.hp = 1;
  client.wait(10_000);
  expect([stone(), told]).toEqual([{ current: 0, max: 50_000 }, ['回春玉中的药力已耗尽']]);
});

test('what must fill up takes in what its owner hunts, tells how far it is, and can be used only when it is full', () => {
  const { client, server, gd, cm, told, ask, lidOf } = entered();
  const [ORDER, PEARL] = [3079, 3078];
  const use = () => {
    for (const id of [ORDER, PEARL]) if (gd.bag.getCount(id)) ask(() => gd.bag.sendReqUseItem(1, id, 0, lidOf(id)));
  };
  for (const row of [140, 152]) ask(() => gd.store.toBuy({ storeCfg: cm.store[row] as never, count: 1 }));
  use();
  expect(told.splice(0)).toEqual(['除妖令尚未圆满，无法使用', '悟道珠尚未圆满，无法使用']);
  const { items } = server.role.parts.bag as BagState;
  for (const [at, one] of items.entries()) {
    if (one.itemId === ORDER) items[at] = { ...one, goals: [{ current: 49, target: 50 }] };
    if (one.itemId === PEARL) items[at] = { ...one, extraExp: { current: Long.Zero, target: Long.from(10) } };
  }
  const { world } = server.game;
  world.travel(server, { mapId: 2, x: 58, y: 16 });
  client.wait(300);
  const hunter = world.person(server);
  for (const beast of hunter.scene.monsters.slice(0, 2)) beast.fell(hunter);
  client.wait(100);
  const shown = [ORDER, PEARL].map((id) => {
    client.game.tipsManager.showTips(1, { itemId: id, lid: lidOf(id) }, 1);
    return client.texts.find((text) => text.startsWith('进度'));
  });
  expect(shown).toEqual(['进度：50/50', '进度：10/10']);
  const before = [gd.bag.getCount(1), gd.player.exp.toNumber()] as const;
  use();
  expect([gd.bag.getCount(1) - before[0], gd.player.exp.toNumber() - before[1]]).toEqual([20_000, 10]);
  expect([gd.bag.getCount(ORDER), gd.bag.getCount(PEARL), told]).toEqual([0, 0, []]);
});
