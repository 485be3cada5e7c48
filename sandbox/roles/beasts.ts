// The four sacred beasts: their trials, their souls, and the numbers that their tables share.
import { type Gift, gift } from './gifts.ts';

/** `way`: the teleport to what a trial hunts; `gives`: what a level of its soul does beside attributes. */
export const BEASTS = [
  { name: '青龙', prey: 101, way: 11, gives: (level: number) => gift.burns(level / 2) },
  { name: '朱雀', prey: 102, way: 3, gives: gift.clings },
  { name: '玄武', prey: 103, way: 4, gives: (level: number) => gift.spares(level / 5) },
  { name: '白虎', prey: 105, way: 6, gives: (level: number) => gift.deals(level / 5) },
] as const;
/** Over the slots of the main equipment. */
export const beastSlot = (beast: number, main: number): number => 160 + beast * 10 + main;
/** Each beast has one more slot for the best. */
export const EXTREME = 140;
/** What a level of that slot does beside attributes. */
export const extremeGives = (level: number): Gift => gift.critical(level / 10);
export const beastPieceId = (slot: number): number => 2_820_000 + slot;

/** Three trials a beast, one after the other. */
export const TRIALS = 3;
export const trialOf = (beast: number, place: number): number => beast * 10 + place;
export const trialGoal = (beast: number, place: number): number => 20_200 + trialOf(beast, place);
