// The game's rules under one name; each subject has its own file in rules/.
import { cm } from '../globals.ts';

export const Logic = {
  /** The colour of a text style: 50 met, 49 unmet, 46 labels, 57 values. */
  getCol: (style: number): number => Number.parseInt(cm.textstyle[style]?.textColor ?? 'ffffff', 16),
};
