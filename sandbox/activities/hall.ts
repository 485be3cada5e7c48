// The hall of fame: its periods are weeks, and everybody spends something.
import type { Reply } from '../../src/net/module.ts';
import type { Activity } from '../../src/net/modules/activity.ts';
import { wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { everybody, isPlayed } from '../roles/everybody.ts';
import { spentIn } from './spending.ts';
import { hallPeriod, hallWeek } from './weeks.ts';

const PLACES = 100;
const GUILDS = ['听雨楼', '镇岳盟', '青衫社', ''];

/** The same for the same name and period. */
function luck(name: string, period: number): number {
  let sum = period * 7919;
  for (const sign of name) sum = (sum * 31 + sign.charCodeAt(0)) % 10_007;
  return sum;
}
export function ranking(player: Player, period: number): Reply<typeof Activity, 4101> {
  const own = player.role.id.toString();
  const week = hallWeek - hallPeriod + period;
  const spent = (one: Player) => (isPlayed(one) ? spentIn(one, week) : luck(one.role.name, period));
  const all = everybody(player.game)
    .map((one) => ({ one, score: spent(one) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score);
  const myRank = all.findIndex(({ one }) => one.role.id.toString() === own) + 1;
  const rankList = all.slice(0, PLACES).map(({ one, score }, i) => {
    const worn = (slot: number) => wornBy(one, 1)[slot]?.itemId ?? 0;
    return {
      rank: i + 1,
      name: one.role.name,
      score,
      unionName: GUILDS[luck(one.role.name, 0) % GUILDS.length] ?? '',
      serverName: '翠谷一区',
      simpleInfo: { sex: one.role.sex, weapon: worn(1), cloth: worn(5), dunpai: worn(402), douli: worn(401), veil: worn(406) },
    };
  });
  return { period, rankList, myScore: spentIn(player, week), myRank };
}
