// What equipment gains in the forge: rows by slot and level, with the price of reaching that level.

type Levelled = {
  /** "id#v|id#v", for each career when joined by "&". */
  attribute: string;
  /** "id#n&id#n" */
  cost: string;
};
/** A star of a piece. Chances are hundredths of a per cent everywhere. */
export type UpStarRow = {
  attributeShow: string;
  cost: string;
  chance: number;
  /** What one unit of missing material costs, "coin#n". */
  buyCost: string;
  /** A chance can be bought in units: how much one adds, what it costs, and how many there are. */
  addChance: number;
  addCost: string;
  addMost: number;
};
/** How many stars a quality takes: at all, and by its soul-refining level, "10#15#20"; the last one stays. */
export type UpStarMaxRow = { levelMax: number; bySoul: string };
/** The refining level of a piece. */
export type JinglianRow = Levelled & { chance: number };
/** The soul-refining level of a piece. */
export type LianhunRow = Levelled & { chance: number };
/** What raises the chance of soul refining when it is added. */
export type LianhunItemRow = { id: number; chance: number };
/** The tempering level of a slot, for player and hero. Rows without `choiceCost` can't be protected. */
export type RefinesRow = Levelled & {
  attribute1: string;
  cost1: string;
  condition?: string;
  condition1?: string;
  showCondition?: string;
  showCondition1?: string;
  choiceCost?: string;
  choiceCost1?: string;
  chance: number;
};
/** What all slots of a suit give together once they are tempered that far. */
export type RefineSuitRow = { id: number; level: number; name: string; equipSlot: string; attribute: string };
/** A piece that can be washed, by item. */
export type XilianRow = { purifyCost: string };
/** The awakening of a slot; `showCondition` must hold for the level to be offered at all. */
export type ZhuhunRow = Levelled & {
  type: number;
  level: number;
  sort: number;
  condition?: string;
  condition1?: string;
  showCondition?: string;
  showCondition1?: string;
  specialIcon?: string;
  specialTips?: string;
};
/** The divine casting of a slot. */
export type ShenZhuRow = Levelled & {
  type: number;
  level: number;
  /** One more attribute, "id#hundredths", and what it is called. */
  specialAtt: string;
  miniTips: string;
  /** Before the name of the piece worn there. */
  prefix: string;
  condition?: string;
  condition1?: string;
  /** A skill comes with this level: what it asks, and what it does. */
  skillCondition?: string;
  conditionTxt?: string;
  specialIcon?: string;
  specialTxt?: string;
  specialTips?: string;
  /** Of the scene, on the cell of the piece. */
  evolution?: number;
};
