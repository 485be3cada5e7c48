// The dot of awakening: a worn piece's slot can be strengthened, the player's or the hero's.
import { gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Rule } from './Rule.ts';

export const updateAwakeHint: Rule = {
  keeps: ['awakeHint'],
  gate: [UIType.gems, 2],
  find: () => ({ awakeHint: gd.awake.checkHint(1) || gd.awake.checkHint(2) }),
};
