import { Equip } from '../../src/net/modules/equip.ts';
import { ItemCol, STAR_ARM } from '../../src/tables/items.ts';
import { heritage } from '../../src/utils/rules/improved.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { bodyOf, pieceOf } from '../bag/pieces.ts';
import { checkWearer, tellSlot } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';

export const inheritanceAnswers = answers(Equip, {
  inherit(player, oldLid, newLid, _one, _zero, _none, kind, role) {
    const body = bodyOf(player, role);
    const bag = new Bag(player);
    const [old, heir] = [pieceOf(player, bag, oldLid, body), pieceOf(player, bag, newLid, body)];
    const slotOf = ({ itemId }: Item) => rowOf(itemId)[ItemCol.slot];
    if (oldLid.equals(newLid) || slotOf(old.piece) !== slotOf(heir.piece)) return player.refuse('只能传承给同部位的装备');
    if (rowOf(heir.piece.itemId)[ItemCol.subKind] === STAR_ARM) player.refuse('星武不能接受传承');
    if (!heir.slot) checkWearer(player, body, heir.piece, slotOf(heir.piece) ?? 0);
    const gains = heritage(old.piece, kind);
    const names = Object.keys(gains);
    if (!names.length) player.refuse('该装备没有可传承的属性');
    Object.assign(heir.piece, gains);
    Object.assign(old.piece, Object.fromEntries(names.map((name) => [name, undefined])));
    bag.tell();
    for (const { slot } of [old, heir]) if (slot) tellSlot(player, body, slot);
    player.send(Equip, 13028);
  },
});
