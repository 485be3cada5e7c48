// Enchants go into equipment and come out again.

import { Extra } from '../../src/data/items/records.ts';
import { assign } from '../../src/engine/assign.ts';
import { Mohun } from '../../src/net/modules/mohun.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { fusedInto, withoutExtra } from '../../src/utils/rules/improved.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { bodyOf, pieceOf } from '../bag/pieces.ts';
import { tellSlot, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import { bonuses } from '../roles/attributes.ts';
import { sampleTables } from '../tables.ts';

const { mohun } = sampleTables();
const enchantOf = (piece: Item): number => fusedInto(piece).enchant;
bonuses.push((player, body) => Object.values(wornBy(player, body)).map((piece) => mohun[enchantOf(piece)]?.attribute));

/** The enchant goes back into the bag. */
function release(bag: Bag, piece: Item): void {
  bag.give(enchantOf(piece), 1);
  assign(piece, withoutExtra(piece, Extra.enchant));
}
/** Of the piece that is worn in that slot. */
effects.set(UseType.disenchant, (player, row, count, bag) => {
  const slot = Number(row[ItemCol.useParam]);
  const piece = wornBy(player)[slot];
  if (!piece || !enchantOf(piece) || count > 1) return player.refuse('当前部位穿戴装备未附魔');
  release(bag, piece);
  tellSlot(player, 1, slot);
});
export const enchantAnswers = answers(Mohun, {
  enchant(player, role, baseLid, specLid) {
    const bag = new Bag(player);
    const { piece, slot, body } = pieceOf(player, bag, baseLid, bodyOf(player, role));
    const spec = bag.find(specLid);
    const row = mohun[spec.itemId];
    if (!row || row.subType !== rowOf(piece.itemId)[ItemCol.slot] || enchantOf(piece)) return player.refuse('该装备无法附魔');
    bag.spend(row.cost);
    bag.remove(spec, 1);
    assign(piece, { extraType: [...(piece.extraType ?? []), Extra.enchant], extraValue: [...(piece.extraValue ?? []), row.id] });
    bag.tell();
    if (slot) tellSlot(player, body, slot);
    player.send(Mohun, 186002, { roleType: body, result: true });
  },
  disenchant(player, lid) {
    const bag = new Bag(player);
    const piece = bag.find(lid);
    const row = mohun[enchantOf(piece)];
    if (!row) return player.refuse('该装备没有附魔');
    bag.spend(row.cleanCost);
    release(bag, piece);
    bag.tell();
    player.send(Mohun, 186004, true);
  },
});
