import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  92: { zhushi: '是否发出总额为{0}灵符的行会红包？' },
  1012: { zhushi: '是否为{0}送上{1}？' },
};
