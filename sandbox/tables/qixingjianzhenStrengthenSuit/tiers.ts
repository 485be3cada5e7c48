import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'qixingjianzhenStrengthenSuit'> = levels(6, (tier) => ({
  level: tier * 5,
  attribute: `1#${tier * 500}|38#${tier * 50}`,
}));
