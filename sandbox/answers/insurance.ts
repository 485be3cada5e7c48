// Insurance of pieces that a role or its hero wears, or that lie in the bag.
import type { Long } from '../../src/net/Long.ts';
import { Insureequip } from '../../src/net/modules/insureequip.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { insured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';

const { cover } = sampleTables();
const COMMON = 1;

function pieceOf(player: Player, bag: Bag, lid: Long): number {
  const worn = ([1, 2] as const).flatMap((body: Body) => Object.values(wornBy(player, body)));
  return (worn.find((piece) => piece.lid.equals(lid)) ?? bag.find(lid)).itemId;
}
const priceOf = (itemId: number) => Object.values(cover).flatMap((group) => group?.[itemId] ?? [])[0];

export const insuranceAnswers = answers(Insureequip, {
  insure(player, role, lid) {
    const bag = new Bag(player);
    const itemId = pieceOf(player, bag, lid);
    const price = priceOf(itemId);
    const own = insured(player);
    if (!price || !rowOf(itemId)[ItemCol.insurable]) return player.refuse('该装备无法投保');
    if (own.lids.includes(lid.toString())) player.refuse('该装备已投保');
    bag.spend(price.cost);
    bag.tell();
    own.lids.push(lid.toString());
    player.send(Insureequip, 116002, { roleType: role, isInsure: true, equipBean: [{ count: 1, iId: lid, insureType: COMMON }] });
  },
  release(player, role, lid) {
    const own = insured(player);
    if (!own.lids.includes(lid.toString())) player.refuse('该装备未投保');
    const bag = new Bag(player);
    const [id = 0, count = 0] = (priceOf(pieceOf(player, bag, lid))?.costReturn ?? '').split('#').map(Number);
    if (count) bag.give(id, count);
    bag.tell();
    own.lids = own.lids.filter((one) => one !== lid.toString());
    player.send(Insureequip, 116004, { roleType: role, iId: lid });
  },
});
export const insuranceEntering = entering('features', (player) => {
  const { lids } = insured(player);
  const pieces = [...new Bag(player).items, ...([1, 2] as const).flatMap((body) => Object.values(wornBy(player, body)))];
  const equipBean = pieces
    .filter(({ lid }) => lids.includes(lid.toString()))
    .map(({ lid }) => ({ count: 1, iId: lid, insureType: COMMON }));
  if (equipBean.length) player.send(Insureequip, 116002, { roleType: 1, isInsure: true, equipBean });
});
