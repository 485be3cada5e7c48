// Operating activities.
export type ActivityRow = {
  id: number;
  group: number;
  extand?: string;
  /** Its first and last day; without them it runs always. */
  startTime?: number;
  overTime?: number;
  /** Days are counted from 1 the server's opening, 2 the merge of servers, 3 the role's creation. */
  timeType?: 1 | 2 | 3;
};
/** Buttons of the activity bar; the first number of `data` is the window that one opens, `channel` the only one that has it. */
export type ActiveButtonRow = { id: number; data: string; channel?: number };
/** Gifts of the publishing platforms, by page (`group`); `channel` and the level ranges are joined by "#". */
export type HalcorRewardRow = {
  id: number;
  group: number;
  channel: string;
  name: string;
  reward: string;
  register?: number;
  goal?: number;
  type?: number;
  level?: number;
  levels?: string;
  extraLvs?: string;
};
