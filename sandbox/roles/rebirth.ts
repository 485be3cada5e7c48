// Rebirth of a role and its hero: star points, the tasks that follow them, and the next level.
import { Role } from '../../src/net/modules/role.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { bonuses } from './attributes.ts';
import { growth, tellAttributes } from './growth.ts';
import { heroOf } from './hero.ts';
import { assign, follows, running } from './tasks.ts';
import { TRIALS, taskId } from './trial.ts';

const { rein: steps, reinLv: levels, task: tasks } = sampleTables();
const LAST_STEP = 2;

const ownerOf = (player: Player, body: Body) => (body === 1 ? growth(player) : heroOf(player));
export function stepOf(player: Player, body: Body): { level: number; point: number } {
  const { reinLevel = 0, pointLevel = 0 } = steps[ownerOf(player, body).rein ?? 1] ?? {};
  return { level: reinLevel, point: pointLevel };
}
export function tellRebirth(player: Player, body: Body): void {
  const { rein } = ownerOf(player, body);
  player.send(Role, 8005, { roleType: body, cfgId: rein, reinNum: growth(player).points, fightValue: rein * 120 });
}
/** One star point more; the tenth is followed by the next level. */
export function rise(player: Player, body: Body): void {
  ownerOf(player, body).rein++;
  tellRebirth(player, body);
  tellAttributes(player, body);
}
bonuses.push((player, body) => [levels[stepOf(player, body).level]?.[0]?.attribute]);

/** Everybody is on the way to some level. */
export function beginTrials(player: Player): void {
  for (const body of BODIES) {
    if (body === 2 && !heroOf(player).career) continue;
    const { level, point } = stepOf(player, body);
    const first = taskId(TRIALS[body], level + 1, 0);
    if (!running(player)[TRIALS[body]] && tasks[first]) assign(player, first, point);
  }
}
for (const body of BODIES)
  follows.set(TRIALS[body], (player, done) => {
    if (done % 10 < LAST_STEP) {
      assign(player, done + 1);
      return;
    }
    rise(player, body);
    const first = taskId(TRIALS[body], stepOf(player, body).level + 1, 0);
    if (tasks[first]) assign(player, first);
  });
