import type { Rows } from '../../tables.ts';

/** Whom guilds feed until they can be called. */
export const GUILD_BEASTS = [
  [121, '幽冥狼魂'],
  [122, '寒霜巨像'],
  [124, '焚天赤鳞'],
] as const;
export const rows: Rows<'box'> = Object.fromEntries(
  GUILD_BEASTS.map((_, i) => [14401 + i, { items: `7-${100 * (i + 1)};3041-${10 * (i + 1)};3042-${3 * (i + 1)};3005-${5 * (i + 1)}` }]),
);
