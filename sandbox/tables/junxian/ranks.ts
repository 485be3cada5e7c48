import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';

const NAMES = [
  '无名',
  '列兵',
  '伍长',
  '什长',
  '队正',
  '旅帅',
  '校尉',
  '都尉',
  '中郎将',
  '偏将军',
  '镇国将军',
  '车骑将军',
  '骠骑将军',
  '大将军',
  '护国侯',
  '定远侯',
  '镇北王',
];
const COLORS = [0x958d76, 0xffffff, 0x01f801, 0x5ec8ff, 0xd58cff, 0xffb066];
/** The medal of merit. */
export const MERIT = 91711;

/** From this rank on the name shines below the feet, by an effect of that number and the rank's. */
export const HIGH = 14;
export const RANKS = 10_200;

export const rows: Rows<'junxian'> = Object.fromEntries(
  NAMES.map((name, lv) => {
    const last = lv === NAMES.length - 1;
    const cost = `${MERIT}#${2 + lv * 3}&1#${(lv + 1) * 2000}`;
    return [
      lv,
      {
        ...{ id: lv, lv, name, color: COLORS[Math.ceil(lv / 3.2)] ?? 0xffb066 },
        ...(lv >= HIGH && { effect: [1, 2, 3].map(() => RANKS + lv).join('&') }),
        ...(lv && { attribute: byCareer({ hp: lv * 260, attack: lv * 14, defence: lv * 9 }) }),
        ...(!last && {
          cost,
          cost1: cost,
          condition: String(10000 + Math.max(1, lv * 8)),
          condition1: String(70000 + Math.max(1, lv * 8)),
        }),
      },
    ];
  }),
);
