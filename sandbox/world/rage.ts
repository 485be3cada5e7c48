// The rage of player and hero: it grows with time, and their combined skill spends all of it.
import { Long } from '../../src/net/Long.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const FULL = 100;
const GROWS = 40_000;
/** When it is full, on the server's clock. */
const rage = part('rage', () => ({ full: 0 }));

export const isRaging = (player: Player): boolean => rage(player).full <= player.game.now;
export function tellRage(player: Player): void {
  const { full } = rage(player);
  const left = Math.max(0, full - player.game.now) / GROWS;
  player.send(Fight, 69016, {
    curAnger: Math.floor(FULL * (1 - left)),
    angerTop: FULL,
    curRoundAngerTop: FULL,
    eachAddAnger: 0,
    recoverAngerFullTime: Long.from(full),
  });
}
export function spendRage(player: Player): void {
  rage(player).full = player.game.now + GROWS;
  tellRage(player);
}
