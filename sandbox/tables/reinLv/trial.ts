import { chanceOf, giftOf, LAST, needOf, priceOf, TOLD } from '../../roles/trial.ts';
import type { Rows } from '../../tables.ts';

const POINTS = 10;
const point = (level: number, at: number) => ({
  condition: String(10000 + needOf(level)),
  cost: priceOf(level, at),
  cost1: priceOf(level, at),
  // Nobody is held up in the story by bad luck.
  chance: level < TOLD ? 100 : chanceOf(at),
});
const levelOf = (level: number): Rows<'reinLv'>[number] => ({
  ...(level > 0 && { 0: { attribute: giftOf(level), desc: `行走江湖，人称「${level}转」` } }),
  ...(level < LAST && Object.fromEntries(Array.from({ length: POINTS }, (_, i) => [i + 1, point(level, i + 1)]))),
});
export const rows: Rows<'reinLv'> = Object.fromEntries(Array.from({ length: LAST + 1 }, (_, level) => [level, levelOf(level)]));
