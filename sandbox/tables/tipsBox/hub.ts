import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  65: { zhushi: '当前不在双倍押镖时间内，是否仍要接取镖车？' },
};
