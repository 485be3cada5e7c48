import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { arrayGift, STAGES } from '../swords.ts';

export const rows: Rows<'qixingjianzhenSuit'> = {
  7: levels(STAGES, (level) => ({ buffdesc: arrayGift(level).says })),
};
