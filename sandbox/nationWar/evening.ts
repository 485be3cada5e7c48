// The evening's battle: what is won in it counts for the prizes, and at its end everybody hears which nation has won.
import { assign } from '../../src/engine/assign.ts';
import { eventRuns } from '../activities/hours.ts';
import { Announcement, announce } from '../chat/announce.ts';
import { part } from '../game/answers.ts';
import { dayOf, nextAt } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { postPlaces } from '../mail/places.ts';
import { capital } from '../maps/capital.ts';
import { town } from '../maps/town.ts';
import { isPlayed } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { visitOf } from '../world/visits.ts';
import { campOf, inCamp, scoreOf, soldier } from './camps.ts';
import { CAMPS, NATION_WAR } from './errands.ts';

const { dailyActivityTime, guozhanRwd } = sampleTables();
/** The best of each nation, by the share that they are of it. */
const GRADES = [
  { share: 0.1, name: '前一成' },
  { share: 0.3, name: '前三成' },
  { share: 0.6, name: '前六成' },
];

const evening = part('warEvening', () => ({ day: 0, merit: 0 }));
/** Merit for the role and its nation. */
export function win(player: Player, points: number): void {
  soldier(player).score += points;
  if (!eventRuns(player, NATION_WAR)) return;
  const own = evening(player);
  const day = dayOf(player.game.now);
  assign(own, { day, merit: points + (own.day === day ? own.merit : 0) });
}
/** Those whom nobody plays fight harder for another nation each day. */
function meritOf(player: Player, day: number): number {
  if (!isPlayed(player)) return scoreOf(player) + 20 * ((campOf(player) + day) % CAMPS.length);
  const own = evening(player);
  return own.day === day ? own.merit : 0;
}

export const battleEnds = (time: number): number => nextAt(time, dailyActivityTime[NATION_WAR]?.overTime);
export function endBattle(game: Game, end: number): void {
  const day = dayOf(end);
  const nations = CAMPS.map((name, i) => {
    const soldiers = inCamp(game, i + 1).map((player) => ({ player, merit: meritOf(player, day) }));
    return { name, soldiers, merit: soldiers.reduce((sum, one) => sum + one.merit, 0) };
  }).sort((a, b) => b.merit - a.merit);
  for (const [at, { name, soldiers }] of nations.entries()) {
    const place = at + 1;
    const reached = new Map(
      soldiers
        .filter(({ merit }) => merit > 0)
        .sort((a, b) => b.merit - a.merit)
        .map(({ player }, rank) => [player, GRADES.findIndex(({ share }) => rank < Math.ceil(share * soldiers.length))]),
    );
    const played = soldiers.filter(({ player }) => isPlayed(player));
    postPlaces(played, () => ({
      title: '国战国家奖励',
      text: `${name}在今晚的国战中排名第${place}，同国将士皆有嘉奖。`,
      items: guozhanRwd[1]?.[place]?.reward,
    }));
    postPlaces(played, ({ player }) => {
      const grade = reached.get(player) ?? -1;
      const text = `您今晚的功勋进入${name}${GRADES[grade]?.name}，特此嘉奖。`;
      return { title: '国战功勋奖励', text, items: guozhanRwd[2]?.[place]?.reward.split('|')[grade] };
    });
  }
  announce(game, Announcement.nationWon, nations[0]?.name ?? '');
  for (const player of game.players.values()) {
    const person = game.world.find(player);
    if (person?.scene.map.id !== capital.id) continue;
    // The fallen, too, who would else wake up where the war was.
    if (person.dead) person.revive();
    game.world.travel(player, visitOf(player)?.from ?? { mapId: town.id, ...town.born });
  }
}
