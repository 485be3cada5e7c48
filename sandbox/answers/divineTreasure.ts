// The divine treasure rises level by level.
import { Shenbao } from '../../src/net/modules/shenbao.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { treasuresOf } from '../roles/treasures.ts';
import { sampleTables } from '../tables.ts';

const { shenbao } = sampleTables();
const tell = (player: Player, roleType: Body) => player.send(Shenbao, 200002, { roleType, level: treasuresOf(player)[roleType] });

export const treasureAnswers = answers(Shenbao, {
  raise(player, role) {
    const body = bodyOf(player, role);
    const own = treasuresOf(player);
    const next = shenbao[own[body] + 1] ?? player.refuse('已满级');
    demand(player, next.condition);
    spend(player, next.cost);
    own[body]++;
    tell(player, body);
    tellAttributes(player, body);
  },
});
export const treasuresEntering = entering('features', (player) => {
  for (const body of BODIES) tell(player, body);
});
