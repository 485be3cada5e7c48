import type { Rows } from '../../tables.ts';

const ORES = ['煤层', '铁矿脉', '金砂', '水晶簇', '翡翠矿心'];
export const rows: Rows<'wakuangDaily'> = Object.fromEntries(ORES.map((name, i) => [i + 1, { id: i + 1, name, level: i + 1 }]));
