/** Healing stones, and how much life and magic a new one holds. */
export const [HEALING_STONE, GREAT_HEALING_STONE] = [2900114, 2900115];
export const HEALING: Readonly<Record<number, number>> = { [HEALING_STONE]: 50_000, [GREAT_HEALING_STONE]: 1_000_000 };
