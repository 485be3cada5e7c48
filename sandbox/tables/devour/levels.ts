import type { Rows } from '../../tables.ts';

const MOST = 30;
/** The price of the next level stands with the one before it. */
export const rows: Rows<'devour'> = Object.fromEntries(
  Array.from({ length: MOST + 1 }, (_, level) => [
    level,
    {
      attribute: level ? `1#${level * 240}|6#${level * 3}|7#${level * 6}|20#${level * 3}|21#${level * 6}` : '',
      ...(level < MOST && { cost: `93415#${20 + level * 10}`, condition: String(10_000 + Math.min(100, 40 + level * 2)) }),
    },
  ]),
);
