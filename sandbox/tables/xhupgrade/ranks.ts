import { GROUND_FIRE } from '../../maps/fires.ts';
import type { Rows } from '../../tables.ts';
import { FIRES, fireAttributes, fireGift, fireId, fireRecipe } from '../fire.ts';
import { levels } from '../gains.ts';

function told(rank: number): string {
  const { life, cut } = fireAttributes(rank);
  return `生命 +${life}　切割 +${cut}\n${fireGift(rank).says}`;
}
const ranks = (hero: number) =>
  levels(FIRES.length, (type) => ({
    type,
    hero,
    typename: `${FIRES[type - 1]}\n${type}阶`,
    product: `${fireId(type)}#1`,
    compound: fireRecipe(hero, type),
    condition: String((hero === 2 ? 70_000 : 10_000) + 50 + type * 5),
    /** The first burns in its own colour, the others in those of the qualities. */
    effectmodel: GROUND_FIRE + (type - 1) * 1000,
    txt: told(type),
  }));
export const rows: Rows<'xhupgrade'> = { 1: ranks(1), 2: ranks(2) };
