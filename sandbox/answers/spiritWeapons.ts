// Spirit weapons wake one after the other.
import { Lingqi } from '../../src/net/modules/lingqi.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { lingqi } = sampleTables();
const FAR = 80;
/** How many are awake. */
const awake = part('lingqi', ({ role }) => ({ count: role.level < FAR ? 0 : 2 }));
const all = (player: Player) => {
  const { count } = awake(player);
  return Object.keys(lingqi).map((id, i) => ({ id: Number(id), state: i < count ? 2 : Number(i === count) }));
};
bonuses.push((player, body) => (body === 1 ? all(player).flatMap(({ id, state }) => (state === 2 ? [lingqi[id]?.attribute] : [])) : []));

export const lingqiAnswers = answers(Lingqi, {
  raise(player, id) {
    const row = lingqi[id];
    if (!row || all(player).find((one) => one.id === id)?.state !== 1) return player.refuse('请先激活前一件灵器');
    demand(player, row.condition);
    spend(player, row.cost);
    awake(player).count++;
    player.send(Lingqi, 230003, { id, list: all(player) });
    tellAttributes(player);
  },
});
export const lingqiEntering = entering('features', (player) => player.send(Lingqi, 230002, all(player)));
