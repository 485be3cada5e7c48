import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { 204: { zhushi: '是否花费{0}灵符购买本礼包？' } };
