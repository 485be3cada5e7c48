// Other players: how they are dressed, and who is the best.
import { Long } from '../../src/net/Long.ts';
import { Chat } from '../../src/net/modules/chat.ts';
import { Rank } from '../../src/net/modules/rank.ts';
import { Slot } from '../../src/tables/items.ts';
import { type Body, wornBy } from '../bag/worn.ts';
import { answers } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { attributesOf } from '../roles/attributes.ts';
import { everybody, ranked } from '../roles/everybody.ts';
import { growth } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { lately } from '../roles/lately.ts';
import { look } from '../roles/seen.ts';
import { starsOf } from '../roles/starLevel.ts';

const find = (player: Player, uid: Long) =>
  everybody(player.game).find(({ role }) => role.id.equals(uid)) ?? player.refuse('没有找到该玩家');

export const lookUpAnswers = answers(Chat, {
  lookUp: (player, uid, side) => player.send(Chat, 6007, look(find(player, uid), side === 2 ? 2 : 1)),
});

const MOST = 50;
/** The hero's rankings have numbers higher by so much. */
const HERO = 100;
const levelOf = (player: Player, body: Body) => (body === 1 ? player.role : heroOf(player)).level;
const attribute = (id: number) => {
  const of = (body: Body) => lately((player) => attributesOf(player, body)[id] ?? 0);
  const measures = { 1: of(1), 2: of(2) };
  return (player: Player, body: Body) => measures[body](player);
};
const STARS = 17;
/** What is compared, by ranking. */
const COMPARED: Record<number, (player: Player, body: Body) => number> = {
  1: levelOf,
  4: (player, body) => (wornBy(player, body)[Slot.formation] ? Math.floor(levelOf(player, body) / 10) : 0),
  11: attribute(5),
  12: attribute(93),
  13: attribute(95),
  [STARS]: starsOf,
};
/** So long a ranking stands before it is reckoned anew, as its page says. */
const STANDS = 600_000;
const rankings = new WeakMap<Game, Record<number, { until: number; ranking: Ranking }>>();
type Ranking = ReturnType<typeof rank>;
function rank(player: Player, body: Body, rankType: number, measure: (player: Player, body: Body) => number) {
  const all = ranked(player.game).flatMap((one) => {
    const { name, career, sex, level } = body === 1 ? one.role : heroOf(one);
    const value = career ? measure(one, body) : 0;
    return value
      ? [
          {
            ...{ uid: one.role.id, name, career, sex, level, reinLevel: body === 1 ? growth(one).rein : 0 },
            ...{ value: Long.from(value), fakeVipLevel: rankType === STARS ? value : 0 },
          },
        ]
      : [];
  });
  return all.sort((a, b) => b.value.toNumber() - a.value.toNumber()).slice(0, MOST);
}
export const rankAnswers = answers(Rank, {
  ask(player, rankType) {
    const body = rankType > HERO ? 2 : 1;
    const measure = COMPARED[rankType % HERO];
    if (!measure) return player.refuse('没有这个排行榜');
    const { game } = player;
    const known = rankings.get(game) ?? {};
    rankings.set(game, known);
    const last = known[rankType];
    const now = last && last.until > game.now ? last : { until: game.now + STANDS, ranking: rank(player, body, rankType, measure) };
    known[rankType] = now;
    player.send(Rank, 26002, { rankType, rankDataBean: now.ranking });
  },
});
