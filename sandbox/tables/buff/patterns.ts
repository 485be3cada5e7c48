// What a dragon pattern does besides attributes.
import type { Rows } from '../../tables.ts';

/** Every second minute large potions are drunk without being used up. */
export const KEEPS_POTIONS = 60;
export const rows: Rows<'buff'> = {
  [KEEPS_POTIONS]: {
    ...{ id: KEEPS_POTIONS, name: '风龙之息', txt: '大瓶金创药使用后不消耗', icon: 'drakkar-dragon' },
    ...{ buffeffect: 0, bufferType: 3154, parameter: '3005', cdTime: 60_000, cdShow: 1 },
  },
};
