// The settings of a role as the server keeps them, with what a new one starts with.
import type { Payload } from '../../src/net/module.ts';
import type { Role } from '../../src/net/modules/role.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { lessons } from './lessons.ts';
import { learned } from './skills.ts';

export type Setting = Payload<typeof Role, 8024>;
const setting = (id: number, more: Partial<Setting> = {}): Setting => ({ id, state: 1, state1: 0, value: 0, value2: 0, ...more });

/** Names, titles, bars, levels and looks on the map. */
const SHOWN = [1131, 1149, 1158, 1159, 1171, 1192, 1195, 1198, 2008];
/** Potions for automatic use, calls for help, the hero's own call. */
const HELPS = [1230, 1231, 1232, 1233, 1234, 1235, 1236, 1237, 1222, 1223, 1225, 1242];
/** Below so many per cent, switched on or waiting for the player's word. */
const THRESHOLDS: [id: number, percent: number, on: number][] = [
  [1187, 30, 1],
  [1188, 20, 1],
  [1140, 15, 0],
  [1170, 10, 0],
  [2012, 30, 1],
  [2013, 20, 1],
  [2015, 20, 0],
];
const TOUCH_KEYS = 3000;
const DESKTOP_KEYS = 3100;
/** The sixth key belongs to the combined skill. */
const RAGE_KEY = 5;
const SKILL = 1;

/** The learned skills on the first free keys of both layouts. */
function keys(player: Player): Setting[] {
  const known = lessons.filter(({ id, cls }) => cls < 100 && learned(player)[1][id]).map(({ id }) => id);
  const key = (id: number) => (skill: number) => setting(id, { value: skill, value2: SKILL });
  return known.flatMap((skill, i) => [key(TOUCH_KEYS + (i < RAGE_KEY ? i : i + 1))(skill), key(DESKTOP_KEYS + i)(skill)]);
}

/** Everything is picked up, and named on the ground. */
const pickups = Object.values(sampleTables().pickup).flatMap((rows) => Object.keys(rows ?? {}).map(Number));

export const settings = part('settings', (player): Record<number, Setting> => {
  const automatic = lessons.flatMap(({ cls, auto }) => (cls === player.role.career && auto ? [auto] : []));
  const all = [
    ...[...SHOWN, ...HELPS, ...automatic].map((id) => setting(id)),
    ...THRESHOLDS.map(([id, value, state]) => setting(id, { value, state })),
    setting(1174, { state: 0 }),
    setting(1176),
    setting(1175, { value: 13 }),
    ...pickups.map((id) => setting(id, { state1: 1 })),
    ...keys(player),
  ];
  return Object.fromEntries(all.map((one) => [one.id, one]));
});
