import { UIType } from '../../../src/ui/uiTypes.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'open_level'> = {
  // The fourth pill is for later.
  [UIType.alchemy]: {
    4: { openCondition: '10090', openCondition1: '70090', tips: '等级需达到90级才能凝炼此丹', tips1: '英雄等级需达到90级才能凝炼此丹' },
  },
  [UIType.summoning]: { 0: { openCondition: '10010', tips: '等级达到10级后可召唤英雄' } },
};
