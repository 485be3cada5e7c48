// The seven swords: how far they rise, with what, and what they do.
import { type Gift, gift } from '../roles/gifts.ts';
import { Buffs } from '../world/buffs.ts';

export const SWORDS = [1, 2, 3, 4, 5, 6, 7] as const;
export const STAGES = 10;
export const STRENGTHS = 30;
/** Stars: seven a grade. */
export const STARS = 35;
export const [IRON, WHETSTONE, STARLIGHT] = [91701, 91702, 91703] as const;
/** What each sword does beside its attributes, by its stage. */
export const SWORD_GIFTS: readonly ((stage: number) => Gift)[] = [
  (stage) => gift.speed(stage * 5),
  (stage) => gift.cut(stage * 10),
  (stage) => gift.spares(stage / 5),
  (stage) => gift.wounds(stage / 2),
  (stage) => gift.drain(stage / 10),
  (stage) => gift.fierce(stage),
  (stage) => gift.thunders(stage / 5),
];
/** All seven wake the array: its swords fall one after the other, a second apart. */
export const arrayGift = (stage: number): Gift => {
  const burns = 60 + stage * 20;
  return {
    says: `攻击时有3%几率引动剑阵，七道剑气接连落下，每道造成${burns}%的伤害`,
    leaves: { spell: { ...Buffs.swords, burns }, percent: 3 },
  };
};
export const swordEffect = (part: number): number => 30_400 + part;
