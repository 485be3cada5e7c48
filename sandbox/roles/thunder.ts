// The groups of thunder-god equipment, their pieces, what they are paid with, and what a whole group calls down.
import { type Gift, gift } from './gifts.ts';

export const THUNDER_GROUPS = ['斗神', '天神', '炎神', '武圣', '雷神'] as const;
export const THUNDER_PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
export const THUNDER_LEVELS = 10;
/** Pieces give their part one of these levels at once. */
export const PIECE_LEVELS = [1, 3, 6] as const;
export const [THUNDER_STONE, THUNDER_SEAL, HERO_SEAL] = [93511, 93512, 93513];

/** `grade` counts from 0. */
export const thunderPieceId = (group: number, part: number, grade: number): number => 9_351_000 + group * 100 + (part - 1) * 5 + grade;

/** Of all parts of a group together, by the level that they have reached. */
export const thunderCalled = (level: number): Gift => gift.thunders(level / 10);
/** Of a part that has reached the highest level. */
export const thunderEdge = (group: number): Gift => gift.cut(group);
