// The forge: whatever is tried is paid first; then chance decides.
import { Extra } from '../../src/data/items/records.ts';
import { assign } from '../../src/engine/assign.ts';
import { Castsoul } from '../../src/net/modules/castsoul.ts';
import { Equip } from '../../src/net/modules/equip.ts';
import { Godcast } from '../../src/net/modules/godcast.ts';
import { Refine } from '../../src/net/modules/refine.ts';
import { Soulrefine } from '../../src/net/modules/soulrefine.ts';
import { Starequips } from '../../src/net/modules/starequips.ts';
import type { ShenZhuRow, ZhuhunRow } from '../../src/tables/forge.ts';
import { ItemCol, ItemKind, STAR_ARM, type StarRow } from '../../src/tables/items.ts';
import { pairs, priceAfter } from '../../src/utils/packed.ts';
import { fusedInto, withoutExtra } from '../../src/utils/rules/improved.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf, pieceOf } from '../bag/pieces.ts';
import { BODIES, sendWorn, tellSlot, wornBy } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds, demand } from '../roles/conditions.ts';
import { beans, forgeOf, type Line, temperedOf } from '../roles/forge.ts';
import { tellAttributes } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { sampleTables } from '../tables.ts';

const { upStar, upStarMax, jinglian, lianhun, lianhunItem, refines, zhuhun, shenZhu, star, xilian } = sampleTables();

const lucky = (chance: number): boolean => Math.random() * 10_000 < chance;

const slotOf = ({ itemId }: Item): number => rowOf(itemId)[ItemCol.slot] ?? 0;

/** The price of a star; missing material may be bought, up to so many units. */
function payStar(player: Player, bag: Bag, { cost, buyCost }: { cost: string; buyCost: string }, buys: number): void {
  const [[coin, price] = [0, 0]] = pairs(buyCost);
  for (const [itemId, count] of pairs(cost)) {
    const isCoin = rowOf(itemId)[ItemCol.kind] === ItemKind.currency;
    const missing = isCoin ? 0 : Math.max(0, count - bag.count(itemId));
    if (missing > buys) player.refuse(`${rowOf(itemId)[ItemCol.name]}不足`);
    if (missing) bag.pay(coin, price * missing);
    if (count > missing) bag.spend(`${itemId}#${count - missing}`);
  }
}

/** What was rolled and not kept yet. */
const rolls = part('washing', (): { lid?: string; attributeType: number[]; attributeValue: number[] } => ({
  attributeType: [],
  attributeValue: [],
}));
/** The two ends of a range are rolled together. */
const ROLLED: readonly (readonly (readonly [id: number, most: number])[])[] = [
  [[1, 600]],
  [
    [6, 20],
    [7, 40],
  ],
  [
    [20, 20],
    [21, 40],
  ],
  [[10, 3]],
  [[12, 300]],
  [[13, 800]],
];
function roll() {
  const chosen = ROLLED.filter(() => Math.random() < 0.55);
  const lines = (chosen.length ? chosen : ROLLED.slice(0, 1)).flatMap((line) => {
    const luck = 0.2 + 0.8 * Math.random();
    return line.map(([id, most]) => [id, Math.max(1, Math.round(most * luck))] as const);
  });
  return { attributeType: lines.map(([id]) => id), attributeValue: lines.map(([, value]) => value) };
}

