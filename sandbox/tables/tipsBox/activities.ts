import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  196: { zhushi: '是否上交{0}？', buttons: '取 消#确 定' },
};
