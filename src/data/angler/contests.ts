// The dot of the ladder: a fight is left.
import { gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Rule } from './Rule.ts';

export const checkTianTiData: Rule = {
  keeps: ['tianti_times'],
  gate: [UIType.ladder, 0],
  find: () => ({ tianti_times: (gd.tianti.tiantiInfo?.leftCount ?? 0) > 0 ? 1 : 0 }),
};
