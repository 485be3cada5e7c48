// The divine outfits, in order: their pieces, links, words and special attributes.

import { GlobalId } from '../../../src/tables/names/global.ts';
import { outfits } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';

const each = (text: (outfit: (typeof outfits)[number], at: number) => string) => ({ value: outfits.map(text).join('&') });
export const rows: Rows<'global'> = {
  [GlobalId.outfits]: each(({ cloth, weapon }, i) => `${i + 1}#${cloth}#${weapon}`),
  [GlobalId.outfitLinks]: each(() => 'treasure-map|520#0#4|37001'),
  [GlobalId.outfitWords]: each(({ name }) => `集齐${name}神装与神兵，特殊属性大幅提升`),
  [GlobalId.outfitAttributes]: each((_, i) => `${[1, 7, 87][i]}#${[500, 60, 300][i]}`),
  [GlobalId.outfitTitles]: each(({ name }) => `${name}·神装`),
};
