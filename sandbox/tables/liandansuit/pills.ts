import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { KINDS, pillGift } from '../alchemy.ts';

const TIERS = [
  { name: '小成', level: 6 },
  { name: '大成', level: 15 },
  { name: '圆满', level: 28 },
  { name: '通神', level: 45 },
];
const LINES = [
  { name: '双丹', param: 2 },
  { name: '四丹', param: 4 },
];
export const rows: Rows<'liandansuit'> = Object.fromEntries(
  TIERS.map((tier, i) => [
    i + 1,
    Object.fromEntries(
      LINES.map(({ name, param }, j) => {
        const gains = (share: number) =>
          byCareer({ hp: Math.round(300 * (i + 1) * param * share), attack: Math.round(10 * (i + 1) * param * share) });
        const told = `<br>${pillGift(j + 1, i + 1).says}`;
        return [
          j + 1,
          {
            ...{ describe: KINDS.map((kind) => kind.name).join('#'), level: tier.level, param, rank: i + 1, txt: told, txt1: told },
            ...{ name: `${name}${tier.name}（${param}种丹药达到${tier.level}级）`, attribute: gains(1), attribute1: gains(0.6) },
          },
        ];
      }),
    ),
  ]),
);
