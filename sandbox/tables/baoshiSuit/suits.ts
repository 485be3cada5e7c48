import type { Rows } from '../../tables.ts';

const suit = (id: number, level: number, name: string, life: number) => ({
  id,
  level,
  name,
  tips: `生命 +${life}`,
  attribute: `1#${life}`,
});
export const rows: Rows<'baoshiSuit'> = {
  1: suit(1, 20, '灵光初现', 1000),
  2: suit(2, 60, '灵光流转', 3000),
  3: suit(3, 150, '灵光贯体', 8000),
  4: suit(4, 300, '万灵归一', 20000),
};
