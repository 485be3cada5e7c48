import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

export const rows: Rows<'longhuangzengfu'> = levels(10, (level) => ({
  condition: '10070',
  cost: `93503#${level}`,
  attribute: `1#${level * 300}|6#${level * 10}|7#${level * 20}`,
  add: level * 500,
}));
