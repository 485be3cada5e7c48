// Alchemy: what each level of a kind of pill looks like, asks and gives; columns with a 1 are the hero's.
export type LiandanRow = {
  icon: string;
  /** An effect of the scene that is drawn instead. */
  iconEffect?: number;
  /** One text for each career, joined by "&". */
  txt: string;
  txt1: string;
  cost: string;
  cost1: string;
  /** The gold pill and how many of it this level takes. */
  jindanmax?: string;
  jindanmax1?: string;
  attribute: string;
  attribute1: string;
};
/** So many kinds (`param`) have reached a level. */
export type LiandanSuitRow = {
  /** The names of the kinds, joined by "#". */
  describe: string;
  level: number;
  param: number;
  rank: number;
  name: string;
  attribute: string;
  attribute1: string;
  txt: string;
  txt1: string;
};
/** A spirit weapon and what wakes it. */
export type LingqiRow = { name: string; icon: string; txt: string; cost: string; condition?: string; attribute: string };
