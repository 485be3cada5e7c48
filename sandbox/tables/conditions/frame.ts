// Conditions that everybody may use, by number: level 10000 and more, rebirth 20000, day of the server 40000, VIP level 50000, hero level 70000, hero rebirth 90000.
import { ConditionType as T } from '../../../src/tables/conditions.ts';
import { CAREERS } from '../../../src/utils/careers.ts';
import type { Rows } from '../../tables.ts';

const upTo = (most: number, row: (n: number) => readonly [id: number, type: number, show: number]) =>
  Array.from({ length: most }, (_, i) => {
    const [id, conditionType, show] = row(i + 1);
    return [id, { conditionType, conditionParam: String(i + 1), show }] as const;
  });

/** Eleven steps lead from one rebirth to the next. */
const rebirths = (from: number, conditionType: number, who: string) =>
  Array.from({ length: 19 }, (_, i) => {
    const txt = `${who}转生需达到${i + 1}转`;
    return [from + i + 1, { conditionType, conditionParam: `${(i + 1) * 11 + 1}`, txt }] as const;
  });

export const rows: Rows<'conditions'> = {
  ...Object.fromEntries([
    ...upTo(150, (n) => [10000 + n, T.level, 3001]),
    ...upTo(30, (n) => [40000 + n, T.openDay, 3004]),
    ...upTo(15, (n) => [50000 + n, T.vipLevel, 3005]),
    ...upTo(150, (n) => [70000 + n, T.heroLevel, 3006]),
  ]),
  ...Object.fromEntries([...rebirths(20000, T.rebirth, ''), ...rebirths(90000, T.heroRebirth, '英雄')]),
  ...Object.fromEntries(
    CAREERS.map(({ id, name }) => [30_000 + id, { conditionType: T.career, conditionParam: String(id), txt: `仅限${name}` }]),
  ),
  30011: { conditionType: T.guild, conditionParam: '', show: 3011 },
  30111: { conditionType: T.hero, conditionParam: '', txt: '需要激活英雄' },
};
