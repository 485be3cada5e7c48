// What whole suits of worn pieces do besides their attributes, by their buffs.
import { type Gift, gift } from './gifts.ts';

export const SUIT_BUFFS = { beasts: 45_921, relics: 45_922, blades: 45_923 } as const;
export const SUIT_GIFTS: Readonly<Record<number, Gift>> = {
  [SUIT_BUFFS.beasts]: gift.rests(20),
  [SUIT_BUFFS.relics]: gift.spares(3),
  [SUIT_BUFFS.blades]: gift.drain(2),
};
