// Inscriptions in the holes of pieces, and the stones from which they are cut.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Hunt } from '../../src/net/modules/hunt.ts';
import { Mingwen } from '../../src/net/modules/mingwen.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { bodyOf, pieceOf } from '../bag/pieces.ts';
import { tellSlot, wornBy } from '../bag/worn.ts';
import { answers, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { sampleTables } from '../tables.ts';
import { inscriptions, tellInscriptions } from './inscriptions.ts';

const { global, mingwen, yuanshi, xunbaoNum } = sampleTables();
const HOLES = ['mingwen1', 'mingwen2', 'mingwen3'] as const;
const UNLOCKS = (global[GlobalId.inscriptionHoles]?.value ?? '').split('|');
/** What a bought unit adds, in ten-thousandths. */
const UNIT = 1000;
const MAIN = 10;

/** Of equal ones only the first works. */
bonuses.push((player, body) => {
  const worn = Object.values(wornBy(player, body)).flatMap((piece) => HOLES.map((hole) => piece.mingWenListBean?.[hole]?.mingWenId ?? 0));
  return [...new Set(worn)].map((id) => mingwen[id]?.attribute);
});

function holeOf(player: Player, role: number, lid: Long, hole: number) {
  const bag = new Bag(player);
  const found = pieceOf(player, bag, lid, bodyOf(player, role));
  const name = HOLES[hole - 1] ?? player.refuse('没有这个铭文孔');
  if ((rowOf(found.piece.itemId)[ItemCol.slot] ?? 0) > MAIN) player.refuse('该装备没有铭文孔');
  const beans = found.piece.mingWenListBean ?? {};
  const change = (bean: NonNullable<(typeof beans)[typeof name]>) => {
    assign(found.piece, { mingWenListBean: { ...beans, [name]: bean } });
    bag.tell();
    if (found.slot) tellSlot(player, found.body, found.slot);
  };
  return { bag, bean: beans[name], change };
}
export const engravingAnswers = answers(Mingwen, {
  openHole(player, role, _place, _slot, lid, hole) {
    const { bag, bean, change } = holeOf(player, role, lid, hole);
    if (bean) player.refuse('该铭文孔已解锁');
    bag.spend(UNLOCKS[hole - 1]);
    change({});
  },
  set(player, role, _place, _slot, lid, mingWenId, hole) {
    const { bean, change } = holeOf(player, role, lid, hole);
    const own = inscriptions(player);
    const at = own.list.findIndex((one) => one.mingWenId === mingWenId);
    if (!bean) player.refuse('当前铭文孔位未解锁');
    if (bean?.mingWenId || at < 0) player.refuse('当前没有选中要镶嵌的铭文');
    own.list.splice(at, 1);
    change({ mingWenId, setTime: Long.from(player.game.clock.now) });
    tellInscriptions(player);
  },
  takeOut(player, role, _place, _slot, lid, hole, _bought, units) {
    const { bag, bean, change } = holeOf(player, role, lid, hole);
    const id = bean?.mingWenId ?? 0;
    const row = mingwen[id];
    if (!row) return player.refuse('该孔位没有铭文');
    bag.spend(row.cost);
    const [[coin, price] = [0, 0]] = pairs(row.probabilityCost);
    const more = Math.max(0, Math.min(10, units));
    if (more) bag.pay(coin, price * more);
    bag.needRoom([[id, 1]]);
    const worked = Math.random() * 10_000 < (row.probability ?? 10_000) + more * UNIT;
    if (worked) bag.give(id, 1);
    change(worked ? {} : (bean ?? {}));
    player.send(Mingwen, 220004, worked);
  },
  cut(player, lid) {
    const bag = new Bag(player);
    const stone = bag.find(lid);
    const cost = yuanshi[stone.itemId]?.[stone.stoneLevel ?? 0]?.cost ?? player.refuse('该物品不能切割');
    bag.spend(cost);
    bag.remove(stone, 1);
    const quality = rowOf(stone.itemId)[ItemCol.quality] ?? 0;
    const fitting = Object.keys(mingwen).filter((id) => (mingwen[id]?.quality ?? 0) <= quality);
    bag.needRoom(fitting.map((id) => [Number(id), 1]));
    const found = Math.random() < 0.3 + quality * 0.1 ? Number(fitting[Math.floor(Math.random() * fitting.length)] ?? 0) : 0;
    if (found) bag.give(found, 1);
    bag.tell();
    cuts(player).count++;
    player.send(Mingwen, 220006, found);
    tellCuts(player);
  },
});

const cuts = part('cuts', ({ role }) => ({ count: role.level < 80 ? 0 : 8, taken: [] as number[] }));
const tellCuts = (player: Player) => player.send(Hunt, 11031, { cutCount: cuts(player).count, drawRecord: cuts(player).taken });
export const cutAnswers = answers(Hunt, {
  askCuts: tellCuts,
  claimCuts(player, count) {
    const own = cuts(player);
    const row = Object.values(xunbaoNum).find((one) => one?.type === 4 && one.num === count);
    if (!row || own.count < count || own.taken.includes(count)) return player.refuse('切割次数不足');
    const bag = new Bag(player);
    for (const [id, each] of pairs(row.reward)) bag.give(id, each);
    own.taken.push(count);
    bag.tell();
    tellCuts(player);
  },
});
