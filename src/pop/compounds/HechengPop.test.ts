import { expect, test, vi } from 'vitest';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import { tellSlot, wornBy } from '../../../sandbox/bag/worn.ts';
import { equipmentId } from '../../../sandbox/tables/tiers.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { BatchItemCompoundAlert, BatchItemResolveAlert } from '../../alert/batches.ts';
import type { Renderer } from '../../kit/renderer.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagPopCompound } from './BagPopCompound.ts';
import type { HechengPop } from './HechengPop.ts';
import type { ResolvePop } from './ResolvePop.ts';

const [DUST, PILL, RING] = [3045, 3008, 2000403];
/** The slot of the piece that makes it cheaper. */
const CAULDRON = 160;

function start(...args: number[]) {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const window = me.open<HechengPop>(UIType.compound, new UIData(undefined, ...args));
  return { me, gd: me.game.gd, window, page: window.page as BagPopCompound };
}
/** The recipe that makes it, for the role. */
function recipeOf(me: Client, itemId: number, hero = 1) {
  const all = Object.values(me.game.cm.compound).flatMap((parts) => Object.values(parts ?? {}).flatMap((rows) => rows ?? []));
  const found = all.find((one) => one.hero === hero && one.product === `${itemId}#1`);
  if (!found) throw new Error(`nothing makes ${itemId}`);
  return found;
}

test('a link opens the recipe that it names, for its role; the bag changes and the choice stays', () => {
  const { me, window, page } = start();
  const recipe = recipeOf(me, RING, 2);
  me.open(UIType.compound, new UIData(undefined, 0, 2, recipe.id));
  expect([page.curCfg?.id, page.heroType, window.btnRadioGrp?.selectedValue]).toEqual([recipe.id, 2, 2]);
  me.game.gd.bag.sendNotif('bag');
  expect(page.curCfg?.id).toBe(recipe.id);
  me.tap('丹药');
  expect(page.curCfg?.product).toBe('3001#3');
  me.tap('分\n解');
  me.tap('合\n成');
  me.wait(50);
  expect([(window.page as BagPopCompound).curCfg?.id, window.heroType]).toEqual([recipe.id, 2]);
});

test('a thing is made from its materials, after a question that a yes can silence', () => {
  const { me, gd, page } = start();
  me.open(UIType.compound, new UIData(undefined, 0, 1, recipeOf(me, PILL).id));
  const [pills, gold, dust] = [gd.bag.getCount(PILL), gd.bag.gold, gd.bag.getCount(DUST)];
  expect(me.texts).toContain(`${dust}/1`);
  for (const answer of ['取 消', '确 定']) {
    me.tap(page.btn1);
    me.tap('不再提示');
    me.tap(answer);
    expect(gd.bag.comPound).toBe(answer === '取 消');
  }
  me.wait(200);
  expect([gd.bag.getCount(PILL), gd.bag.gold, gd.bag.getCount(DUST)]).toEqual([pills + 1, gold - 4000, dust - 1]);
});

test('before a thing is made that can fail one reads how likely that is, and what it takes', () => {
  const { me, gd, page } = start();
  // Nothing that is worn gets used up.
  gd.player.equipInfo = {};
  const ring = equipmentId(0, 3, 3);
  me.open(UIType.compound, new UIData(undefined, 0, 1, recipeOf(me, ring).id));
  me.tap(page.btn1);
  expect(me.texts).toContain(`是否合成${me.game.cm.item[ring]?.[2]}？\n成功率50%，若失败，背包里的材料和费用不退还。`);
});

test('what is told as made is what has come', () => {
  const { me, gd } = start();
  const made: unknown[] = [];
  gd.bag.addObserver({ update: (id, count) => void (id === 'compounded' && made.push(count)) });
  const recipe = Object.values(me.game.cm.compound)
    .flatMap((parts) => Object.values(parts ?? {}).flatMap((rows) => rows ?? []))
    .find(({ product = '' }) => product === '3001#3');
  const before = gd.bag.getCount(3001);
  me.game.net.CompoundModel.ins().compose(recipe?.id ?? 0, 2, false);
  me.wait(100);
  expect([made, gd.bag.getCount(3001) - before]).toEqual([[6], 6]);
});

test('how many to make is asked only as long as the window is open', () => {
  const { me, page } = start();
  me.tap('丹药');
  me.tap(page.btn1);
  const asked = () => !!me.game.uim.getUI(UIType.batchCompound);
  expect(asked()).toBe(true);
  me.game.uim.hide(UIType.compound);
  expect(asked()).toBe(false);
});

