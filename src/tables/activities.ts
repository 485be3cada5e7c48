// Operating activities.
/** What an activity's days are counted from. */
export const ActivityTime = {
  /** The opening of the server, the merge of servers, the creation of the role. */
  opened: 1,
  merged: 2,
  created: 3,
  /** Moments of the calendar: `fixStartTime` to `fixOverTime`. */
  fixed: 4,
  /** The server tells its end, to all or to those who have met a condition. */
  announced: 5,
} as const;
export type ActivityRow = {
  id: number;
  name: string;
  /** The activities of one window; those of group 999 are tabs of other windows. */
  group: number;
  /** Its page, and most rules of its red dot. */
  showType: number;
  /** A variant of the page. */
  activityType?: number;
  /** Its place in the window. */
  index?: number;
  conditions?: string;
  /** 1: the dots of its tab and its button follow its goals. */
  remind?: number;
  /** The badge on its tab. */
  label?: number;
  /** The banner above its page, or whatever else the page makes of it. */
  picture?: string;
  /** The backdrop of the whole window. */
  pageIcon?: string;
  /** In a form that the page knows. */
  param?: string;
  description?: string;
  link?: string;
  picBtnName?: string;
  timeType?: (typeof ActivityTime)[keyof typeof ActivityTime];
  /** Its first and last day; without them it runs always. */
  startTime?: number;
  overTime?: number;
  /** So long its page can still be seen; from 999 on it has no end, and countdowns run to the end of the day. */
  showOverTime?: number;
  /** Server seconds. */
  fixStartTime?: number;
  fixOverTime?: number;
  /** "uiType#index#tab": the window and tab of an activity of group 999. */
  extand?: string;
};
/** What an activity asks and gives. Its state is `gd.activity.getActivityBean(activity, goal, type)`. */
export type ActivityGoalRow = {
  id: number;
  /** The value to reach: a level, a day, an amount in hundredths. */
  goal: number;
  type: number;
  /** What counts as one when progress is told: 100 for money. */
  unit?: number;
  /** What is to be done, with the game's font tags. */
  goalShow: string;
  /** "item#count&item#count" */
  showReward: string;
  /** Where to do it. */
  link?: string;
  /** Its place in its window; where goals stand on two sides, odd ones stand on the first. */
  index?: number;
  /** It is listed only while these hold. */
  showcondition?: string;
  /** How many players or how often it can be claimed; absent without a limit. */
  count?: number;
  /** What is paid for the reward. The goals of dragon balls cost nothing: of them it is how much of the ball is full from the start, in percent. */
  cost?: string;
  /** What waits behind the last goal. */
  showReward2?: string;
};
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
/** A button of the bar on the main screen. */
export type ActiveButtonRow = {
  id: number;
  name: string;
  /** "uiType#a#b#c"; of the activity window the first argument is the group. */
  data: string;
  /** Its line in the bar, from the top. */
  group: number;
  /** Its place in the line, from the right. */
  index?: number;
  icon: string;
  text?: string;
  tips?: string;
  /** 0 no glow, 2 until its window was visited, else always. */
  effect?: number;
  /** It counts down to the end of its activity. */
  timer?: number;
  showCondition?: string;
  channel?: number;
};
/** What an activity sells for money; each row can be bought `time` times. */
export type PurchaseRow = {
  id: number;
  /** Its row of `cm.recharge`, and the price in yuan. */
  recharge: number;
  rmb: number;
  /** "item#count&item#count", or a box. */
  reward: string;
  time: number;
  index?: number;
  /** Who may buy it, and who sees it. */
  condition?: string;
  show?: string;
};
/** From rank `start` to rank `end`. */
export type ActivityRankRow = { start: number; end: number; rankNeedDesc: string; showReward: string };
/** What the ark takes: so many at a time, at most so many from one player (0 without a limit) and from all. */
export type ArkRow = { id: number; itemid: number; count: number; count1: number; count2: number; reward: string };
/** The reward of a day, and what so many signed days give beside. */
export type QiandaoRow = { id: number; reward: string };
export type QiandaoLeijiRow = { id: number; day: number; reward: string };
/** What can be won, by place; `cost` holds two ways to pay, joined by "|". The `type` of the first row goes with each draw. */
export type WheelRow = { id: number; index: number; item: string; cost?: string; type?: number };
/** A gift for single recharges of so much: `money` in yuan, claimed at most `count` times. */
export type OneRechargeRow = {
  id: number;
  activityid: number;
  index: number;
  money: number;
  count: number;
  reward: string;
  goalShow: string;
};
/** A gift for today's recharges, `money` in hundredths; offered on some days of the server. */
export type DailyPayRow = {
  id: number;
  sequence: number;
  money: number;
  reward: string;
  startTime: number;
  overTime: number;
  condition?: string;
};
/** A bundle that so many recharged diamonds unlock. */
export type OnefoldRow = { moneyType: number; price: number; offprice: number; reward: string; recharge: number };
/** What the help of the whole server brings to each player. */
export type MasterShowRow = { id: number; value: number; showReward: string };
/** One of the day's refinings of experience. */
export type LianzhiRow = { showReward: string; cost?: string };
/** A box that opens at so many points; the bar is full at `maxPoint`. */
export type PointBoxRow = { activityId: number; goal: number; type: number; parame: number; maxPoint: number };
/** A place of the adventure board. `type` 0 is quiet; others ask `tipsid`: a question, and one more for who agrees. */
export type TravelGroundRow = { id: number; reward: string; type?: number; tipsid?: string };
/** A reward on the way of the adventure board. */
export type TravelRewardRow = { id: number; point: number; reward: string };
/** A day of a pay investment. */
export type PayPlanRow = { activityId: number; day: number; txt: string; reward: string };
/** A pack with one fixed reward and `grid` choices out of groups; sold `time` times by its recharge. */
export type PickGiftRow = {
  id: number;
  activityId: number;
  name: string;
  showcondition?: string;
  buycondition?: string;
  grid: number;
  reward: string;
  reward1: number;
  reward2?: number;
  reward3?: number;
  time: number;
  recharge: number;
};
export type PickRow = { id: number; item: string; showcondition?: string };
/** `item` is what one piece is; at most `limit` of them go into the trolley. */
export type TrolleyRow = { id: number; index: number; item: string; price: number; limit: number; showCondition?: string };
/** What a kind of routine play gives without playing, once a day, from `condition` on. */
export type BurdenRow = { id: number; activityId: number; condition?: string; name: string; reward: string };
export type FirstKillRow = { id: number; activityId: number; condition?: string; target: number; link?: string; showReward: string };
/** Storeys of the casket with the same prizes: groups of `cm.pickgroup`, the second those to choose from. */
export type CasketRow = { id: number; startStorey: number; endStorey: number; pickgroup1: number; pickgroup2: number };
export type HuntPrizeRow = { index: number; itemid: number };
/** Of `type` 7 are the pools of warrior cards, 1 and 2; `activityId` must run when it is not 0. */
export type TreasureSourceRow = { id: number; condition?: string; type: number; pool: number; activityId: number; showBoxid: number };
/** A group of goals of the master's trial, on one of its seven days: rows of `cm.activitygoals` by their `id`, "id#id". */
export type MasterRow = { id: number; day: number; group: number; name: string; goals: string };
