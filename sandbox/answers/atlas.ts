// The monster atlas: souls wake its entries, each of them level by level.
import { Illustration } from '../../src/net/modules/illustration.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { ranked } from '../roles/everybody.ts';
import { tellAttributes } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { atlasId } from '../tables/atlas.ts';
import { sampleTables } from '../tables.ts';

const { tujian, tujianSuit } = sampleTables();
const MOST_RANKS = 10;
/** Levels by group. */
const atlas = part(
  'atlas',
  ({ role }): Record<Body, Record<number, number>> => ({ 1: role.level < 80 ? {} : { 1: 4, 2: 3, 3: 1 }, 2: {} }),
);
const ids = (player: Player, body: Body) => Object.entries(atlas(player)[body]).map(([group, level]) => atlasId(Number(group), level));

bonuses.push((player, body) => {
  const groups = Object.keys(atlas(player)[body]);
  const suits = Object.values(tujianSuit).flatMap((steps) => steps ?? []);
  const reached = suits.filter(
    ({ tujianGroup, number }) => tujianGroup.split('#').filter((group) => groups.includes(group)).length >= number,
  );
  return [...ids(player, body).map((id) => tujian[id]?.attribute), ...reached.map(({ attribute }) => attribute)];
});
/** The best ten by what their atlas is worth. */
function ranks(player: Player, body: Body) {
  const worth = (one: Player) => Object.values(atlas(one)[body]).reduce((sum, level) => sum + level * 300, one.role.level * 10);
  const all = ranked(player.game).flatMap((one) => {
    const name = body === 1 ? one.role.name : heroOf(one).name;
    return name ? [{ name, value: worth(one) }] : [];
  });
  all.sort((a, b) => b.value - a.value);
  return all.slice(0, MOST_RANKS).map((one, i) => ({ rank: i + 1, ...one }));
}
export const atlasAnswers = answers(Illustration, {
  raise(player, role, id) {
    const body = bodyOf(player, role);
    const own = atlas(player)[body];
    const row = tujian[id];
    const next = tujian[id + 1];
    if (!row || row.level !== (own[row.group] ?? 0)) return player.refuse('图鉴等级已变化');
    if (next?.group !== row.group) return player.refuse('已满级');
    demand(player, body === 2 ? next.condition2 : next.condition);
    spend(player, row.cost);
    own[row.group] = next.level;
    player.send(Illustration, 76003, { roleType: body, illustrationId: next.id });
    tellAttributes(player, body);
  },
  askRanking: (player) => player.send(Illustration, 76007, { rankData: ranks(player, 1), heroRankData: ranks(player, 2) }),
});
export const atlasEntering = entering('features', (player) => {
  for (const body of BODIES) player.send(Illustration, 76001, { roleType: body, illustrationIdList: ids(player, body) });
});
