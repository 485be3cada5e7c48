// The seven swords: how far they rise, and with what.
export const SWORDS = [1, 2, 3, 4, 5, 6, 7] as const;
export const STAGES = 10;
export const STRENGTHS = 30;
/** Stars: seven a grade. */
export const STARS = 35;
export const [IRON, WHETSTONE, STARLIGHT] = [91701, 91702, 91703] as const;
export const swordEffect = (part: number): number => 30_400 + part;
