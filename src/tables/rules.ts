// Conditions, gates, payments, attributes and tunable values.

/** What a condition of `Logic.checkCondition` asks; `show` is the id of its text, `txt` a text of its own. */
export type ConditionRow = { conditionType: number; conditionParam: string; show?: number; txt?: string };
/** Who may use a function or tab: closed on the platforms listed, else open when the condition holds (the second one for the hero). */
export type OpenLevelRow = {
  platform?: string;
  openCondition?: string;
  openCondition1?: string;
  /** Told when it is closed. */
  tips?: string;
  tips1?: string;
  /** Without it the tab has no button at all. */
  showCondition?: string;
};
export type GlobalRow = { value: string };
/** `cost` and `cost2` are an item and a count that pay in place of money. */
export type RechargeRow = {
  id: number;
  name: string;
  money: number;
  condition?: string;
  cost?: string;
  cost2?: string;
  /** Its place among the amounts that the store offers; without one it belongs to a pack. */
  shelf?: number;
};
/** `type` 1 a plain number, 3 one that the hero also sees as a share of the player's level, others hundredths of a per cent. */
export type AttributeScoreRow = {
  description: string;
  display: number;
  type: number;
  /** 1: its gains float up. */
  show?: number;
  /** The power that one point is worth. */
  score?: number;
  /** What it does, for the player to read. */
  tips?: string;
};
/** When an activity runs: minutes of the day, weekdays 1 to 7, days since the server opened. */
export type DailyActivityTimeRow = {
  id: number;
  name?: string;
  icon?: string;
  activityType: number;
  startTime: number;
  overTime: number;
  weekday?: string;
  serviceTime?: string;
  serviceStart?: number;
  serviceFinish?: number;
  platform?: string;
  reminder?: number;
  link?: string;
  param?: string;
};
export type SuperVipRow = {
  /** For members who have paid enough: what they get, and whom they may write to as "kind#value#tip#link". */
  vipReward?: string;
  picture?: string;
  money?: number;
  number?: string;
  picture1?: string;
  money1?: number;
  number1?: string;
  /** The page where a phone is bound, with {0}, {1} … for who asks. */
  phone?: string;
  channel: number;
  terminal?: number;
  link?: string;
  vipLink?: string;
  /** Pages behind each of the four entry buttons: groups joined by "&", pages by "#". */
  icon1?: string;
  icon2?: string;
  icon3?: string;
  icon4?: string;
  /** The code to scan as "picture&caption", and what is promised for it. */
  lumo3?: string;
  lumoReward?: string;
  /** 1: the client's download has a task. */
  task?: number;
};
/** A star point on the way from one rebirth level to the next; `pointLevel` counts those that are lit. */
export type ReinRow = { id: number; reinLevel: number; pointLevel: number; condition?: number };
/** Point 0 is what the rebirth level gives, the others are the star points of its trial with their prices for player and hero. */
export type ReinLvRow = {
  condition?: string;
  attribute?: string;
  desc?: string;
  cost?: string;
  cost1?: string /** Per cent. */;
  chance?: number;
};
/** What a material of rebirth gives in essence when it is dissolved, and takes when it is made. */
export type ReinMaterialRow = { id: number; gives: number; takes: number };
export type SoundRow = { id: number };
