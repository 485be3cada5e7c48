// The divine outfits, in order: their pieces, links, words and special attributes.
import { outfits } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';

const each = (text: (outfit: (typeof outfits)[number], at: number) => string) => ({ value: outfits.map(text).join('&') });
export const rows: Rows<'global'> = {
  37001: each(({ cloth, weapon }, i) => `${i + 1}#${cloth}#${weapon}`),
  37002: each(() => 'treasure-map|520#0|37001'),
  37003: each(({ name }) => `集齐${name}神装与神兵，特殊属性大幅提升`),
  37005: each((_, i) => `${[1, 7, 87][i]}#${[500, 60, 300][i]}`),
  37006: each(({ name }) => `${name}·神装`),
};
