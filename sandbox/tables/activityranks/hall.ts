import type { Rows } from '../../tables.ts';

const needs = (least: number) => `累计消耗<font color='#f7d187'>${least}</font>灵符可上榜`;
export const rows: Rows<'activityranks'> = {
  2110: [
    { start: 1, end: 1, rankNeedDesc: needs(5000), showReward: '2#1000&3044#50&3032#10&3008#99' },
    { start: 2, end: 2, rankNeedDesc: needs(3000), showReward: '2#600&3044#30&3032#6&3008#66' },
    { start: 3, end: 3, rankNeedDesc: needs(2000), showReward: '2#400&3044#20&3032#4&3008#50' },
    { start: 4, end: 10, rankNeedDesc: needs(1000), showReward: '2#200&3044#10&3032#2' },
    { start: 11, end: 50, rankNeedDesc: needs(500), showReward: '6#500&3044#5&3042#10' },
    { start: 51, end: 100, rankNeedDesc: needs(100), showReward: '6#200&3042#5' },
  ],
};
