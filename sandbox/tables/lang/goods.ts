import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.quickCompound]: { text: '勾选快速合成后，不再消耗配方中的材料，而是直接消耗灵符，并且一定成功。' },
};
