// The dark halls: whoever fells the leader of one takes a reward, of which a few come back over the day.
import { Long } from '../../src/net/Long.ts';
import { Play } from '../../src/net/modules/play.ts';
import type { MapPlayRow } from '../../src/tables/maps.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { maps } from '../maps/maps.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letToLeaders } from '../world/entering.ts';
import { limits, watchers } from '../world/Monster.ts';
import { tellEnd } from './ends.ts';
import { backAt, dropsLeft, leadersOn } from './leaders.ts';

const plays = Object.values(sampleTables().mapPlay) as MapPlayRow[];
const HALLS = 35;
const DIAMONDS = 2;
const MINUTE = 60_000;
/** How often others hear how a leader fares. */
const NEWS = 1000;

const hallOf = (mapId: number) => plays.find(({ id, mapType }) => id === mapId && mapType === HALLS);
const { maxEnterCount: MOST = 0, fixTimeAddCount: MORE = 0, fixTimeAdd = '' } = plays.find(({ mapType }) => mapType === HALLS) ?? {};
const PERIOD = (splitNum(fixTimeAdd, '#')[0] ?? 0) * MINUTE;

const kept = part('halls', () => ({ left: MOST, next: 0, reminds: {} as Record<number, number> }));
const bought = today('hallsBought', () => ({ count: 0 }));
/** As it stands now: rewards come back by the clock until there are as many as at first. */
function own(player: Player) {
  const state = kept(player);
  const { now } = player.game;
  for (; state.left < MOST && state.next && state.next <= now; state.next += PERIOD) state.left = Math.min(MOST, state.left + MORE);
  if (state.left >= MOST) state.next = 0;
  else state.next ||= now + PERIOD;
  return state;
}
const buysLeft = (player: Player, { param1 }: MapPlayRow) => (splitNum(param1, '#')[0] ?? 0) - bought(player).count;
const allowance = (player: Player) => {
  const { left, next } = own(player);
  return { mapType: HALLS, curNum: left, maxNum: MOST, recoverTime: Math.ceil(next / 1000) };
};

/** Where the leader of a play lives: on its own map, or wherever such a beast is at home. */
function leaderOf(player: Player, { id, monsterId }: MapPlayRow) {
  const home = maps[id] ?? Object.values(maps).find(({ haunts }) => haunts.some((haunt) => haunt.monsterId === monsterId));
  return home && leadersOn(player.game, home.id).find(({ beast }) => beast.look.id === monsterId);
}
export function tellPlays(player: Player, mapType: number): void {
  const rows = plays.filter((row) => row.mapType === mapType);
  const { left, reminds } = own(player);
  player.send(Play, 73010, {
    ...(mapType === HALLS ? allowance(player) : { mapType }),
    bossList: rows.flatMap((row) => {
      const leader = leaderOf(player, row);
      if (!leader) return [];
      const drops = dropsLeft(player, leader.beast.look.id);
      // On a map that sleeps it rises only when somebody comes.
      const hp = leader.dead && !backAt(leader) ? leader.beast.hp : leader.life.hp;
      return {
        ...{ mapId: row.id, ownerName: leader.owner?.name ?? '', reliveTime: backAt(leader), remind: reminds[row.id] ?? 0 },
        ...{ hp: Long.from(hp), hpTotal: Long.from(leader.beast.hp), surplusNum: mapType === HALLS ? left : drops.left },
        ...{ leftEnterBuyCount: buysLeft(player, row), ownerDropCount: drops.left, totalOwnerDropCount: drops.all },
      };
    }),
  });
}
export function remind(player: Player, mapId: number, on: number): void {
  if (!hallOf(mapId)) player.refuse('没有这个首领');
  own(player).reminds[mapId] = on ? 1 : 0;
  player.send(Play, 73015, { mapId, remind: on ? 1 : 0 });
}
const tellLeft = (player: Player, row: MapPlayRow) =>
  player.send(Play, 73021, { ...allowance(player), leftEnterBuyCount: buysLeft(player, row) });
export function buyEntry(player: Player, mapId: number): void {
  const row = hallOf(mapId) ?? player.refuse('没有这个首领');
  if (buysLeft(player, row) < 1) player.refuse('今日购买次数已用完');
  const bag = new Bag(player);
  bag.pay(DIAMONDS, splitNum(row.param1, '#')[1] ?? 0);
  bag.tell();
  bought(player).count++;
  own(player).left++;
  tellLeft(player, row);
}
for (const { id, mapType } of plays) {
  if (mapType !== HALLS) continue;
  door(id, (player) => {
    if (own(player).left < 1) player.refuse('奖励次数不足无法进入');
    letToLeaders(player, id);
  });
}

limits.push(({ scene }, { player }) => {
  const row = hallOf(scene.map.id);
  if (!row) return true;
  const state = own(player);
  if (state.left < 1) return false;
  state.left--;
  tellLeft(player, row);
  return true;
});
const told = new WeakMap<object, number>();
watchers.push((leader, owner) => {
  const { scene, dead, life, beast } = leader;
  const { game, map } = scene;
  if (!hallOf(map.id)) return;
  const everybody = () => game.players.values();
  if (dead) {
    if (owner) tellEnd(owner);
    const reliveTime = backAt(leader);
    for (const player of everybody()) player.send(Play, 73019, map.id);
    game.clock.after(reliveTime * 1000 - game.now, () => {
      for (const player of everybody()) player.send(Play, 73016, map.id);
    });
  } else if (game.now - (told.get(leader) ?? 0) >= NEWS) {
    told.set(leader, game.now);
    const news = { mapId: map.id, hp: Long.from(life.hp), totalHp: Long.from(beast.hp) };
    for (const player of everybody()) player.send(Play, 73025, news);
  }
});
