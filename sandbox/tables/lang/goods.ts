import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  2120: { text: '勾选快速合成后，不再消耗配方中的材料，而是直接消耗灵符，并且一定成功。' },
};
