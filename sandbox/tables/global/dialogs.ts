import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.guildFounders]: { value: '10040' },
  [GlobalId.guildPrice]: { value: '1#100000' },
  [GlobalId.assistRewards]: { value: '1#7#5&2#7#5&8#7#5&10#7#5' },
  [GlobalId.experienceCap]: { value: '2000000000' },
  [GlobalId.experienceScrolls]: { value: '1#3051|2#3052|3#3053' },
  [GlobalId.bagGuideLevel]: { value: '3' },
  [GlobalId.specialBossButtons]: { value: '回翠谷镇#1&前往讨伐#37' },
  [GlobalId.specialBossText]: {
    value: "<font color='#f7d187'>远古首领</font>现身荒原！<br>还有<font color='#01f801'>{0}</font>离去，速速前往讨伐。",
  },
  [GlobalId.phoneReward]: { value: '6#100&3031#2&3032#1&3041#20' },
};
