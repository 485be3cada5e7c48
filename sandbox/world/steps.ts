// Steps of roles: cells that lead on, at the pace of honest feet; a portal's cell leads to another map.
import { assign } from '../../src/engine/assign.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { isPlayed } from '../roles/everybody.ts';
import type { Person } from './Person.ts';
import { visitOf } from './visits.ts';
import { breakOff } from './working.ts';

/** Milliseconds that a step may come early: networks bunch them. */
const CREDIT = 600;
/** Pixels in a millisecond, by mode: walking, running. */
export const SPEED = [0, (3.4 * 60) / 1000, (3.7 * 60) / 1000];
/** Steps that were on the way while the role changed its place. */
const STRAY = 1000;

function mayStep(person: Person, x: number, y: number, mode: number): boolean {
  const { scene, spot } = person;
  const { grid } = scene.ground;
  const speed = SPEED[mode];
  const [dx, dy] = [x - spot.x, y - spot.y];
  if (
    person.dead ||
    person.isHeld ||
    scene.round?.waits(person) ||
    scene.round?.bars(person, { x, y }) ||
    !speed ||
    Math.max(Math.abs(dx), Math.abs(dy)) > mode ||
    !grid.isFree(x, y)
  )
    return false;
  if (mode === 2 && !grid.isFree(spot.x + Math.trunc(dx / 2), spot.y + Math.trunc(dy / 2))) return false;
  const { now } = scene.game;
  const free = Math.max(person.busyUntil, now);
  if (free - now > CREDIT) return false;
  person.busyUntil = free + Math.hypot(dx * 48, dy * 32) / speed;
  return true;
}

export function step(person: Person, x: number, y: number, mode: number): boolean {
  const { scene, spot, player, id } = person;
  if (!mayStep(person, x, y, mode)) {
    const stray = scene.game.now - person.came < STRAY && Math.max(Math.abs(x - spot.x), Math.abs(y - spot.y)) > 4;
    if (!stray) player.send(MapModule, 67005, { lid: id, x: spot.x, y: spot.y, moveBack: 1 });
    return false;
  }
  breakOff(person);
  person.asleep = false;
  assign(spot, { x, y });
  scene.tell(MapModule, 67004, { lid: id, x, y, mode }, person);
  const to = scene.ground.portalAt(x, y);
  // Those whom nobody plays stay on their map.
  if (to && isPlayed(player)) scene.world.travel(player, visitOf(player)?.from ?? to);
  return true;
}
