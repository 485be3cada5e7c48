import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

const [PARTS, MOST] = [10, 12];
/** Parts protect in turns: against arms, against magic, and by life alone. */
const given = (part: number, n: number) => [`6#${n}|7#${n * 2}`, `20#${n}|21#${n * 2}`, `36#${n * 10}`][part % 3];
export const rows: Rows<'longhuang'> = levels(PARTS, (part) =>
  levels(MOST, (level) => ({
    condition: String(10_000 + 60 + level * 4),
    cost: `93501#${1 + level * 2}`,
    attribute: `1#${level * (120 + part * 10)}|${given(part, level * 4)}`,
    add: level * 50,
  })),
);
