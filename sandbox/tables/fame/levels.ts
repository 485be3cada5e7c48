import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { levels } from '../gains.ts';

/** By level, from the first. */
export const FAMES = [
  '默默无闻',
  '小有名气',
  '崭露头角',
  '声名鹊起',
  '名动一方',
  '威震八方',
  '名满江湖',
  '誉满天下',
  '一代宗师',
  '万人敬仰',
  '千古流芳',
  '举世无双',
];
/** What the attributes of a level add to the power. */
const POWER = 420;
export const rows: Rows<'fame'> = levels(FAMES.length, (level) => ({
  ...{ level, needExp: (level - 1) ** 2 * 500, value: level * POWER, skillParam: level * 100 },
  attribute: byCareer({ hp: level * 200, attack: level * 10, defence: level * 10 }),
}));
