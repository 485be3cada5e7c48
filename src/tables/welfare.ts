// Welfare: the goals of VIP levels, the guide, missed rewards, mining, the calendar of activities.
/** A level of the goal-VIP ladder. */
export type GoalVipRow = {
  level: number;
  name: string;
  /** It is listed only while this holds. */
  tabs?: string;
  /** The description, "@", and the numbers of its lines that are new, joined by "#". */
  explain?: string;
  reward: string;
  /** What leads to the next level: goals joined by "#". */
  goal?: string;
  tips1?: string;
  /** The purchase of the level: its row of the shop, its title, and what comes with it. */
  store?: number;
  title?: number;
  zsReward?: string;
};
/** A page of the guide. */
export type GuidePageRow = {
  id: number;
  /** 1 and 2 the tabs of the handbook, 4 the rules. */
  type2: number;
  typeName: string;
  sort: number;
  conditions?: string;
  /** 1 text, 2 groups of items, 3 figures, 4 text with items and figures. */
  type: number;
  /** A red dot until it was seen. */
  prompt?: number;
  text?: string;
  /** Items or effects, by the kind of page. */
  show?: string;
  /** Between the lines of the text. */
  range?: number;
};
export type DailyTaskRow = { id: number; openConditions?: string; showAim: string; point: number; link?: string };
/** What was missed: `items` for `cost`, "id#n". */
export type RetrieveRow = { index: number; name: string; type: number; subType: number; items: string; cost: string; show: number };
export type MineRow = { id: number; name: string; level: number };
export type MineBoxRow = { needPoints: number };
export type CalendarRow = {
  /** A row of `cm.dailyActivityTime`. */
  activityid: number;
  name: string;
  time: string;
  info1: string;
  icon: string;
  level: number;
  /** What else it takes to be let in: conditions joined by "&". */
  condition?: string;
  items: string;
  sort: number;
};
/** What the days of coming bring. */
export type LoginRewardRow = { id: number; reward: string };
/** A star of the divine weapon: what `goal` lists leads to the next one. */
export type DivineStarRow = {
  level: number;
  /** Who sees it. */
  condition?: string;
  goal?: string;
  /** Sealed until so many players of the server have come this far; meanwhile there is a trial. */
  needNum?: number;
  duplicateId?: number;
  showReward?: string;
  effect?: number;
  /** The gift that the shop sells once, and what is in it. */
  storeid?: number;
  showGoods?: string;
};
/** A part of the handbook for newcomers, in the order of reading; `pages` are divided by "@". */
export type HandbookRow = { title: string; menu: string; sub: string; pages: string };
