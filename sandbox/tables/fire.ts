// The ranks of the special fire: their items, recipes and texts are made from these.
import { type Gift, gift } from '../roles/gifts.ts';
import { familyPieceId } from './item/families.ts';

export const FIRES = [
  '灯花火',
  '地脉火',
  '青莲心火',
  '寒潭冷火',
  '九幽冥火',
  '落日金火',
  '紫电天火',
  '无色净火',
  '混元真火',
  '不灭心火',
] as const;
/** The veteran wears it, with a number like that of her other special pieces. */
const WORN = 3;
/** Ranks count from 1. */
export const fireId = (rank: number): number => (rank === WORN ? familyPieceId(511) : 2_851_100 + rank);
/** What its item gives, and what it does beside that. */
export const fireAttributes = (rank: number) => ({ life: rank * 500, cut: rank * 50 });
export const fireGift = (rank: number): Gift => gift.deals(rank * 0.5);
export const fireRecipe = (role: number, rank: number): number => 200_000 + role * 100 + rank;
export const SEED = 93404;
export const LOTUS = 93405;
