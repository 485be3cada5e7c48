import { lair } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';
import { GUILD_BEASTS, LAIRS } from '../box/guilds.ts';

/** The guild's beasts, and lairs for teams. */
export const rows: Rows<'duplicate'> = Object.fromEntries([
  ...GUILD_BEASTS.map(([monsterId, name], i) => {
    const id = 14402 + i;
    return [id, { id, mapId: lair.id, name, duplicateType: 18, totalTime: 600, monsterId, showRewards: 14401 + i }] as const;
  }),
  ...LAIRS.map(([monsterId, name, level], i) => {
    const id = 6001 + i;
    const row = { id, mapId: lair.id, name, duplicateType: 6, totalTime: 600, monsterId, showRewards: id };
    return [id, { ...row, condition: String(10000 + level) }] as const;
  }),
]);
