// Monsters, and what one gathers.

/** Of `MonsterRow.type`, those that are no ordinary enemy. */
export const MonsterKind = { plain: 1, boss: 4, gathering: 5, cart: 6, target: 7, pet: 8, lord: 9, summoned: 10, king: 12 } as const;
export type MonsterRow = {
  id: number;
  name: string;
  type: number;
  model: number;
  head: string;
  /** Of its name, as six hexadecimal digits. */
  color?: string;
  /** Per cent. */
  scale?: number;
  /** 1: drawn in all eight directions wherever others are drawn in four. */
  truedir?: number;
  /** 2: no bar when it is chosen. */
  fixHurt?: number;
  dieaudio?: number;
  attackaudio?: number;
  walkaudio?: number;
  /** A drop group and a base count, "id#n". */
  group?: string;
  /** Seconds. */
  reliveTime?: number;
  /** Milliseconds until it is back, and the last day of the server for which they hold: "ms#day|ms#day". */
  reliveDelay?: string;
  showLevel?: number;
  /** How it recovers, and so many seconds before whoever fights it is warned: "kind#seconds". */
  fightRec?: string;
  /** What it may leave behind, "id#id". */
  bossDrop?: string;
  /** Rows of `cm.monstertalent`, "id#id". */
  talent?: string;
  /** What a called companion says now and then, joined by "&". */
  says?: string;
};
const LEADERS: readonly number[] = [MonsterKind.boss, MonsterKind.lord, MonsterKind.king];
export const leads = (row: MonsterRow | undefined): boolean => LEADERS.includes(row?.type ?? 0);

export type MonsterTalentRow = { id: number; name: string; icon: string; desc: string };
