import { Equip } from '../../src/net/modules/equip.ts';
import { ItemCol, STAR_ARM } from '../../src/tables/items.ts';
import { FORGED } from '../../src/utils/rules/improved.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { bodyOf, pieceOf } from '../bag/pieces.ts';
import { checkWearer, tellSlot } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';

/** By the forge (1), or built into it (2). */
const GAINED: Record<number, readonly (keyof Item)[]> = {
  1: FORGED,
  2: ['extraType', 'extraValue'],
};
export const inheritanceAnswers = answers(Equip, {
  inherit(player, oldLid, newLid, _one, _zero, _none, kind, role) {
    const body = bodyOf(player, role);
    const bag = new Bag(player);
    const [old, heir] = [pieceOf(player, bag, oldLid, body), pieceOf(player, bag, newLid, body)];
    const slotOf = ({ itemId }: Item) => rowOf(itemId)[ItemCol.slot];
    const fields = GAINED[kind];
    if (!fields || oldLid.equals(newLid) || slotOf(old.piece) !== slotOf(heir.piece)) return player.refuse('只能传承给同部位的装备');
    if (rowOf(heir.piece.itemId)[ItemCol.subKind] === STAR_ARM) player.refuse('星武不能接受传承');
    if (!heir.slot) checkWearer(player, body, heir.piece, slotOf(heir.piece) ?? 0);
    if (!fields.some((name) => old.piece[name])) player.refuse('该装备没有可传承的属性');
    const gained = Object.fromEntries(fields.map((name) => [name, old.piece[name]]));
    Object.assign(old.piece, Object.fromEntries(fields.map((name) => [name, undefined])));
    Object.assign(heir.piece, gained);
    bag.tell();
    for (const { slot } of [old, heir]) if (slot) tellSlot(player, body, slot);
    player.send(Equip, 13028);
  },
});
