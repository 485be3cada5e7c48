import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { 184: { zhushi: '是否合成{0}？', buttons: '取 消#确 定' } };
