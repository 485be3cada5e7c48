// Whom the player's attacks may hit, in the order of the list.
export const FIGHT_MODES: readonly { mode: number; name: string }[] = [
  { mode: 0, name: '和平' },
  { mode: 1, name: '组队' },
  { mode: 2, name: '行会' },
  { mode: 7, name: '联盟' },
  { mode: 6, name: '阵营' },
  { mode: 4, name: '全体' },
];
/** The nation war sets its own. */
export const NATION_MODE = { mode: 10, name: '国家' };
export const nameOfMode = (mode: number): string => [...FIGHT_MODES, NATION_MODE].find((row) => row.mode === mode)?.name ?? '';
