// Promotion from rank to rank, seen by everybody on the map.
import { Junxian } from '../../src/net/modules/junxian.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { tellAttributes } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { ranksOf } from '../roles/ranks.ts';
import { idOf } from '../roles/wardrobe.ts';
import { sampleTables } from '../tables.ts';

const { junxian, conditions } = sampleTables();
const POWER = 320;

/** Ranks ask for a level only. */
function mayRise(player: Player, body: 1 | 2, condition: string | undefined): boolean {
  const { level } = body === 1 ? player.role : heroOf(player);
  return splitNum(condition, '&').every((id) => level >= Number(conditions[id]?.conditionParam ?? 0));
}
export const rankPromotions = answers(Junxian, {
  promote(player, role) {
    const body = bodyOf(player, role);
    const ranks = ranksOf(player);
    const row = junxian[ranks[body]];
    const cost = (body === 1 ? row?.cost : row?.cost1) ?? player.refuse('已达最高封号');
    if (!mayRise(player, body, body === 1 ? row?.condition : row?.condition1)) player.refuse('等级不足，无法晋升');
    spend(player, cost);
    const lv = ++ranks[body];
    player.send(Junxian, 59002, { roleType: body, lv, fightValue: lv * POWER });
    player.game.world.find(player)?.scene.tell(MapModule, 67010, { lid: idOf(player, body), roleType: body, junxianLevel: lv });
    tellAttributes(player, body);
  },
});
export const ranksEntering = entering('features', (player) => {
  for (const body of BODIES) {
    const lv = ranksOf(player)[body];
    player.send(Junxian, 59003, { roleType: body, lv, fightValue: lv * POWER, hasDrawCount: 0, lastDrawTime: 0 });
  }
});
