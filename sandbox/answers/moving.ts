// Steps: cells that lead on, at the pace of honest feet; a portal's cell leads to another map.
import { MapModule } from '../../src/net/modules/map.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { groundOf } from '../world/ground.ts';
import { place } from '../world/World.ts';

/** Milliseconds that a step may come early: networks bunch them. */
const CREDIT = 600;
/** Pixels in a millisecond, by mode: walking, running. */
const SPEED = [0, (3.4 * 60) / 1000, (3.7 * 60) / 1000];
/** When each player's last step ends. */
const busyUntil = new WeakMap<Player, number>();

function mayStep(player: Player, x: number, y: number, mode: number): boolean {
  const at = place(player);
  const grid = groundOf(at.mapId)?.grid;
  const speed = SPEED[mode];
  const [dx, dy] = [x - at.x, y - at.y];
  if (!grid || !speed || Math.max(Math.abs(dx), Math.abs(dy)) > mode || !grid.isFree(x, y)) return false;
  if (mode === 2 && !grid.isFree(at.x + Math.trunc(dx / 2), at.y + Math.trunc(dy / 2))) return false;
  const { now } = player.game;
  const free = Math.max(busyUntil.get(player) ?? 0, now);
  if (free - now > CREDIT) return false;
  busyUntil.set(player, free + Math.hypot(dx * 48, dy * 32) / speed);
  return true;
}

export const movingAnswers = answers(MapModule, {
  send12(player, x, y, mode) {
    const at = place(player);
    const { id } = player.role;
    if (!mayStep(player, x, y, mode)) return player.send(MapModule, 67005, { lid: id, x: at.x, y: at.y, moveBack: 1 });
    Object.assign(at, { x, y });
    player.game.world.broadcast(player, MapModule, 67004, { lid: id, x, y, mode });
    const to = groundOf(at.mapId)?.portalAt(x, y);
    if (to) player.game.world.travel(player, to);
  },
});
