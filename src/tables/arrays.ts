// The seven-star sword array, dragon-emperor and thunder-god equipment, and title slots.

/** What a sword's level, strength or awakening gives, a part for each career. */
export type SwordRow = {
  attribute: string;
  condition?: string;
  cost?: string;
  /** Of a stage: what it tells, and its effect in the scene. */
  txt?: string;
  effect?: number;
  /** Of a star: its grade, its number, and what it adds in hundredths of a per cent. */
  group?: number;
  level?: number;
  add?: number;
};
/** All seven swords have this strength. */
export type SwordStrengthSuitRow = { level: number; attribute: string };
export type SwordSuitRow = { buffdesc?: string };
/** A level of a part; `add` in ten-thousandths. */
export type DragonPartRow = { condition?: string; cost?: string; attribute?: string; add?: number };
export type DragonSuitRow = { level?: number; attribute?: string; buffdesc?: string; addPower?: number };
/** A level of an element of a part; its first asks levels of the others, "element#level&element#level". */
export type DragonElementRow = { xname: string; condition?: string; cost: string; attribute: string; maxValue: number };
/** A level of the whole equipment; the first row's condition opens it. `add` in ten-thousandths. */
export type DragonLevelRow = { condition?: string; cost?: string; attribute: string; add?: number; txt?: string };

/** Attributes have a part for each career. `costup` wakes a part for which there is no piece. */
export type ThunderPartRow = { condition?: string; cost: string; costup?: string; attribute: string; baseaddtext?: string };
export type ThunderSuitRow = { attribute: string; buffdesc?: string };
/** `cost2` is the hero's. */
export type ThunderLevelRow = { condition?: string; cost?: string; cost2?: string; attribute: string; txt: string };
/** The star crown over the title slots; {0} in its text is its level. */
export type TitleSlotRow = { level: number; cost?: string; txt?: string };
/** What grows with a piece of the wardrobe, and what it comes to in the end. */
export type GrowthRow = { name?: string; txt?: string; attribute?: string };
