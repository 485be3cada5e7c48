import type { Game } from './Game.ts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Each hour at that minute; begin it once a game. */
export function hourly(game: Game, minute: number, run: () => void): void {
  const past = (game.now - minute * MINUTE) % HOUR;
  game.clock.after(HOUR - past, () => {
    run();
    hourly(game, minute, run);
  });
}
