// Incense: as long as it burns, experience comes by itself.
import { Role } from '../../src/net/modules/role.ts';
import { effects, UseType } from '../bag/effects.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { From, gainExp } from '../roles/growth.ts';

const BURNS = 300_000;
const BREATH = 10_000;
const incense = part('incense', () => ({ until: 0 }));

function tell(player: Player): boolean {
  const burns = incense(player).until > player.game.now;
  player.send(Role, 8059, burns);
  return burns;
}
function breathe(player: Player): boolean {
  gainExp(player, 20 * player.role.level, From.incense, 1, Math.floor((player.game.now + BREATH) / 1000));
  return tell(player);
}
const burn = (player: Player): void => void (tell(player) && whileHere(player, BREATH, breathe));
export const incenseEntering = entering('features', burn);

effects.set(UseType.incense, (player, _row, count) => {
  const state = incense(player);
  state.until = Math.max(state.until, player.game.now) + count * BURNS;
  burn(player);
});
