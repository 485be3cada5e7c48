// All battles between players: who may enter, and the round that is joined.
import type { DuplicateRow } from '../../src/tables/maps.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { maps } from '../maps/maps.ts';
import type { SampleMap, Spot } from '../maps/types.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { needsFeet } from '../world/entering.ts';
import { place } from '../world/place.ts';
import { Scene } from '../world/Scene.ts';
import { beginVisit } from '../world/visits.ts';
import type { Field, Round } from './Round.ts';

const MINUTE = 60_000;
/** In a small arena, for two sides: so near that nobody begins under the screen's buttons. */
export const FACING: readonly Spot[] = [
  { x: 13, y: 15 },
  { x: 17, y: 13 },
];
export type Battle = {
  Round: new (scene: Scene, field: Field, since?: number) => Round;
  /** Where each team comes in; without any, where the map lets people in. */
  entrances?: readonly Spot[];
  /** Beasts that are there besides those of the map. */
  haunts?: SampleMap['haunts'];
  /** Refuses whoever can't fight in it. */
  admits?: (player: Player) => void;
  /** How one comes into it, when it isn't just walking in. */
  enter?: (player: Player) => void;
  /** It doesn't wait for the first player: every so many minutes, for as long as its row says. */
  every?: number;
};
type Known = Battle & { row: DuplicateRow; map: SampleMap };
const battles = new Map<number, Known>();

/** Makes a battle known by its row of `duplicate`, which names it, its map and its seconds. */
export function battle(id: number, what: Battle): void {
  const row = sampleTables().duplicate[id];
  const map = row && maps[row.mapId];
  if (!map) throw new Error(`battle ${id} has no map`);
  battles.set(id, { ...what, row, map });
  // Land that others use too is no way in.
  door(map.battle ? [...new Set([id, map.id])] : id, what.enter ?? ((player) => void enterBattle(player, id)));
}
const fieldOf = ({ row, map, entrances = [map.born] }: Known): Field => ({ id: row.id, seconds: row.totalTime ?? 0, entrances });

/** The last time that it began by the clock, or undefined when it isn't the time for it. */
export function hourOf({ now }: Game, every: number, seconds: number): number | undefined {
  const since = Math.floor(now / (every * MINUTE)) * every * MINUTE;
  return now < since + seconds * 1000 ? since : undefined;
}
const running = new WeakMap<Game, Map<number, Round>>();
function roundOf(player: Player, known: Known): Round {
  const { game } = player;
  const rounds = running.get(game) ?? new Map<number, Round>();
  running.set(game, rounds);
  const there = rounds.get(known.row.id);
  if (there?.runs) return there;
  const { every, row } = known;
  const since = every ? (hourOf(game, every, row.totalTime ?? 0) ?? player.refuse(`每${every}分钟一场，请稍候再来`)) : game.now;
  const round = start(game, known, since);
  rounds.set(row.id, round);
  return round;
}
function start(game: Game, known: Known, since = game.now): Round {
  const scene = new Scene(game.world, known.map, known.haunts ? [...known.map.haunts, ...known.haunts] : undefined);
  const round = new known.Round(scene, fieldOf(known), since);
  scene.round = round;
  return round;
}
function letInto(player: Player, { scene, field, since }: Round): void {
  beginVisit(player, { from: { ...place(player) }, duplicateId: field.id, since: Math.floor(since / 1000) });
  player.game.world.travel(player, { mapId: scene.map.id, ...(field.entrances[0] as Spot) }, scene);
}
const find = (id: number): Known | undefined => battles.get(id) ?? [...battles.values()].find(({ map }) => map.id === id);

/** Into the round that runs, or a new one; by the battle or its map. False when there is no such battle. */
export function enterBattle(player: Player, id: number): boolean {
  const known = find(id);
  if (!known) return false;
  needsFeet(player);
  known.admits?.(player);
  letInto(player, roundOf(player, known));
  return true;
}
/** Into a round of one's own, which others join only when they are brought along. */
export function challenge<R extends Round>(player: Player, id: number, prepare?: (round: R) => void, mate?: Player): void {
  const known = find(id) ?? player.refuse('没有这个战场');
  needsFeet(player);
  const round = start(player.game, known);
  prepare?.(round as R);
  letInto(player, round);
  if (mate) letInto(mate, round);
}
/** On a map of the world, for all who are there and whoever comes. */
export function hold(scene: Scene, id: number, since?: number): Round | undefined {
  const known = battles.get(id);
  if (!known || scene.round?.runs) return undefined;
  // Nobody was there to see the last one end.
  scene.round?.close();
  const round = new known.Round(scene, { ...fieldOf(known), held: true }, since);
  scene.round = round;
  for (const person of [...scene.people]) round.came(person);
  return round;
}
