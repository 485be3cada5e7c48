// How things in the world look: effects, what skills show, ranks.

/** An effect of the scene. */
export type EffectRow = {
  id: number;
  /** Its animation, as figures have theirs. */
  model: number;
  /** The point of the effect that lies where it is put, for effects that are put far from what they belong to. */
  ox?: number;
  oy?: number;
  /** Per cent. */
  scale?: number;
  sound?: number;
  /** 1: lies on the ground, below everybody, wherever it was asked for. */
  flat?: number;
  /** 1: drawn as it points to the right; elsewhere it turns. */
  turns?: number;
};
/** What a skill shows: on the caster (type 0), on the target (1), or flying from one to the other (2). */
export type SkillEffectRow = {
  type: number;
  effect: number;
  /** 1 above the figures, else below them. */
  pos: number;
  delaytime?: number;
  sound?: number;
  scale?: number;
  x?: number;
  y?: number;
  rotation?: number;
  /** 1 to 3: only for casters of that career. */
  fromcareer?: number;
  /** 1: a target row that is played by something else. */
  param?: number;
};
/** An effect that a map always has. */
export type StageEffectRow = {
  stageid: number;
  eid: number;
  x: number;
  y: number;
  scale?: number;
  offsetX?: number;
  offsetY?: number;
  rotation?: number;
};
/** A military rank; `effect` by career, joined by "&", goes before the name, which may be split so too. */
export type JunxianRow = {
  id: number;
  lv: number;
  name: string;
  color: number;
  effect?: string;
  /** Of the promotion to the next rank; with a 1 the hero's. The last rank has none. */
  cost?: string;
  cost1?: string;
  condition?: string;
  condition1?: string;
  attribute?: string;
};
