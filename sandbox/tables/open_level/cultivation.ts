import { UIType } from '../../../src/ui/uiTypes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'open_level'> = {
  [UIType.summoning]: { 0: { openCondition: '10010', tips: '等级达到10级后可召唤英雄' } },
};
