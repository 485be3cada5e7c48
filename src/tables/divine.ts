// The divine treasure, divine weapons, sacred beasts and soul pets.

/** A level of the treasure. */
export type ShenbaoRow = {
  rank: number;
  star: number;
  /** Of the scene. */
  effect?: number;
  /** "id#v|id#v", for each career when joined by "&". */
  attribute: string;
  txt?: string;
  /** Of reaching this level: "id#n&id#n". */
  cost: string;
  condition?: string;
  /** The pack of the treasure shop that goes with this level, and what it holds. */
  storeid?: number;
  showGoods?: string;
};
/** A recipe of a divine weapon, which is also the weapon that comes of it. */
export type ShenbinRow = {
  id: number;
  attribute: string;
  /** What one tempering adds, in ten-thousandths, and what it costs. */
  attribute2: number;
  cost2: string;
  /** What comes of the recipe; recipes with the same box stand together under `name1`. */
  boxId: number;
  name1: string;
  name2: string;
  /** Money is the last entry. */
  cost: string;
};
/** The special effect of a divine weapon, and what it becomes when its soul is forged. */
export type TeshuRow = { txt: string };
export type DuanhunRow = { cost: string; teshu2: number };

/** A task on the way to a beast's equipment: `type` is the beast, `group` the place among its three. */
export type BeastTaskRow = { id: number; type: number; group: number; txt: string; link: string /** Joined by "#". */; goals?: string };
/** A level of a slot; `condition` is the player's, `condition2` the hero's. */
export type BeastSlotRow = { attribute: string; txt?: string; cost: string; condition?: string; condition2?: string };
/** A level of a beast's soul: `condition` and `cost` are the player's, `condition1` and `cost1` the hero's. */
export type BeastSoulRow = {
  group: number;
  name: string;
  attribute: string;
  txt?: string;
  condition?: string;
  condition1?: string;
  cost: string;
  cost1: string;
};
export type BeastReleaseRow = { condition?: string; cost?: string };

export type HuaxingRow = {
  type: number;
  name: string;
  /** Its place in the list. */
  index: number;
  icon: string;
  /** Of the scene. */
  effect: number;
  /** A row of `cm.buff`, or nothing. */
  buffers?: string;
  /** Of one level. */
  attribute: string;
  cost: string;
  maxuse: number;
  condition?: string;
};
