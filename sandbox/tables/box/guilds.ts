import type { Rows } from '../../tables.ts';

/** Whom guilds feed until they can be called. */
export const GUILD_BEASTS = [
  [121, '幽冥狼魂'],
  [122, '寒霜巨像'],
  [124, '焚天赤鳞'],
] as const;
/** Whom teams look for in their lairs, with their levels. */
export const LAIRS = [
  [137, '枯骨巢', 10],
  [138, '石像巢', 25],
  [139, '毒蛛巢', 40],
  [140, '赤鳞巢', 60],
] as const;
export const rows: Rows<'box'> = Object.fromEntries([
  ...LAIRS.map(([, , level], i) => [6001 + i, { items: `1-${300 * level};3041-${5 + 3 * i};3042-${2 + i};3005-${3 + i}` }] as const),
  ...GUILD_BEASTS.map(
    (_, i) => [14401 + i, { items: `7-${100 * (i + 1)};3041-${10 * (i + 1)};3042-${3 * (i + 1)};3005-${5 * (i + 1)}` }] as const,
  ),
]);
