// Levels, rebirth, privilege cards and what else belongs to a role.

/** What the next level needs; `param`: what some attributes count as a whole at this level. */
export type LevelRow = { upgrade: number; heroUpgrade: number; param?: number };
/** Privilege cards; the flags say what their owner may do. */
export type MonthCardRow = {
  id: number;
  name: string;
  /** 1 a week, 2 a month; the price in yuan, its row of `cm.recharge`, and "description&item". */
  type?: number;
  price?: number;
  rechargeId?: number;
  txt?: string;
  /** At once, and each day: "id#n&id#n". */
  reward?: string;
  dailyreward?: string;
  /** Items that the card uses by itself, "id&id". */
  use?: string;
  /** The hero may be taken back by itself. */
  role?: number;
  recovery?: number;
  warehouse?: number;
  pet?: number;
  ronglian?: number;
};
/** A pack for a VIP level: what it costs in yuan, and before. */
export type VipFuliRow = {
  level: number;
  recharge: number;
  time: number;
  rmb?: number;
  payrmb?: number;
  reward?: string;
  showcondition?: string;
};
/** The next nirvana level of a slot, for the player and for the hero. */
export type NiepanRow = {
  level?: number;
  text?: string;
  condition: number;
  condition1: number;
  /** "id#n&id#n" */
  itemid: string;
  heroCost: string;
  attribute?: string;
  /** Of the scene, on the cell of the piece. */
  effect?: number;
};
/** What amplifies a slot: `condition` and `cost` are the player's, `condition1` and `heroCost` the hero's. */
export type NiepanZengfuRow = {
  condition?: string;
  condition1?: string;
  cost?: string;
  heroCost?: string;
  attribute?: string;
  text?: string;
  effect?: number;
};
/** A row of the pick-up filter; its id is that of its setting. */
export type PickupRow = { id: number; type: number; typeName: string; itemid: number };
/** A level of the awakening slots, for the player and for the hero: what it gives, and the price of reaching it, "id#n". */
export type AwakeStrongRow = { attribute: string; attribute1: string; cost: string; cost1: string };
/** A level of the blood demon body (type 1) or the diamond body (type 2). */
export type TreasureRow = {
  id: number;
  type: number;
  level: number;
  /** The next level's row. */
  newId?: number;
  attribute?: string;
  /** Of the next level, "id#n&id#n". */
  cost?: string;
  /** Of the player, and of the hero. */
  condition?: string;
  condition1?: string;
};
/** A cutting level of the hero: ten steps fill a stage, `star` of them are done. */
export type QiegeRow = {
  level: number;
  star: number;
  /** Its title's picture. */
  name: string;
  groupName: string;
  attribute: string;
  /** Of the next step, "id#n&id#n". */
  cost?: string;
};
/** A level of a talent; `condition` is the id of another talent's level that must be reached. */
export type TianfuRow = { id: number; cls: number; group: number; name?: string; icon: string; tips: string; condition?: number };
/** Pills that a role eats up to a limit. Those of type 3 are the hero's: of life, attack and defence by `cls`. */
export type ShuxingdanRow = {
  id: number;
  type: number;
  cls: number;
  /** Of one pill, by career. */
  attribute: string;
  limit: number;
  cost: string;
};
/** A level of a war spirit; `xianzhi` is the talent level that the next one asks. */
export type ZhanlingRow = { attribute: string; xianzhi: number; cost?: string };
/** A level of a war spirit's talent, with the price of the next one. */
export type ZhanlingTfRow = { icon: string; effect: number; name: string; txt: string; cost?: string };
