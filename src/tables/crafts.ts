// Gems, inscriptions, insurance, devouring, shields and the special fire.

/** How a socket of an artifact is unlocked: its price, and conditions for player and hero with what is told when they do not hold. */
export type GemSetRow = { cost: string; condition?: string; condition1?: string; showCondition?: string; showCondition1?: string };
/** What a gem grows into, "id#1", and the price of that. */
export type UpgradeRow = { product: string; cost: string };
/** What the levels of all gems together bring; ids follow each other. */
export type GemSuitRow = { id: number; level: number; name: string; tips: string; attribute?: string };

/** An inscription by its item; `cost` is that of taking it out, which may fail. */
export type MingwenRow = {
  name: string;
  tips: string;
  quality: number;
  cost: string;
  /** Ten-thousandths, and the price of ten more hundredths. */
  probability?: number;
  probabilityCost?: string;
  attribute?: string;
};
/** How many hunts (or cut stones, type 4) bring a reward. */
export type MilestoneRow = { id: number; type: number; num: number; reward: string };

/** The price of insuring a piece, and what comes back when that is taken back. */
export type CoverRow = { cost: string; costReturn?: string };

/** A level of devouring: its price, and what it gives. */
export type DevourRow = { cost?: string; condition?: string; attribute: string };
/** What can be devoured, and what each of them gives back. */
export type DevourItemRow = { condition?: string; spit: string };

/** A shield is made of one item; others added raise the chance. Both chances in ten-thousandths. */
export type ShieldRow = {
  id: number;
  type: number;
  showCondition?: string;
  probability: number;
  upProbability: number;
  /** "id#1" */
  product: string;
  /** What may be spent, and what may be added with the chance that each brings: "id#id", "id#n&id#n". */
  items: string;
  increase: string;
  cost?: string;
};

/** A rank of the special fire. */
export type SpecialFireRow = {
  type: number;
  hero: number;
  typename: string;
  /** "id#1" */
  product: string;
  /** Its recipe in `cm.compound`. */
  compound: number;
  /** To reach it, and to see it in the list. */
  condition?: string;
  condition2?: string;
  txt: string;
  effectmodel?: number;
};
