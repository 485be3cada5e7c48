// Monsters, and what one gathers.

/** Of `MonsterRow.type`, those that are no ordinary enemy. */
export const MonsterKind = { plain: 1, gathering: 5, cart: 6 } as const;
export type MonsterRow = {
  id: number;
  name: string;
  type: number;
  model: number;
  head: string;
  scale?: number;
  /** A drop group and a base count, "id#n". */
  group?: string;
  /** Seconds. */
  reliveTime?: number;
  reliveDelay?: number;
};
