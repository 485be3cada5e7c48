// Who is in the game: what goes on as long as a role is here, and who hears that it has left.
import type { Player } from './Player.ts';

/** Told who has just come into the game. Whoever is back after a lost connection was never gone. */
export const comings: ((player: Player) => void)[] = [];
/** Told who has just left the game. A lost connection alone ends no stay. */
export const departures: ((player: Player) => void)[] = [];
/** Told whose connection is lost, and who is back on a new one. */
export const breaks: ((player: Player) => void)[] = [];

type Run = (player: Player, time: number) => boolean;
const running = new WeakMap<Player, Map<Run, number>>();

/** While this role is here, every `ms`: begun once, however often it is asked for. `run` counts from 1 and says whether it goes on. */
export function whileHere(player: Player, ms: number, run: Run): void {
  const { clock } = player.game;
  const own = running.get(player) ?? new Map<Run, number>();
  if (own.has(run) || !player.game.has(player)) return;
  let time = 0;
  const timer = clock.every(ms, () => {
    if (run(player, ++time)) return;
    clock.clear(timer);
    own.delete(run);
  });
  running.set(player, own.set(run, timer));
}
departures.push((player) => {
  for (const timer of running.get(player)?.values() ?? []) player.game.clock.clear(timer);
  running.delete(player);
});