export const pieceAnswers = answers(Equip, {
  raiseStar(player, lid, _place, buys, _slot, raised, units, role) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid, bodyOf(player, role));
    const level = piece.itemStarBean?.level ?? 0;
    const next = upStar[slotOf(piece)]?.[level + 1];
    const limits = upStarMax[rowOf(piece.itemId)[ItemCol.quality] ?? 0];
    const most = Math.min(limits?.levelMax ?? 0, priceAfter(limits?.bySoul, piece.refineSoulLevel ?? 0));
    if (!next || level >= most) return player.refuse('当前强星已达上限');
    payStar(player, bag, next, buys);
    const bought = raised ? Math.min(units, next.addMost) : 0;
    const [[coin, price] = [0, 0]] = pairs(next.addCost);
    if (bought) bag.pay(coin, price * bought);
    const worked = lucky(next.chance + bought * next.addChance);
    if (worked) assign(piece, { itemStarBean: { level: level + 1 } });
    bag.tell();
    const itemStarBean = piece.itemStarBean ?? { level };
    player.send(Equip, 13026, { type: slot ? 0 : 1, roleType: body, index: slot, lid, itemStarBean, success: worked ? 1 : 2 });
    if (slot) tellAttributes(player, body);
  },
  refine(player, lid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid);
    const level = piece.jingLianLevel ?? 0;
    const next = jinglian[slotOf(piece)]?.[level + 1] ?? player.refuse('已满级');
    bag.spend(next.cost);
    if (lucky(next.chance)) assign(piece, { jingLianLevel: level + 1 });
    bag.tell();
    player.send(Equip, 13032, { index: slot, lid, level: piece.jingLianLevel ?? 0 });
    if (slot) tellAttributes(player, body);
  },
  wash(player, _page, lid, _slot, role) {
    const bag = new Bag(player);
    const { piece, body } = pieceOf(player, bag, lid, bodyOf(player, role));
    bag.spend(xilian[piece.itemId]?.purifyCost ?? player.refuse('该装备无法洗炼'));
    const jiPinBean = roll();
    Object.assign(rolls(player), jiPinBean, { lid: lid.toString() });
    bag.tell();
    player.send(Equip, 13034, { lid, roleType: body, jiPinBean });
  },
  saveWashing(player, lid, role) {
    const waits = rolls(player);
    if (waits.lid !== lid.toString()) player.refuse('没有可保存的洗炼属性');
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid, bodyOf(player, role));
    const jiPinBean = { attributeType: waits.attributeType, attributeValue: waits.attributeValue };
    assign(piece, { jiPinBean });
    waits.lid = '';
    bag.tell();
    player.send(Equip, 13036, { lid, roleType: body, jiPinBean });
    if (slot) tellAttributes(player, body);
  },
});

export const soulRefineAnswers = answers(Soulrefine, {
  refine(player, _page, lid, _slot, role, added) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid, bodyOf(player, role));
    const level = piece.refineSoulLevel ?? 0;
    const next = lianhun[slotOf(piece)]?.[level + 1] ?? player.refuse('已满级');
    bag.spend(next.cost);
    for (const itemId of added) bag.take(lianhunItem[itemId]?.id ?? player.refuse('该物品无法提高成功率'), 1);
    const worked = lucky(added.reduce((sum, itemId) => sum + (lianhunItem[itemId]?.chance ?? 0), next.chance));
    if (worked) assign(piece, { refineSoulLevel: level + 1 });
    // The client raises the level by itself: only then may the piece come anew.
    player.send(Soulrefine, 180002, worked);
    bag.tell();
    if (slot) tellAttributes(player, body);
  },
});

export const refineAnswers = answers(Refine, {
  refine(player, role, slot, protect) {
    const body = bodyOf(player, role);
    const { tempered } = forgeOf(player)[body];
    const level = tempered[slot] ?? 0;
    const next = refines[slot]?.[level + 1] ?? player.refuse('已满级');
    const [condition, cost, charm, told] =
      body === 1
        ? [next.condition, next.cost, next.choiceCost, next.showCondition]
        : [next.condition1, next.cost1, next.choiceCost1, next.showCondition1];
    if (!conditionHolds(player, condition)) player.refuse(told ?? '条件不足');
    const bag = new Bag(player);
    bag.spend(cost);
    const isSafe = !charm || protect === 1;
    if (charm && protect === 1) bag.spend(charm);
    tempered[slot] = lucky(next.chance) ? level + 1 : level - (isSafe ? 0 : 1);
    bag.tell();
    player.send(Refine, 55003, { roleType: body, refineInfo: { equipSlot: slot, refileLevel: tempered[slot] }, heroId: heroOf(player).id });
    tellAttributes(player, body);
  },
});

