// Skills, their levels and breakthroughs, and buffs.

export type SkillRow = {
  id: number;
  name: string;
  icon: number;
  /** 1 to 3 the careers' own, 101 to 106 the combined skills. */
  cls: number;
  /** 2: waits for a place on the map. */
  releaseType: number;
  passive?: number;
  /** 1: takes part in the common cool-down. */
  commonCd?: number;
  /** 3: not listed. */
  isshow?: number;
};
/** One level of a skill and what rising to it asks. */
export type SkillLevelRow = {
  level: number;
  show: string;
  mp: number;
  /** Milliseconds. */
  cd: number;
  effLevelID?: number;
  condition?: string;
  /** "id#n&id#n" */
  cost?: string;
};
/** By the skill before the breakthrough. */
export type BreakthroughRow = { skill2: number /** "id#n" */; cost?: string; condition?: string };
/** A special effect of a skill; `cd` is what it takes off the cool-down, in milliseconds. */
export type SkillSpecialRow = { id: number; desc: string; cd?: number };
export type BuffRow = {
  id: number;
  name: string;
  buffeffect: number;
  bufferType: number;
  /** The item that the buff belongs to, where it has one. */
  parameter?: string;
  /** Milliseconds. */
  cdTime: number;
  /** 1: shown with its cool-down at the top of the screen. */
  cdShow?: number;
  piaozi?: number;
};
