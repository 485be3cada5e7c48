// The ladder's steps and rewards, the trial tower, and the crystals of the guild.

/** A step of the ladder: the `order`th of its tier, or without one a tier that counts stars. */
export type LadderRankRow = { name: string; group: number; order?: number; reward?: string };
/** Of the leaders, place by place. */
export type LadderRewardRow = { item: string };
/** A stage of the trial tower, numbered through all groups. The first one of a group says when the group is open, and what is told before. */
export type TrialStageRow = {
  id: number;
  monsterId: number;
  condition?: string;
  txt?: string;
  /** What it brings, and what clearing it with three stars brings besides. */
  reward?: string;
  reward3?: string;
};
/** What the guild's crystal keeper asks for; `tips1` is "title#description", `deliver` "1#window#…" or "2#teleport". */
export type CrystalTaskRow = { cost: string; showboss: number; tips1: string; deliver: string };
/** A kind of tasks: how many a day, and "…&what another choice costs". */
export type TaskParameterRow = { num: number; parameter: string };
