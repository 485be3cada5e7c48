import type { Rows } from '../../tables.ts';

const MOST = 20;
const GIVES: Record<number, (level: number) => string> = {
  1: (level) => `1#${level * 600}|36#${level * 60}`,
  2: (level) => `6#${level * 8}|7#${level * 18}|20#${level * 8}|21#${level * 18}`,
};
const MATERIALS: Record<number, number> = { 1: 93413, 2: 93414 };
export const bodyId = (type: number, level: number): number => type * 1000 + level;

/** The price of the next level stands with the one before it. */
export const rows: Rows<'treasure'> = Object.fromEntries(
  [1, 2].flatMap((type) =>
    Array.from({ length: MOST + 1 }, (_, level) => [
      bodyId(type, level),
      {
        id: bodyId(type, level),
        type,
        level,
        attribute: level ? (GIVES[type]?.(level) ?? '') : '',
        ...(level < MOST && {
          newId: bodyId(type, level + 1),
          cost: `${MATERIALS[type]}#${5 + level * 3}`,
          condition: String(10_000 + 50 + level * 4),
          condition1: String(70_000 + 50 + level * 4),
        }),
      },
    ]),
  ),
);
