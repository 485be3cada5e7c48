import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  1009: { zhushi: '是否跳过宝箱的翻转动画？', buttons: '逐个翻转#快速开启' },
  1010: { zhushi: '是否登上更高一层？\n本层未开启的宝箱将不再保留。', buttons: '取 消#前 往' },
  1011: { zhushi: '已找到通往上层的路，是否继续开启本层宝箱？', buttons: '取 消#继 续' },
};
