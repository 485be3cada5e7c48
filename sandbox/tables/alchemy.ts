// The kinds of pills that the cauldron condenses, what a level of each brings, and what several do together.
import { type Gift, gift } from '../roles/gifts.ts';

export const KINDS = [
  { name: '气血丹', icon: 'heart-bottle', gains: { hp: 90 } },
  { name: '破军丹', icon: 'fire-bottle', gains: { attack: 6 } },
  { name: '金刚丹', icon: 'round-bottom-flask', gains: { defence: 5 } },
  { name: '混元丹', icon: 'magic-potion', gains: { hp: 50, attack: 4, defence: 3 } },
] as const;
export const MOST = 45;
/** From this level on a pill shines: it is drawn as that effect. */
export const SHINES = 21;
export const shiningPill = (kind: number): number => 30_211 + kind;
export const DUST = 4766;
export const GOLD_PILL = 4767;
/** By the line of the suit, two kinds or all, and its tier. */
export const pillGift = (line: number, tier: number): Gift => (line === 1 ? gift.rests(tier * 10) : gift.clings(tier * 3));
