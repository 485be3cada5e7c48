// Divine weapons: made, tempered, forged and joined with a piece. What is tried is paid first; then chance decides.
import { Extra } from '../../src/data/items/records.ts';
import { assign } from '../../src/engine/assign.ts';
import { Shenbing } from '../../src/net/modules/shenbing.ts';
import { Shenwu } from '../../src/net/modules/shenwu.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { careerPart, multiplied, pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { pieceOf } from '../bag/pieces.ts';
import { type Body, sendWorn, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses, fightPower, gifts } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';
import { FRAGMENTS, SOULS } from '../roles/weapons.ts';
import { sampleTables } from '../tables.ts';

const { shenbin, duanhun, global, compose, box } = sampleTables();
const WEAPON = 997;
const FULL = 10_000;
const [TEMPERING, FORGING] = [0.85, 0.7];

const extrasOf = ({ extraType, extraValue }: Item): Record<number, number> =>
  Object.fromEntries((extraType ?? []).map((kind, i) => [kind, extraValue?.[i] ?? 0]));
function build(piece: Item, extras: Record<number, number>): void {
  const all = Object.entries({ ...extrasOf(piece), ...extras });
  assign(piece, { extraType: all.map(([kind]) => Number(kind)), extraValue: all.map(([, value]) => value) });
}
const isWeapon = (piece: Item) => rowOf(piece.itemId)[ItemCol.subKind] === WEAPON;
/** What was done to a piece shows where it is. */
function told(player: Player, bag: Bag, slot: number, body: Body): void {
  bag.tell();
  if (!slot) return;
  sendWorn(player, body);
  tellAttributes(player, body);
}

const joined = (player: Player, body: Body) =>
  Object.values(wornBy(player, body)).map((piece) => {
    const { [Extra.divineBox]: id = 0, [Extra.divineShare]: share = 0 } = extrasOf(piece);
    return multiplied(shenbin[id]?.attribute, share / FULL);
  });
bonuses.push(joined);
gifts.push((player, body) =>
  Object.values(wornBy(player, body)).flatMap((piece) => SOULS[(extrasOf(piece)[Extra.divineSpecial] ?? 0) - 1] ?? []),
);
/** Of each that lies in a worn piece. */
export const weaponPowers = (player: Player): number[] =>
  joined(player, 1).flatMap((list) => (list ? fightPower(Object.fromEntries(pairs(careerPart(list, player.role.career), '|'))) : []));

export const weaponAnswers = answers(Shenwu, {
  forge(player, id) {
    const recipe = shenbin[id] ?? player.refuse('没有这个配方');
    const bag = new Bag(player);
    bag.spend(recipe.cost);
    const itemId = splitNum(box[recipe.boxId]?.items, '-')[0] ?? 0;
    const made = { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 };
    build(made, { [Extra.divineBox]: id, [Extra.divineShare]: 1000, [Extra.divineSpecial]: 1 });
    bag.put(made);
    bag.tell();
    player.send(Shenwu, 188002, true);
  },
  infuse(player, baseLid, weaponLid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, baseLid);
    const weapon = pieceOf(player, bag, weaponLid);
    const [row, itsRow] = [rowOf(piece.itemId), rowOf(weapon.piece.itemId)];
    if (isWeapon(piece) || (row[ItemCol.rank] ?? 0) < Number(global[GlobalId.divineWeaponTier]?.value)) player.refuse('该装备无法附灵');
    if (!isWeapon(weapon.piece) || row[ItemCol.slot] !== itsRow[ItemCol.slot]) player.refuse('请选择同部位的神兵');
    bag.spend(global[GlobalId.divineWeaponPrice]?.value);
    const { [Extra.divineBox]: id = 0, [Extra.divineShare]: share = 0, [Extra.divineSpecial]: special = 0 } = extrasOf(weapon.piece);
    if (weapon.slot) delete wornBy(player, weapon.body)[weapon.slot];
    else bag.remove(weapon.piece);
    build(piece, { [Extra.divineBox]: id, [Extra.divineShare]: share, [Extra.divineSpecial]: special });
    told(player, bag, slot || weapon.slot, slot ? body : weapon.body);
    player.send(Shenwu, 188004, true);
  },
  refine(player, lid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid);
    const { [Extra.divineBox]: id = 0, [Extra.divineShare]: share = 0 } = extrasOf(piece);
    const row = (isWeapon(piece) && shenbin[id]) || player.refuse('该装备没有神兵属性');
    if (share >= FULL) player.refuse('属性已满');
    bag.spend(row.cost2);
    const worked = Math.random() < TEMPERING;
    if (worked) build(piece, { [Extra.divineShare]: Math.min(FULL, share + row.attribute2) });
    told(player, bag, slot, body);
    player.send(Shenwu, 188006, worked);
  },
  raiseSoul(player, lid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, lid);
    const next = (isWeapon(piece) && duanhun[extrasOf(piece)[Extra.divineSpecial] ?? 0]) || player.refuse('神兵锻魂已达最高等级');
    bag.spend(next.cost);
    const worked = Math.random() < FORGING;
    if (worked) build(piece, { [Extra.divineSpecial]: next.teshu2 });
    told(player, bag, slot, body);
    player.send(Shenwu, 188008, worked);
  },
});

export const fragmentAnswers = answers(Shenbing, {
  compose(player, lids, id) {
    const row = compose[id];
    const [[material, count] = [0, 0]] = pairs(row?.needitem2);
    if (!row || !FRAGMENTS.some(({ recipe }) => recipe === row.type) || lids.length !== count) return player.refuse('请先放置神兵');
    const wanted = rowOf(material);
    const bag = new Bag(player);
    for (const lid of lids) {
      const piece = bag.find(lid);
      const its = rowOf(piece.itemId);
      if (its[ItemCol.subKind] !== wanted[ItemCol.subKind] || its[ItemCol.rank] !== wanted[ItemCol.rank]) player.refuse('请先放置神兵');
      bag.remove(piece, 1);
    }
    bag.give(row.targetId, 1);
    bag.tell();
    player.send(Shenbing, 222009, row.targetId);
  },
});
