import type { Rows } from '../../tables.ts';
import { GUILD_BEASTS } from '../box/guilds.ts';

export const rows: Rows<'unionBoss'> = Object.fromEntries(
  GUILD_BEASTS.map(([monsterId, name], i) => [i + 1, { id: i + 1, name, monsterId, showRewards: 14401 + i }]),
);
