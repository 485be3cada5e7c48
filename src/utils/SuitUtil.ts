// Whether a worn piece, or a family of worn pieces, completes its set.
import type { Long } from '../net/Long.ts';

export const SuitUtil = {
  /** Whether the piece worn in the slot is this instance and has its partner. */
  ifSuit: (_slot: number, _lid: Long | undefined, _hero: boolean): boolean => false,
  ifShenxiaoSuit: (): boolean => false,
  ifZhuZaiSuit: (): boolean => false,
  ifFuxiSuit: (): boolean => false,
  ifBaguaSuit: (): boolean => false,
  ifLianhunSuit: (_slot: number): boolean => false,
};
