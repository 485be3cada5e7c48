// Levels, rebirth, privilege cards and what else belongs to a role.

/** What the next level needs. */
/** `param`: what some attributes count as a whole at this level. */
export type LevelRow = { upgrade: number; heroUpgrade: number; param?: number };
/** Privilege cards; the flags say what their owner may do. */
export type MonthCardRow = {
  id: number;
  name: string;
  /** Items that the card uses by itself, "id&id". */
  use?: string;
  /** The hero may be taken back by itself. */
  role?: number;
  recovery?: number;
  warehouse?: number;
  pet?: number;
  ronglian?: number;
};
export type VipFuliRow = { level: number; recharge: number; time: number };
/** The next nirvana level of a slot, for the player and for the hero. */
export type NiepanRow = {
  condition: number;
  condition1: number;
  /** "id#n&id#n" */
  itemid: string;
  heroCost: string;
  attribute?: string;
  /** Of the scene, on the cell of the piece. */
  effect?: number;
};
/** What amplifies a slot's nirvana. */
export type NiepanZengfuRow = { effect?: number };
/** A row of the pick-up filter; its id is that of its setting. */
export type PickupRow = { id: number; type: number; typeName: string; itemid: number };
/** A level of the awakening slots, for the player and for the hero: what it gives, and the price of reaching it, "id#n". */
export type AwakeStrongRow = { attribute: string; attribute1: string; cost: string; cost1: string };
/** A level of the blood demon body (type 1) or the diamond body (type 2). */
export type TreasureRow = { id: number; type: number; level: number };
/** A cutting level of the hero. */
export type QiegeRow = { groupName: string };
