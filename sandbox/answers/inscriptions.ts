// The inscription bag: what lies in it, moved and tidied.
import type { Long } from '../../src/net/Long.ts';
import { Bag } from '../../src/net/modules/bag.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag as ItemBag, ownBags, rowOf } from '../bag/Bag.ts';
import { UseType } from '../bag/effects.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

type Inscription = { lid: Long; mingWenId: number; gridIndex: number };

const CELLS = 48;
const FAR = 80;
const SHARD = 2101010;
const FIRST = [3201, 3202, 3203, 3201, 3204, SHARD, SHARD, SHARD];

export const inscriptions = part('inscriptions', ({ role, game }): { list: Inscription[] } => ({
  list: role.level < FAR ? [] : FIRST.map((mingWenId, gridIndex) => ({ lid: game.nextId(), mingWenId, gridIndex })),
}));
export const tellInscriptions = (player: Player) => player.send(Bag, 10011, { mingWenList: inscriptions(player).list });
ownBags.push({
  holds: (row) => row[ItemCol.useType] === UseType.inscription,
  put(player, mingWenId, count) {
    const { list } = inscriptions(player);
    for (let i = 0; i < count; i++) {
      const gridIndex = Array.from({ length: CELLS }, (_, at) => at).find((at) => !list.some((one) => one.gridIndex === at)) ?? 0;
      list.push({ lid: player.game.nextId(), mingWenId, gridIndex });
    }
  },
  /** The client names those that it doesn't know. */
  tell: (player) => player.send(Bag, 10010, { mingWenList: inscriptions(player).list }),
  limit: { room: (player) => CELLS - inscriptions(player).list.length, full: '铭文背包已满' },
});
export function recycleInscriptions(player: Player, lids: readonly Long[]): void {
  const own = inscriptions(player);
  const chosen = own.list.filter(({ lid }) => lids.some((one) => one.equals(lid)));
  if (!chosen.length) player.refuse('铭文不在背包中');
  const bag = new ItemBag(player);
  for (const { mingWenId } of chosen) for (const [id, count] of pairs(rowOf(mingWenId)[ItemCol.recycleYield])) bag.give(id, count);
  own.list = own.list.filter((one) => !chosen.includes(one));
  bag.tell();
  tellInscriptions(player);
}

export const inscriptionsEntering = entering('bag', tellInscriptions);
export const inscriptionAnswers = answers(Bag, {
  tidyInscriptions(player) {
    const { list } = inscriptions(player);
    list.sort((a, b) => a.mingWenId - b.mingWenId);
    for (const [place, one] of list.entries()) one.gridIndex = place;
    tellInscriptions(player);
  },
  moveInscription(player, lid, place) {
    const { list } = inscriptions(player);
    const moved = list.find((one) => one.lid.equals(lid));
    if (!moved || place < 0 || place >= CELLS) return player.refuse('铭文不在背包中');
    const other = list.find((one) => one.gridIndex === place);
    if (other) other.gridIndex = moved.gridIndex;
    moved.gridIndex = place;
    tellInscriptions(player);
  },
});
