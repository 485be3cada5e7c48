import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  85: { zhushi: '检测到游戏运行不流畅，是否开启流畅模式？', buttons: '取 消#开 启' },
};
