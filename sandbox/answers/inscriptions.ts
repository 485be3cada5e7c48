// The inscription bag: what lies in it, moved and tidied.
import type { Long } from '../../src/net/Long.ts';
import { Bag } from '../../src/net/modules/bag.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

type Inscription = { lid: Long; mingWenId: number; gridIndex: number };

const CELLS = 48;
const FAR = 80;
const FIRST = [3201, 3202, 3203, 3201, 3204];

export const inscriptions = part('inscriptions', ({ role, game }): { list: Inscription[] } => ({
  list: role.level < FAR ? [] : FIRST.map((mingWenId, gridIndex) => ({ lid: game.nextId(), mingWenId, gridIndex })),
}));
const send = (player: Player) => player.send(Bag, 10011, { mingWenList: inscriptions(player).list });

export const inscriptionsEntering = entering('bag', send);
export const inscriptionAnswers = answers(Bag, {
  send52(player) {
    const { list } = inscriptions(player);
    list.sort((a, b) => a.mingWenId - b.mingWenId);
    for (const [place, one] of list.entries()) one.gridIndex = place;
    send(player);
  },
  send53(player, lid, place) {
    const { list } = inscriptions(player);
    const moved = list.find((one) => one.lid.equals(lid));
    if (!moved || place < 0 || place >= CELLS) return player.refuse('铭文不在背包中');
    const other = list.find((one) => one.gridIndex === place);
    if (other) other.gridIndex = moved.gridIndex;
    moved.gridIndex = place;
    send(player);
  },
});
