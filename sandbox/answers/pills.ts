// Pills add to attributes for ever; of each kind only so many help.
import { Shuxingdan } from '../../src/net/modules/shuxingdan.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import { pillsOf } from '../roles/cultivation.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { shuxingdan } = sampleTables();
const eatenPill = (itemId: number, count: number) => ({ itemId, count, fightPower: count * 20 });

export const pillAnswers = answers(Shuxingdan, {
  take(player, itemId, role) {
    const body = bodyOf(player, role);
    const row = shuxingdan[itemId];
    const eaten = pillsOf(player)[body];
    const count = (eaten[itemId] ?? 0) + 1;
    if (!row || count > row.limit) return player.refuse('已达服用上限');
    payStep(player, row.cost);
    eaten[itemId] = count;
    player.send(Shuxingdan, 117002, { roleType: body, dan: eatenPill(itemId, count) });
    tellAttributes(player, body);
  },
});
export const pillsEntering = entering('features', (player) => {
  for (const body of BODIES) {
    const danList = Object.entries(pillsOf(player)[body]).map(([itemId, count]) => eatenPill(Number(itemId), count));
    player.send(Shuxingdan, 117003, { roleType: body, danList });
  }
});
