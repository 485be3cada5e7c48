// Gems of player and hero: unlocking sockets, setting gems in, taking them out, and letting them grow.
import { Jewelryinlay } from '../../src/net/modules/jewelryinlay.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { gemsOf } from '../roles/gems.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { gemSet, upgrade } = sampleTables();
const KINDS = [20, 21, 22, 23, 24];
const levelOf = (id: number) => (id ? (rowOf(id)[ItemCol.rank] ?? 0) : 0);
const kindOf = (id: number) => (id ? (rowOf(id)[ItemCol.subKind] ?? 0) : 0);

const beans = (slot: number, sockets: Record<number, number>) =>
  Object.entries(sockets).flatMap(([index, jewelryId]) => (jewelryId ? [{ equipIndex: slot, index: Number(index), jewelryId }] : []));
const grooves = (slot: number, sockets: Record<number, number>) =>
  Object.keys(sockets).map((socket) => ({ equipIndex: slot, grooveIndex: Number(socket) }));

function tell(player: Player, body: Body, slot: number): void {
  player.send(Jewelryinlay, 112003, { roleType: body, equipIndex: slot, jewelryBeans: beans(slot, gemsOf(player)[body][slot] ?? {}) });
  tellAttributes(player, body);
}
/** An unlocked socket. */
function socketsOf(player: Player, body: Body, slot: number, socket: number): Record<number, number> {
  const sockets = gemsOf(player)[body][slot];
  return sockets && socket in sockets ? sockets : player.refuse('请先解锁灵石孔');
}
/** One gem of a kind in a position. */
const takes = (sockets: Record<number, number>, socket: number, gem: number): boolean =>
  !Object.entries(sockets).some(([at, other]) => Number(at) !== socket && kindOf(other) === kindOf(gem));

export const gemAnswers = answers(Jewelryinlay, {
  inlay(player, role, lid, itemId, socket, slot) {
    const body = bodyOf(player, role);
    const sockets = socketsOf(player, body, slot, socket);
    const bag = new Bag(player);
    const gem = bag.find(lid);
    if (gem.itemId !== itemId || !KINDS.includes(kindOf(itemId))) player.refuse('该物品不能镶嵌');
    if (!takes(sockets, socket, itemId)) player.refuse('同一神器只能镶嵌一颗同类灵石');
    bag.remove(gem, 1);
    const old = sockets[socket];
    if (old) bag.give(old, 1);
    sockets[socket] = itemId;
    bag.tell();
    tell(player, body, slot);
  },
  takeOut(player, role, socket, slot) {
    const body = bodyOf(player, role);
    const sockets = socketsOf(player, body, slot, socket);
    const bag = new Bag(player);
    bag.give(sockets[socket] || player.refuse('该孔位没有灵石'), 1);
    sockets[socket] = 0;
    bag.tell();
    tell(player, body, slot);
  },
  openSocket(player, role, slot, socket) {
    const body = bodyOf(player, role);
    const row = gemSet[slot]?.[socket] ?? player.refuse('没有这个灵石孔');
    if (socket in (gemsOf(player)[body][slot] ?? {})) player.refuse('该灵石孔已解锁');
    const [condition, missing] = body === 2 ? [row.condition1, row.showCondition1] : [row.condition, row.showCondition];
    if (!conditionHolds(player, condition)) player.refuse(missing ?? '');
    spend(player, row.cost);
    const own = gemsOf(player)[body];
    own[slot] = { ...own[slot], [socket]: 0 };
    player.send(Jewelryinlay, 112006, { roleType: body, equipIndex: slot, grooveBeans: grooves(slot, own[slot]) });
  },
  /** The best gem of each kind that a position lacks, or has of a lower level. */
  inlayAll(player, role) {
    const body = bodyOf(player, role);
    const bag = new Bag(player);
    const own = structuredClone(gemsOf(player)[body]);
    const changed = new Set<number>();
    const best = (kind: number) =>
      bag.items.filter(({ itemId }) => kindOf(itemId) === kind).sort((a, b) => levelOf(b.itemId) - levelOf(a.itemId))[0];
    for (const [slot, sockets] of Object.entries(own))
      for (const socket of Object.keys(sockets).map(Number)) {
        const old = sockets[socket] ?? 0;
        const kinds = old ? [kindOf(old)] : KINDS;
        const gem = kinds.flatMap((kind) => best(kind) ?? []).find(({ itemId }) => takes(sockets, socket, itemId));
        if (!gem || levelOf(gem.itemId) <= levelOf(old)) continue;
        sockets[socket] = gem.itemId;
        bag.remove(gem, 1);
        if (old) bag.give(old, 1);
        changed.add(Number(slot));
      }
    if (!changed.size) player.refuse('没有可镶嵌的灵石');
    bag.tell();
    gemsOf(player)[body] = own;
    for (const slot of changed) tell(player, body, slot);
  },
  raiseInPlace(player, role, socket, slot) {
    const body = bodyOf(player, role);
    const sockets = socketsOf(player, body, slot, socket);
    const row = upgrade[sockets[socket] ?? 0] ?? player.refuse('已满级');
    spend(player, row.cost);
    sockets[socket] = splitNum(row.product, '#')[0] ?? 0;
    tell(player, body, slot);
  },
});
export const gemEntering = entering('features', (player) => {
  for (const body of BODIES) {
    const own = Object.entries(gemsOf(player)[body]);
    player.send(Jewelryinlay, 112007, { roleType: body, grooveBeans: own.flatMap(([slot, sockets]) => grooves(Number(slot), sockets)) });
    player.send(Jewelryinlay, 112004, { roleType: body, jewelryBeans: own.flatMap(([slot, sockets]) => beans(Number(slot), sockets)) });
  }
});
