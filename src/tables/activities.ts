// Operating activities.
export type ActivityRow = { id: number; group: number; extand?: string };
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
