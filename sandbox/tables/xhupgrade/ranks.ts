import { GROUND_FIRE } from '../../maps/fires.ts';
import type { Rows } from '../../tables.ts';
import { FIRES, fireGives, fireId, fireRecipe } from '../fire.ts';
import { levels } from '../gains.ts';

const told = ({ life, deals }: ReturnType<typeof fireGives>) => `生命 +${life}\n伤害加成 +${deals.toFixed(1)}%`;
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
    txt: told(fireGives(type)),
  }));
export const rows: Rows<'xhupgrade'> = { 1: ranks(1), 2: ranks(2) };
