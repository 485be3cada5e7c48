// Numbers that the tables of divine treasures, sacred beasts and soul pets share.

/** Effects of the scene that show the treasure of a rank, and a soul pet. */
export const treasureEffect = (rank: number): number => 36_000 + rank;
export const petEffect = (type: number): number => 36_020 + type;
/** Per cent of a hurt that a treasure of that level takes away. */
export const treasureSpares = (level: number): number => level * 0.2;
