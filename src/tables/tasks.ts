// Tasks and their goals.
export type TaskRow = {
  id: number;
  name: string;
  /** TaskType */
  type: number;
  /** The rebirth level to which a task of the trial leads. */
  star?: number;
  tip3?: string;
  /** "id#n&id#n" */
  rewards?: string;
  /** Goal ids joined by "|". */
  goals?: string;
  /** What finishing it at once costs, "id#n&id#n". */
  immediately?: string;
  /** The map NPCs that give the task and take it back. */
  fnpc?: number;
  tnpc?: number;
  /** Announced when the goals are reached. */
  tips4?: string;
  showboss?: number;
  /** In the nation war: the camp that gives it, and 100. */
  taskgroupid?: number;
};
/** `mapId`, `x` and `y` are lists joined by "#", place by place. */
export type GoalRow = {
  id: number;
  desc: string;
  count: number;
  mapId?: string;
  x?: string;
  y?: string;
  monsterId?: number;
  /** What leads to it and how it goes, "…|…{0}…". */
  goInfo?: string;
  /** What it asks for, with its parameter, and a link to where it is done. */
  type?: number;
  param?: string;
  link?: string;
};
/** An NPC's place on a map. */
export type MapNpcRow = { id: number; nid: number; mapId: number; x: number; y: number };
export type NpcRow = {
  id: number;
  name: string;
  model: number;
  /** On hosts of mini games. */
  model2?: number;
  /** Talking to it opens the dialog of this kind, or this window. */
  dialog?: number;
  window?: number;
  title?: string;
  /** Its short name, on the button that offers the talk; without it there is none. */
  little?: string;
  /** With `button`, texts joined by "&": the first is what it says, the others answer the buttons. */
  depiction?: string;
  button?: string;
  /** Teleports "id#id"; for the kinds with a menu, see their dialogs. */
  deliver?: string;
  /** "way#item&way#item" */
  wayGet?: string;
  param?: string;
  /** Instances or plays, "id#id". */
  duplicateId?: string;
};
/** A step of the weekly hunt: the `rank`th task of a ring. */
export type WeeklyTaskRow = {
  id: number;
  ring: number;
  rank: number;
  name?: string;
  description?: string;
  /** Where the wandering NPC is, and the teleport to it. */
  map?: number;
  deliver?: number;
  /** The instance of its beast, and what the first kill and every help bring. */
  duplicate?: number;
  item1?: string;
  item2?: string;
};
/** A bounty on two monsters, "id#…&id#…"; `txt` says where they are, "…&…". */
export type BountyRow = { id: number; typeName: string; monsterId: string; txt?: string; deliver?: string; rewards?: string };
/** A row of the tracker that leads to an activity with attempts left; `type` says whose, and with `disappear` 1 it goes with the last of them. */
export type TaskGuideRow = {
  id: number;
  index: number;
  condition?: string;
  type: number;
  disappear?: number;
  name: string;
  desc: string;
  /** "1#uiType#a#b" or "2#deliver" */
  link: string;
};
