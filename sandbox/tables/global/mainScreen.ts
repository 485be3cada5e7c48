import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.dailyTaskOrder]: { value: '101#1&103#1&201#1&202#1&4#1&2#1&5#1&7#1&8#1&3#1&10#1' },
  [GlobalId.clientLevels]: { value: '10#40#80' },
  [GlobalId.repeatedGuides]: { value: '25#49' },
  [GlobalId.shownCooldowns]: { value: '500#500#500' },
  [GlobalId.vipButtonLevel]: { value: '10' },
  [GlobalId.chatLines]: { value: '100' },
  [GlobalId.filedChannels]: { value: '' },
  [GlobalId.hoursOnlyChannels]: { value: '' },
  [GlobalId.hiddenAttributes]: { value: '117#30111' },
  [GlobalId.ownGoalVip]: { value: '' },
};
