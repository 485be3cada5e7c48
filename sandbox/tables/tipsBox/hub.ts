import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  65: { zhushi: '当前不在双倍押镖时间内，是否仍要接取镖车？' },
  189: { zhushi: '进入本层需要消耗{0}，是否进入？' },
  192: { zhushi: '免费刷新次数已用完，本次刷新需要消耗灵符，是否继续？' },
};
