// Strengthening the slots of awakening.
import { Awake } from '../../src/net/modules/awake.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import { awakening } from '../roles/awakening.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { awakeStrong } = sampleTables();

export const awakeAnswers = answers(Awake, {
  awaken(player, role, slot) {
    const body: Body = role === 2 ? 2 : 1;
    if (slot < 101 || slot > 109 || !wornBy(player, body)[slot]) player.refuse('暂未穿戴装备');
    const levels = awakening(player)[body];
    const level = (levels[slot] ?? 0) + 1;
    const next = awakeStrong[level];
    if (!next) return player.refuse('已满级');
    const bag = new Bag(player);
    for (const [itemId, count] of pairs(body === 2 ? next.cost1 : next.cost)) bag.take(itemId, count);
    levels[slot] = level;
    bag.tell();
    player.send(Awake, 210003, { roleType: body, index: slot, level });
    tellAttributes(player, body);
  },
});
