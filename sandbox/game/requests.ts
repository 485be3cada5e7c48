// What all features bring together: the answer to each request, and what a role is sent when it enters.
import { guard } from '../../src/engine/clock.ts';
import { requestId } from '../../src/net/module.ts';
import { Answers, Closing, Daily, Entering, STAGES, worldPart } from './answers.ts';
import type { Game } from './Game.ts';
import type { Player } from './Player.ts';

/** By message id. */
export const answerTo = new Map<number, Answers['table'][string]>();

const files = import.meta.glob<object>(['../answers/*.ts', '!../answers/*.test.ts'], { eager: true });
const brought = Object.entries(files).flatMap(([path, file]) => Object.values(file).map((it) => ({ path, it: it as unknown })));

for (const { path, it } of brought) {
  if (!(it instanceof Answers)) continue;
  for (const [name, answer] of Object.entries(it.table)) {
    const id = requestId(it.module, name);
    if (answerTo.has(id)) throw new Error(`${it.module.name}.${name} is answered twice, the second time by ${path}`);
    answerTo.set(id, answer);
  }
}

const entries = brought.map(({ it }) => it).filter((it) => it instanceof Entering);
entries.sort((a, b) => STAGES.indexOf(a.stage) - STAGES.indexOf(b.stage));
const features = entries.filter(({ stage }) => stage === 'features');
/** Sends a role its data, stage after stage. */
export function sendAll(player: Player): void {
  player.told.forget();
  for (const entry of entries) {
    if (entry.stage === 'features') entry.again(player);
    else guard(() => entry.run(player));
  }
}
/** Sends a role at once what of its features' data has changed since it was told. */
export function sendNews(player: Player): void {
  for (const feature of features) feature.again(player);
}
/** How long a client may show what is no longer so. */
const STALE = 30_000;
/** Looks through all features of all players within that time, so evenly that nobody waits for it. */
export function keepTold(game: Game): void {
  let next = 0;
  let owed = 0;
  game.clock.logic.add((ms) => {
    const players = [...game.players.values()];
    const all = players.length * features.length;
    for (owed = Math.min(all, owed + (all * ms) / STALE); owed >= 1; owed--) {
      next = (next + 1) % all;
      features[next % features.length]?.again(players[Math.floor(next / features.length)] as Player);
    }
  });
}

const days = brought.map(({ it }) => it).filter((it) => it instanceof Daily);
/** Sends a role what the new day has changed, and all of its features' data: at midnight too much begins anew to compare. */
export function sendDay(player: Player): void {
  for (const day of days) guard(() => day.run(player));
  player.told.forget();
  sendNews(player);
}

const closings = brought.map(({ it }) => it).filter((it) => it instanceof Closing);
/** When each ranking ends next. */
const ends = worldPart('rankingEnds', (): Record<string, number> => ({}));
function close(game: Game, one: Closing): void {
  const all = ends(game);
  const end = all[one.name] ?? 0;
  all[one.name] = one.next(game.now);
  guard(() => one.run(game, end));
  awaitEnd(game, one);
}
function awaitEnd(game: Game, one: Closing): void {
  const all = ends(game);
  all[one.name] ??= one.next(game.now);
  const left = (all[one.name] as number) - game.now;
  if (left > 0) game.clock.after(left, () => close(game, one));
  else close(game, one);
}
/** When a game starts. */
export function awaitEnds(game: Game): void {
  for (const one of closings) awaitEnd(game, one);
}
