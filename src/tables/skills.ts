// Skills, their levels and breakthroughs, and buffs.

/** One enemy, several, or help for oneself: shields, healing, companions. */
export const SkillKind = { single: 0, group: 1, help: 2 } as const;
export type SkillKind = (typeof SkillKind)[keyof typeof SkillKind];

export type SkillRow = {
  id: number;
  name: string;
  icon: string;
  /** 0 everybody's, 1 to 3 the careers' own, 101 to 106 the combined skills. */
  cls: number;
  /** What automatic fighting uses it for. */
  kind: SkillKind;
  /** 2: waits for a place on the map. */
  releaseType: number;
  /** Cells between caster and target, and around the target where it still works. */
  range: number;
  area: number;
  /** The setting that lets automatic fighting cast it; without one it always may. */
  auto?: number;
  passive?: number;
  /** 1: takes part in the common cool-down. */
  commonCd?: number;
  /** 1: what it shows on the target stays at the point. */
  notargeteff?: number;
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
  /** Per cent of the caster's attack. */
  hurt: number;
  effLevelID?: number;
  condition?: string;
  /** "id#n&id#n" */
  cost?: string;
};
/** By the skill before the breakthrough. */
export type BreakthroughRow = { skill2: number /** "id#n" */; cost?: string; condition?: string };
/** A special effect of a skill; `cd` is what it takes off the cool-down, in milliseconds. */
export type SkillSpecialRow = { id: number; desc: string; cd?: number };
/** A blessing: the skill that it lends, "id#level", and the seconds that it lasts; without them it lasts as long as the battle. */
export type BuffChoiceRow = { id: number; skillId?: string; lasts?: number };
export type BuffRow = {
  id: number;
  name: string;
  icon?: string;
  /** What it does; `txt1` as equipment tells it. */
  txt?: string;
  txt1?: string;
  buffeffect: number;
  bufferType: number;
  /** The item that the buff belongs to, where it has one. */
  parameter?: string;
  /** Milliseconds. */
  cdTime: number;
  /** 1: shown with its cool-down at the top of the screen. */
  cdShow?: number;
  piaozi?: number;
  /** Of the scene, on whoever has it. */
  effect?: number;
};
