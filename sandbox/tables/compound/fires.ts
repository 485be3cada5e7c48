// Each rank of the special fire is made from the one before it.
import type { Rows } from '../../tables.ts';
import { FIRES, fireId, fireRecipe, LOTUS, SEED } from '../fire.ts';

const recipes = (hero: number) =>
  FIRES.map((_, i) => {
    const rank = i + 1;
    const before = rank > 1 ? `${fireId(rank - 1)}#1&` : '';
    return {
      id: fireRecipe(hero, rank),
      name: '玄火',
      hero,
      product: `${fireId(rank)}#1`,
      itemid1: `${before}${SEED}#${rank * 5}&${LOTUS}#${rank * 2}`,
      type2: 1,
    };
  });
export const rows: Rows<'compound'> = { 2000: { 1: recipes(1), 2: recipes(2) } };
