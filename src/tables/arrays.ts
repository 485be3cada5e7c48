// The seven-star sword array, dragon-emperor equipment and title slots, as far as their tooltips tell of them.

/** What a sword's level, strength or awakening gives, a part for each career. */
export type SwordRow = { attribute: string; condition?: string; cost?: string };
/** All seven swords have this strength. */
export type SwordStrengthSuitRow = { level: number; attribute: string };
export type SwordSuitRow = { buffdesc?: string };
export type DragonPartRow = { condition?: string; cost?: string; attribute?: string };
export type DragonSuitRow = { buffdesc: string; addPower?: number };
/** The star crown over the title slots; {0} in its text is its level. */
export type TitleSlotRow = { level: number; cost?: string; txt?: string };
/** What grows with a piece of the wardrobe. */
export type GrowthRow = { name?: string; txt?: string; attribute?: string };
