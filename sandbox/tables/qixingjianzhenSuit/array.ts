import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';
import { STAGES } from '../swords.ts';

export const rows: Rows<'qixingjianzhenSuit'> = {
  7: levels(STAGES, (level) => ({ buffdesc: `战斗中每30秒落下七道剑气，每道造成${60 + level * 20}%的伤害` })),
};
