// Insurance of pieces that a role or its hero wears, or that lie in the bag: where the fallen lose what they wear, it keeps a piece on, once.
import type { Long } from '../../src/net/Long.ts';
import { Insureequip } from '../../src/net/modules/insureequip.ts';
import { Notice } from '../../src/net/modules/notice.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag, type Item, rowOf } from '../bag/Bag.ts';
import { pieceOf } from '../bag/pieces.ts';
import { BODIES, tellSlot, wornBy } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { insured, isInsured } from '../roles/insured.ts';
import { sampleTables } from '../tables.ts';
import { LIES, layDown } from '../world/drops.ts';
import { fallen } from '../world/Person.ts';

const { cover } = sampleTables();
/** Artifacts have an insurance of their own, as they have prices of their own. */
const [COMMON, ARTIFACTS] = [1, 2];
const beanOf = ({ lid, itemId }: Item) => ({ count: 1, iId: lid, insureType: cover[ARTIFACTS]?.[itemId] ? ARTIFACTS : COMMON });

const priceOf = (itemId: number) => Object.values(cover).flatMap((group) => group?.[itemId] ?? [])[0];

const canInsure = (itemId: number) => !!priceOf(itemId) && !!rowOf(itemId)[ItemCol.insurable];
function end(player: Player, roleType: number, iId: Long): void {
  const own = insured(player);
  own.lids = own.lids.filter((one) => one !== iId.toString());
  player.send(Insureequip, 116004, { roleType, iId });
}

fallen.push((person) => {
  const { player, scene } = person;
  if (Math.random() * 100 >= (scene.map.drops ?? 0)) return;
  const worn = wornBy(player);
  const pieces = Object.entries(worn).filter(([, { itemId }]) => canInsure(itemId));
  const [slot, piece] = pieces[Math.floor(Math.random() * pieces.length)] ?? [];
  if (!piece) return;
  const name = rowOf(piece.itemId)[ItemCol.name];
  // It stays until it was read: who fights by herself may look away.
  const tell = (text: string) => (player.isCutOff ? post(player, { title: '装备掉落', text }) : player.send(Notice, 7004, text));
  if (isInsured(player, piece.lid)) {
    end(player, 1, piece.lid);
    tell(`${name}已投保，没有掉落。本次投保已用去，可再次投保。`);
    return;
  }
  delete worn[Number(slot)];
  tellSlot(player, 1, Number(slot));
  layDown(person, piece, LIES);
  tell(`${name}掉落在${scene.map.name}，只有您能拾取，${LIES / 60_000}分钟后消失。`);
});

export const insuranceAnswers = answers(Insureequip, {
  insure(player, role, lid) {
    const bag = new Bag(player);
    const { piece } = pieceOf(player, bag, lid);
    const price = priceOf(piece.itemId);
    const own = insured(player);
    if (!price || !canInsure(piece.itemId)) return player.refuse('该装备无法投保');
    if (own.lids.includes(lid.toString())) player.refuse('该装备已投保');
    bag.spend(price.cost);
    bag.tell();
    own.lids.push(lid.toString());
    player.send(Insureequip, 116002, { roleType: role, isInsure: true, equipBean: [beanOf(piece)] });
  },
  release(player, role, lid) {
    if (!isInsured(player, lid)) player.refuse('该装备未投保');
    const bag = new Bag(player);
    const [id = 0, count = 0] = splitNum(priceOf(pieceOf(player, bag, lid).piece.itemId)?.costReturn, '#');
    if (count) bag.give(id, count);
    bag.tell();
    end(player, role, lid);
  },
});
function tellPieces(player: Player, isInsure: boolean): void {
  const { lids } = insured(player);
  const pieces = [...new Bag(player).items, ...BODIES.flatMap((body) => Object.values(wornBy(player, body)))];
  const equipBean = pieces.filter(({ lid }) => lids.includes(lid.toString()) === isInsure).map(beanOf);
  if (equipBean.length) player.send(Insureequip, 116002, { roleType: 1, isInsure, equipBean });
}
export const insuranceEntering = entering('features', (player) => tellPieces(player, true));
/** An insurance may have been used up while the connection was lost. */
export const uninsuredEntering = entering('once', (player) => tellPieces(player, false));
