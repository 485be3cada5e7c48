import { itemRows, material } from '../itemRow.ts';
import { SPIRIT_DUST } from '../spirits.ts';

export const rows = itemRows([material(SPIRIT_DUST, '灵尘', 'dust-cloud', 3, '吹一口气，就有了脾气。激活灵器时使用。')]);
