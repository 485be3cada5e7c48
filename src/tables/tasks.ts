// Tasks and their goals.
export type TaskRow = {
  id: number;
  name: string;
  /** TaskType */
  type: number;
  /** Goal ids joined by "|". */
  goals?: string;
  /** The map NPCs that give the task and take it back. */
  fnpc?: number;
  tnpc?: number;
  /** Announced when the goals are reached. */
  tips4?: string;
  showboss?: number;
};
/** `mapId`, `x` and `y` are lists joined by "#", place by place. */
export type GoalRow = { id: number; desc: string; count: number; mapId?: string; x?: string; y?: string; monsterId?: number };
/** An NPC's place on a map. */
export type MapNpcRow = { id: number; nid: number; mapId: number; x: number; y: number };
export type NpcRow = {
  id: number;
  name: string;
  model: number;
  /** On hosts of mini games. */
  model2?: number;
};
