// Incense: as long as it burns, experience comes by itself.
import { Role } from '../../src/net/modules/role.ts';
import { effects, UseType } from '../bag/effects.ts';
import { entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { From, gainExp } from '../roles/growth.ts';

const BURNS = 300_000;
const BREATH = 10_000;
const incense = part('incense', () => ({ until: 0 }));

function breathe(player: Player): void {
  const { game, role } = player;
  const burns = incense(player).until > game.now;
  player.send(Role, 8059, burns);
  if (!burns) return;
  game.clock.after(BREATH, () => {
    if (!game.has(player)) return;
    gainExp(player, 20 * role.level, From.incense, 1, Math.floor((game.now + BREATH) / 1000));
    breathe(player);
  });
}
export const incenseEntering = entering('features', breathe);

effects.set(UseType.incense, (player, _row, count) => {
  const state = incense(player);
  const burnt = state.until <= player.game.now;
  state.until = Math.max(state.until, player.game.now) + count * BURNS;
  if (burnt) breathe(player);
});
