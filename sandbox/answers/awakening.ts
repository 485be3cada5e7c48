// Strengthening the slots of awakening.
import { Awake } from '../../src/net/modules/awake.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import { awakening } from '../roles/awakening.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { awakeStrong } = sampleTables();

export const awakeAnswers = answers(Awake, {
  awaken(player, role, slot) {
    const body = bodyOf(player, role);
    if (slot < 101 || slot > 109 || !wornBy(player, body)[slot]) player.refuse('暂未穿戴装备');
    const levels = awakening(player)[body];
    const level = (levels[slot] ?? 0) + 1;
    payStep(player, awakeStrong[level]?.[body === 2 ? 'cost1' : 'cost']);
    levels[slot] = level;
    player.send(Awake, 210003, { roleType: body, index: slot, level });
    tellAttributes(player, body);
  },
});
