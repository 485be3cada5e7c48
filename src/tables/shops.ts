// Shops, exchanges, and what boxes hold.

/** How often a shop row may be bought: the first field of its limits. */
export const LimitKind = { day: 1, week: 4, discount: 5 } as const;

export type StoreRow = {
  id: number;
  /** The place in its shop. */
  index: number;
  /** The shop. */
  sellId: number;
  /** An item, or rewards as "id#n&id#n". */
  itemId: string | number;
  /** How many are usually bought at once. */
  count?: number;
  moneyType: number;
  /** Of one; "10#20#40" goes by how often it was bought today. */
  price: number | string;
  originalPrice?: number;
  best?: number;
  /** "kind#count"; of kind 5 followed by the share of the price that each purchase of the day costs. */
  singleLimit?: string;
  /** Over all players. */
  allLimit?: string;
  /** 1: not listed once it is used up. */
  hide?: number;
  showCondition?: string;
  buyCondition?: string;
  showText?: string;
  /** 1: asks before it is bought. */
  remind?: number;
  /** 1: used at once. */
  autoUse?: number;
};
/** "item-count-_-career-sex-_-_-condition;…" */
export type BoxRow = { items: string };
/** What the first charge brings on each of its days: "id#n&id#n". */
export type FirstChargeRow = { reward: string };
/** For the points of a guild in its fight. */
export type ScoreRewardRow = { point: number; reward?: string };
/** For the points of a day's (`type` 1) or a week's trials, on some days of the server. */
export type DailyRewardRow = { id: number; type: number; needPoints: number; reward: string; startTime: number; overTime: number };
/** Things for things: "id#n&id#n" for one `reward`, so many times at most. */
export type ChangeRow = { id: number; activityid?: number; reward: string; costid: string; limit?: number };
/** On which days of the server it is offered, and the three steps of bids, joined by "#". */
export type SharedOfferRow = { id: number; startday: number; overday: number; add: string };
