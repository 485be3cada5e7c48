// The dot of awakening: a worn piece's slot can be strengthened, the player's or the hero's.
import { gd } from '../../globals.ts';
import type { Rule } from './Rule.ts';

export const updateAwakeHint: Rule = {
  keeps: ['awakeHint'],
  gate: [646, 2],
  find: () => ({ awakeHint: gd.awake.checkHint(1) || gd.awake.checkHint(2) }),
};
