// Shields are made of one item; others raise the chance.
import { Shieldcompound } from '../../src/net/modules/shieldcompound.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, part } from '../game/answers.ts';
import { demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';

const { shieldCompound } = sampleTables();
const MOST = 8;
/** Successes by recipe. */
const shields = part('shields', (): Record<number, number> => ({}));

export const shieldAnswers = answers(Shieldcompound, {
  compose(player, id, used, added) {
    const row = shieldCompound[id] ?? player.refuse('没有这个配方');
    demand(player, row.showCondition);
    const each = new Map(pairs(row.increase));
    const materials = added.flatMap((one) => (one ? [one.itemId] : []));
    if (!used || !splitNum(row.items, '#').includes(used.itemId)) return player.refuse('请选择消耗的物品');
    if (materials.length > MOST || materials.some((item) => !each.has(item))) player.refuse('一次最多可放入8个材料');
    const bag = new Bag(player);
    bag.spend(row.cost);
    bag.takeChosen(used.itemId, 1);
    for (const item of materials) bag.take(item, 1);
    const chance = Math.min(row.upProbability, row.probability + materials.reduce((sum, item) => sum + (each.get(item) ?? 0), 0));
    const [[product, count] = [0, 0]] = pairs(row.product);
    bag.needRoom([[product, count]]);
    const worked = Math.random() * 10_000 < chance;
    if (worked) bag.give(product, count);
    bag.tell();
    if (worked) shields(player)[id] = (shields(player)[id] ?? 0) + 1;
    player.send(Shieldcompound, 223002, worked);
  },
  ask: (player, id) => player.send(Shieldcompound, 223004, shields(player)[id] ?? 0),
});
