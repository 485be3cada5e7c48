import { PAUSE, rooms } from '../../npcs/rooms.ts';
import type { Rows } from '../../tables.ts';
import { MOST, upgrade } from '../level/levels.ts';

const STEP = 10;
/** More with every ten levels. */
const levels = [1, ...Array.from({ length: MOST / STEP }, (_, i) => (i + 1) * STEP)];
export const rows: Rows<'liangongfang'> = Object.fromEntries(
  rooms.map(({ id, share }) => [
    id,
    { id, pointXp: levels.map((level) => `${level}#${PAUSE}#${Math.ceil(upgrade(level) * share)}`).join('|') },
  ]),
);
