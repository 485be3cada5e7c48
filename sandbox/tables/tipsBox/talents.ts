import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { 115: { zhushi: '是否消耗天赋点升级该天赋？', buttons: '取 消#确 定' } };
