import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { 1201: { zhushi: '重置战将等级将返还全部升级材料，需消耗{0}，是否重置？' } };