test('the quick way costs what it says and never fails; what the server refuses stays', () => {
  const { me, gd, page } = start();
  const recipe = recipeOf(me, PILL);
  me.open(UIType.compound, new UIData(undefined, 0, 1, recipe.id));
  const [pills, diamonds] = [gd.bag.getCount(PILL), gd.bag.allmoney];
  me.tap(page.fast_check);
  me.tap(page.btn1);
  me.tap(page.btn_sure);
  me.wait(200);
  expect([gd.bag.getCount(PILL) - pills, diamonds - gd.bag.allmoney]).toEqual([1, 20]);
  me.game.net.CompoundModel.ins().compose(recipe.id, -1, false);
  me.game.net.CompoundModel.ins().compose(recipe.id, 500, false);
  me.wait(200);
  expect([gd.bag.getCount(PILL) - pills, diamonds - gd.bag.allmoney]).toEqual([1, 20]);
});

test('a price in bound money has the name of the open one: either pays', () => {
  const { me, page } = start();
  page.updateShow(recipeOf(me, DUST));
  const [, icon] = me.find('/30').parent?.children ?? [];
  me.tap(icon as never);
  expect(me.texts.filter((text) => text.endsWith('灵符'))).toEqual(['灵符']);
});

test('whoever wears the old cauldron pays less gold', () => {
  const { me, gd, page } = start();
  const cost = () => {
    page.updateShow(recipeOf(me, 3003));
    return me.texts.filter((text) => text.endsWith('/100') || text.endsWith('/80'));
  };
  expect(cost()).toEqual(['128万/80']);
  gd.player.equipInfo[CAULDRON] = undefined as never;
  expect(cost()).toEqual(['128万/100']);
});

test('a thing shows what it yields, and leaves the list while it is chosen', () => {
  const { me, gd, window } = start(1);
  const page = window.page as ResolvePop;
  me.tap('材料');
  me.tap(page.list.row(0) as Renderer);
  expect([page.yields.items.source[0], page.list.items.length]).toMatchObject([{ itemId: 1, count: 80 * gd.bag.getCount(3043) }, 1]);
  const gold = gd.bag.gold;
  me.tap(page.btn_resolve);
  me.wait(50);
  const dialog = me.game.uim.getUI<BatchItemResolveAlert>(UIType.batchResolve) as BatchItemResolveAlert;
  dialog.count.txt_input.type('5');
  me.tap(dialog.btn_sure);
  me.wait(200);
  expect([gd.bag.gold - gold, page.resolve_group.visible, page.list.items.length]).toEqual([400, false, 2]);
});

test('spare cards and books of war skills are taken apart from their own bags', () => {
  const { me, gd, window } = start(1);
  const page = window.page as ResolvePop;
  const listed = () => page.list.items.source.map((one) => one?.itemId);
  const yields = (group: string, gains: number) => {
    me.tap(group);
    const all = listed();
    const before = gd.bag.getCount(gains);
    me.tap(page.list.row(0) as Renderer);
    me.tap(page.btn_resolve);
    me.wait(50);
    const dialog = me.game.uim.getUI<BatchItemResolveAlert>(UIType.batchResolve) as BatchItemResolveAlert;
    dialog.count.txt_input.type('1');
    me.tap(dialog.btn_sure);
    me.wait(200);
    return [all, gd.bag.getCount(gains) - before, listed().length];
  };
  expect(yields('勇将', 5099)).toEqual([[5005], 2, 0]);
  expect(yields('名将', 5099)).toEqual([[5002], 5, 1]);
  expect(yields('神将', 5099)).toEqual([[5001], 10, 1]);
  expect(yields('战技', 93415)).toEqual([expect.arrayContaining([921_011]), 3, 12]);
});

test('a piece brings exactly what was shown', () => {
  const { me, gd, window } = start(1);
  const page = window.page as ResolvePop;
  me.tap('装备');
  me.tap(page.list.row(0) as Renderer);
  const shown = page.yields.items.source.map((one) => [one?.itemId ?? 0, one?.count ?? 0] as const);
  const before = shown.map(([id]) => gd.bag.getCount(id));
  me.tap(page.btn_resolve);
  me.wait(50);
  me.tap((me.game.uim.getUI<BatchItemResolveAlert>(UIType.batchResolve) as BatchItemResolveAlert).btn_sure);
  me.wait(200);
  expect(shown.map(([id], i) => [id, gd.bag.getCount(id) - (before[i] ?? 0)])).toEqual(shown);
});

