// The ways into places apart and out of them.
import { Nest } from '../../src/net/modules/nest.ts';
import type { Player } from '../game/Player.ts';
import { waiting } from '../maps/halls.ts';
import { maps } from '../maps/maps.ts';
import { town } from '../maps/town.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { war } from '../maps/war.ts';
import { demand } from '../roles/conditions.ts';
import { isPlayed } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import { Mate } from '../teams/mates.ts';
import { beastOf } from './beasts.ts';
import { Monster } from './Monster.ts';
import type { Person } from './Person.ts';
import { place } from './place.ts';
import { Scene } from './Scene.ts';
import { type Fit, lasting, renewed, together } from './suited.ts';
import { beginVisit, endVisit, visitOf } from './visits.ts';
import { woken } from './World.ts';

const { duplicate, mapPlay } = sampleTables();

/** Why somebody can't be let in anywhere now. Her battle or her cart only she herself gives up. */
export function hindrance(player: Player, asking = player): string | undefined {
  const { dead, round, companions } = player.game.world.person(player);
  if (dead) return '死亡状态无法进入';
  if (visitOf(player)) return '当前已在副本中';
  if (player !== asking && (round || [...companions].some(({ staysBehind }) => staysBehind))) return '正忙，请稍后再出发';
  return undefined;
}
/** Ends the request then; whoever asks for a mate reads who it is. */
export function needsFeet(player: Player, asking = player): void {
  const why = hindrance(player, asking);
  if (why) asking.refuse(`${player === asking ? '' : player.role.name}${why}`);
}
/** Onto a map that others can enter too; it may count as an instance. */
export function letIn(player: Player, mapId: number, duplicateId = 0, to?: Spot): void {
  const map = maps[mapId] ?? player.refuse('没有这个地图');
  const { world } = player.game;
  const from = { ...place(player) };
  endVisit(player);
  beginVisit(player, { from, duplicateId });
  world.travel(player, { mapId, ...(to ?? map.born) }, world.sceneOf(mapId));
}
/** Whoever comes first to a map finds its beasts as strong as suits her. */
export function measure(player: Player, mapId: number, fit: Fit): void {
  const { world } = player.game;
  const { isWatched, monsters } = world.sceneOf(mapId);
  for (const one of monsters) {
    const beast = beastOf(one.beast.look.id);
    const fights = !one.dead && one.life.hp < one.most.hp;
    if (beast && !isWatched && !fights) one.measure(fit(beast, world.person(player)));
  }
}
/** To leaders whom nobody outgrows, on a map that others can enter too. */
export function letToLeaders(player: Player, mapId: number, condition = mapPlay[mapId]?.condition, duplicateId = 0): void {
  demand(player, condition);
  needsFeet(player);
  measure(player, mapId, renewed);
  letIn(player, mapId, duplicateId);
}
/** Into an instance that nobody else sees, with its own beasts, for so many seconds; `from` is where the way out leads. */
export function letInAlone(
  player: Player,
  duplicateId: number,
  haunts: SampleMap['haunts'],
  seconds: number,
  from = { ...place(player) },
): Scene {
  const map = maps[duplicate[duplicateId]?.mapId ?? 0] ?? player.refuse('副本尚未开放');
  const scene = new Scene(player.game.world, map, haunts);
  scene.isOnce = true;
  letJoin(player, duplicateId, scene, seconds, from);
  return scene;
}
/** Places where a leader waits: whoever is sent home from him, fallen or out of time, has lost. */
const contested = new WeakSet<Scene>();
export const tellDefeat = (player: Player, scene: Scene): void => {
  if (contested.has(scene) && scene.monsters.some(({ dead }) => !dead)) player.send(Nest, 83016, { result: 0, rewardList: [] });
};
woken.push(tellDefeat);
/** Into one where a leader waits who is as strong as suits whoever comes. */
export function letInAgainst(
  player: Player,
  duplicateId: number,
  [haunt]: SampleMap['haunts'],
  seconds: number,
  fit: Fit = lasting(1),
): Scene {
  const scene = letInAlone(player, duplicateId, [], seconds);
  const beast = beastOf(haunt?.monsterId ?? 0);
  if (beast && haunt) scene.add(new Monster(scene, fit(beast, player.game.world.person(player)), haunt));
  contested.add(scene);
  return scene;
}
/** A team to a leader who is made for several. */
export function letInTogether([first, ...others]: readonly [Player, ...Player[]], duplicateId: number): Scene {
  const { monsterId = 0, totalTime = 0 } = duplicate[duplicateId] ?? {};
  const scene = letInAgainst(first, duplicateId, waiting(monsterId), totalTime, together);
  for (const one of others) {
    if (isPlayed(one)) letJoin(one, duplicateId, scene, totalTime);
    else new Mate(one, first.game.world.person(first));
  }
  return scene;
}
/** When the time of each is over where she was let in last: no other place is kept for it. */
const ends = new WeakMap<Player, number>();
/** Into an instance that was made for somebody of the same team. */
export function letJoin(
  player: Player,
  duplicateId: number,
  scene: Scene,
  seconds: number,
  from = { ...place(player) },
  to = scene.map.born,
): void {
  const { world, clock } = player.game;
  beginVisit(player, { from, duplicateId });
  world.travel(player, { mapId: scene.map.id, ...to }, scene);
  clock.clear(ends.get(player) ?? 0);
  ends.set(
    player,
    clock.after(seconds * 1000, () => {
      if (world.find(player)?.scene !== scene) return;
      letOut(player);
      tellDefeat(player, scene);
    }),
  );
}
/** To somebody's side, on a map of the world as in a place apart. */
export function letBeside(player: Player, { player: other, scene, spot }: Person): void {
  const { world, now } = player.game;
  const to = scene.freeNear(spot, 2);
  const isHere = world.person(player).scene === scene;
  const { duplicateId = 0, since = 0 } = visitOf(other) ?? {};
  if (!isHere) needsFeet(player);
  const { totalTime = 0 } = duplicate[duplicateId] ?? {};
  if (!isHere && totalTime) {
    letJoin(player, duplicateId, scene, since + totalTime - now / 1000, undefined, to);
    return;
  }
  const from = { ...place(player) };
  world.travel(player, { mapId: scene.map.id, ...to });
  if (!isHere && visitOf(other)) beginVisit(player, { from, duplicateId });
}
export function letOut(player: Player): void {
  const { world } = player.game;
  // A battle on a map of the world is left for the town, also after its end.
  const { round, map } = world.person(player).scene;
  const held = round || map === war ? { from: { mapId: town.id, ...town.born } } : undefined;
  const { from } = visitOf(player) ?? held ?? player.refuse('当前不在副本中');
  world.travel(player, from);
}
