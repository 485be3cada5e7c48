// Three trigrams of a rank for one of the next.
import { Compound } from '../../src/net/modules/compound.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { answers } from '../game/answers.ts';
import { sampleTables } from '../tables.ts';

const TRIGRAMS = 13;
const { compose } = sampleTables();

export const trigramAnswers = answers(Compound, {
  composeTrigram(player, recipe, lids) {
    const row = compose[recipe];
    const [[material, count] = [0, 0]] = pairs(row?.needitem2);
    if (row?.type !== TRIGRAMS || lids.length !== count) return player.refuse('请先放置八卦装备');
    const { [ItemCol.typeText]: kind, [ItemCol.rank]: rank } = rowOf(material);
    const bag = new Bag(player);
    for (const lid of lids) {
      const piece = bag.find(lid);
      const { [ItemCol.typeText]: itsKind, [ItemCol.rank]: itsRank } = rowOf(piece.itemId);
      if (itsKind !== kind || itsRank !== rank) player.refuse('请先放置八卦装备');
      bag.remove(piece, 1);
    }
    bag.give(row.targetId, 1);
    bag.tell();
    player.send(Compound, 31007, row.targetId);
  },
});