/** One level more for the slot of a worn piece. */
function cast(player: Player, role: number, line: Line, slot: number, row: (level: number) => ZhuhunRow | ShenZhuRow | undefined) {
  const body = bodyOf(player, role);
  const own = forgeOf(player)[body][line];
  const level = (own[slot] ?? 0) + 1;
  const next = row(level) ?? player.refuse('已满级');
  if (!wornBy(player, body)[slot]) player.refuse('当前部位未穿戴装备');
  demand(player, body === 1 ? next.condition : next.condition1);
  spend(player, next.cost);
  own[slot] = level;
  return { body, level };
}
export const soulCastAnswers = answers(Castsoul, {
  cast(player, type, role) {
    const { body, level } = cast(player, role, 'awake', type, (at) => zhuhun[type]?.[at]);
    player.send(Castsoul, 181002, { soulBean: { type, level }, objType: body });
    tellAttributes(player, body);
  },
});
export const godCastAnswers = answers(Godcast, {
  cast(player, type, role) {
    const { body, level } = cast(player, role, 'cast', type, (at) => shenZhu[type]?.[at]);
    player.send(Godcast, 185002, { godCastBean: { type, level }, objType: body });
    tellAttributes(player, body);
  },
});

const armOf = (piece: Item): StarRow | undefined => star[fusedInto(piece).starArm];
/** The star arm goes back into the bag. */
function split(bag: Bag, piece: Item, arm: StarRow): void {
  bag.give(arm.itemid, 1);
  assign(piece, withoutExtra(piece, Extra.starArm));
}
/** Of the piece that is worn in that slot. */
effects.set(UseType.starSplit, (player, row, count, bag, role = 1) => {
  const body = bodyOf(player, role);
  const slot = Number(row[ItemCol.useParam]);
  const piece = wornBy(player, body)[slot];
  const arm = piece && armOf(piece);
  if (!arm || count > 1) return player.refuse('当前部位穿戴装备未融合强散');
  split(bag, piece, arm);
  tellSlot(player, body, slot);
});
export const starArmAnswers = answers(Starequips, {
  fuse(player, baseLid, role, armLid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, baseLid, bodyOf(player, role));
    const arm = bag.find(armLid);
    const row = Object.values(star).find((one) => one?.itemid === arm.itemId) ?? player.refuse('该物品无法融合');
    if (armOf(piece) || slotOf(arm) !== slotOf(piece) || rowOf(piece.itemId)[ItemCol.subKind] === STAR_ARM) player.refuse('该装备无法融合');
    bag.spend(row.cost);
    bag.remove(arm);
    assign(piece, { extraType: [...(piece.extraType ?? []), Extra.starArm], extraValue: [...(piece.extraValue ?? []), row.id] });
    bag.tell();
    if (slot) sendWorn(player, body);
    player.send(Starequips, 119002, { result: true, objType: body });
    if (slot) tellAttributes(player, body);
  },
  split(player, lid, _subtype, role) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid, bodyOf(player, role));
    const row = armOf(piece) ?? player.refuse('请放入要拆分的装备');
    bag.spend(row.splitCost);
    split(bag, piece, row);
    bag.tell();
    if (slot) sendWorn(player, body);
    player.send(Starequips, 119004, { result: true, objType: body });
    if (slot) tellAttributes(player, body);
  },
});

export const forgeEntering = entering('features', (player) => {
  for (const body of heroOf(player).career ? BODIES : ([1] as const)) {
    const { awake, cast: casts } = forgeOf(player)[body];
    player.send(Refine, 55001, { roleType: body, refineInfoList: temperedOf(player, body) });
    player.send(Castsoul, 181003, { objType: body, castSoulList: beans(awake) });
    player.send(Godcast, 185003, { objType: body, godCastList: beans(casts) });
  }
});
