// What comes round again by the server's clock.
import type { Game } from './Game.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** What runs as long as the game does, from the first time on that somebody asks for it. */
export function onceAGame(begin: (game: Game) => void): (game: Game) => void {
  const begun = new WeakSet<Game>();
  return (game) => {
    if (begun.has(game)) return;
    begun.add(game);
    begin(game);
  };
}
/** Whenever `every` milliseconds have begun anew, and `at` more have passed; begin it `onceAGame`. */
export function regularly(game: Game, every: number, at: number, run: () => void): void {
  game.clock.after(every - ((game.now - at) % every), () => {
    run();
    regularly(game, every, at, run);
  });
}
/** Each hour at that minute. */
export const hourly = (game: Game, minute: number, run: () => void): void => regularly(game, HOUR, minute * MINUTE, run);

const [AT_ONCE, BEAT] = [8, 20];
/** Does something for many, a few of them at each beat, so that nobody waits for it. */
export function fewAtATime<T>(game: Game, all: readonly T[], run: (one: T) => void, then = () => {}, most = AT_ONCE): void {
  for (const one of all.slice(0, most)) run(one);
  if (all.length <= most) then();
  else game.clock.after(BEAT, () => fewAtATime(game, all.slice(most), run, then, most));
}
