// What the tables of divine treasures, sacred beasts and soul pets share.
import { type Gift, gift } from './gifts.ts';

/** Effects of the scene that show the treasure of a rank, and a soul pet. */
export const treasureEffect = (rank: number): number => 36_000 + rank;
export const petEffect = (type: number): number => 36_020 + type;
/** What a treasure of that level does beside its attributes. */
export const treasureGift = (level: number): Gift => gift.spares(level * 0.2);
