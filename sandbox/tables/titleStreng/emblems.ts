import { emblems } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';
import { SILK } from '../item/wardrobe.ts';
import { stars } from '../starLevels.ts';

export const rows: Rows<'titleStreng'> = {
  1: Object.fromEntries(emblems.map(({ id, icon }, i) => [id, stars(40, SILK, 60 + i * 15, { title: id, icon })])),
};