test('the worn piece is a material only where the product takes its place at once, and its stars go along', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enter();
  me.wait(300);
  const { gd } = me.game;
  const [iron, steel, blade] = [0, 1, 2].map((tier) => equipmentId(1, tier, 1)) as [number, number, number];
  Object.assign(wornBy(player)[1] ?? {}, { itemId: iron, itemStarBean: { level: 2 }, refineSoulLevel: 1 });
  tellSlot(player, 1, 1);
  const bag = new Bag(player);
  bag.give(iron, 1);
  bag.give(steel, 1);
  bag.give(3041, 60);
  bag.give(1, 90_000);
  bag.tell();
  const open = (level: number, product = steel) => {
    gd.player.level = player.role.level = level;
    me.game.uim.hide(UIType.compound);
    return me.open<HechengPop>(UIType.compound, new UIData(undefined, 0, 1, recipeOf(me, product).id)).page as BagPopCompound;
  };
  open(14);
  expect(me.texts).toEqual(expect.arrayContaining(['1/2', '等级不足，暂不能穿戴']));
  open(14, 3003);
  me.find('等级不足，暂不能使用');
  gd.player.level = 80;
  gd.player.sendNotif('gatesChanged');
  expect(me.texts).not.toContain('等级不足，暂不能使用');
  const page = open(15);
  expect(me.texts).toContain('2/2');
  gd.bag.comPound = false;
  me.tap(page.btn1);
  me.find('并保留强星 2星、炼魂 1级');
  me.tap('确 定');
  me.wait(200);
  const improved = { itemId: steel, itemStarBean: { level: 2 }, refineSoulLevel: 1 };
  expect([gd.player.equipInfo[1], gd.bag.getCount(iron), gd.bag.getCount(steel)]).toMatchObject([improved, 0, 1]);
  // What fails costs the materials of the bag.
  me.tap(open(40, blade).btn1);
  me.find('穿戴中的装备不会失去');
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  me.tap('确 定');
  me.wait(200);
  luck.mockRestore();
  expect([gd.player.equipInfo[1], gd.bag.getCount(steel)]).toMatchObject([improved, 0]);
});

/** A new player with some things, who wears a piece. */
function dressed(slot: number, piece: object, ...things: [itemId: number, count: number][]) {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enter();
  me.wait(300);
  const { gd } = me.game;
  gd.player.level = player.role.level = 16;
  Object.assign(wornBy(player), { [slot]: { lid: player.game.nextId(), count: 1, gridIndex: -1, ...piece } });
  tellSlot(player, 1, slot);
  const bag = new Bag(player);
  for (const [itemId, count] of [...things, [1, 90_000] as const]) bag.give(itemId, count);
  bag.tell();
  me.wait(100);
  const open = (product: number) =>
    me.open<HechengPop>(UIType.compound, new UIData(undefined, 0, 1, recipeOf(me, product).id)).page as BagPopCompound;
  return { me, gd, open };
}

test('of what is made by the dozen one takes the place of the worn piece that was used up', () => {
  const [copper, silver] = [0, 1].map((tier) => equipmentId(0, tier, 3)) as [number, number];
  const { me, gd, open } = dressed(3, { itemId: copper, itemStarBean: { level: 3 } }, [copper, 3], [3041, 60]);
  me.tap(open(silver).btn1);
  me.wait(50);
  me.find('最多2次');
  const batch = me.game.uim.getUI(UIType.batchCompound) as BatchItemCompoundAlert;
  batch.count.value = 2;
  me.tap(batch.btn_sure);
  me.find('并保留强星 3星');
  me.tap('确 定');
  me.wait(200);
  expect([gd.player.equipInfo[3], gd.bag.getCount(copper), gd.bag.getCount(silver)]).toMatchObject([
    { itemId: silver, itemStarBean: { level: 3 } },
    0,
    1,
  ]);
});

test('a material that has become part of another piece is taken out of it, and that piece stays', () => {
  const [wolf, dipper, chaser] = [2900101, 2900102, 2900103];
  const boots = { itemId: equipmentId(0, 0, 7), extraType: [1], extraValue: [3] };
  const { me, gd, open } = dressed(7, boots, [dipper, 1], [92008, 20]);
  const page = open(wolf);
  me.tap(page.btn1);
  const { cm } = me.game;
  me.find(`合成将取出并用掉${cm.item[boots.itemId]?.[2]}上的${cm.item[chaser]?.[2]}`);
  me.tap('确 定');
  me.wait(200);
  expect([gd.bag.getCount(wolf), gd.bag.getCount(dipper), gd.player.equipInfo[7]]).toMatchObject([
    1,
    0,
    { itemId: boots.itemId, extraType: [], extraValue: [] },
  ]);
});
