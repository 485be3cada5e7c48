// The settings of a role as the server keeps them, with what a new one starts with.
import { SETTINGS } from '../../src/data/settings.ts';
import { assign } from '../../src/engine/assign.ts';
import type { Payload } from '../../src/net/module.ts';
import { Role } from '../../src/net/modules/role.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { lessons } from './lessons.ts';
import { learned } from './skills.ts';

export type Setting = Payload<typeof Role, 8024>;
const setting = (id: number, more: Partial<Setting> = {}): Setting => ({ id, state: 1, state1: 0, value: 0, value2: 0, ...more });

const TOUCH_KEYS = 3000;
const DESKTOP_KEYS = 3100;
/** The sixth key belongs to the combined skill. */
const RAGE_KEY = 5;
const SKILL = 1;

/** The learned skills on the first free keys of both layouts. */
function keys(player: Player): Setting[] {
  const known = lessons.filter(({ id, cls, passive }) => cls < 100 && !passive && learned(player)[1][id]).map(({ id }) => id);
  const key = (id: number) => (skill: number) => setting(id, { value: skill, value2: SKILL });
  return known.flatMap((skill, i) => [key(TOUCH_KEYS + (i < RAGE_KEY ? i : i + 1))(skill), key(DESKTOP_KEYS + i)(skill)]);
}

/** Everything is picked up, and named on the ground. */
const pickups = Object.values(sampleTables().pickup).flatMap((rows) => Object.keys(rows ?? {}).map(Number));

export const settings = part('settings', (player): Record<number, Setting> => {
  const all = [
    ...SETTINGS.flatMap(({ id, on, value = 0 }) => (on || value ? [setting(id, { state: on ? 1 : 0, value })] : [])),
    ...pickups.map((id) => setting(id, { state1: 1 })),
    ...keys(player),
  ];
  return Object.fromEntries(all.map((one) => [one.id, one]));
});

/** Keys and fights that held a skill hold what became of it. */
export function followSkills(player: Player, became: ReadonlyMap<number, number>): void {
  for (const one of Object.values(settings(player))) {
    const [value, value2] = [one.value, one.value2].map((held) => became.get(held) ?? held) as [number, number];
    if (value === one.value && value2 === one.value2) continue;
    assign(one, { value, value2 });
    player.send(Role, 8024, one);
  }
}
