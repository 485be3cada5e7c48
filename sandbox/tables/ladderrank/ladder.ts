import type { Rows } from '../../tables.ts';

export const TIERS = ['青铜', '白银', '黄金', '钻石', '星耀'];
const ORDERS = ['一阶', '二阶', '三阶'];
const reward = (tier: number) => `1#${30_000 * tier}&3041#${5 * tier}&3042#${2 * tier}&2#${20 * tier}`;
/** Three steps to each tier, the third order first; above them stands the strongest king. */
const steps = [
  ...TIERS.flatMap((name, i) =>
    [3, 2, 1].map((order) => ({ name: `${name}${ORDERS[order - 1]}`, group: i + 1, order, reward: reward(i + 1) })),
  ),
  { name: '最强王者', group: TIERS.length + 1, reward: reward(TIERS.length + 2) },
];
export const rows: Rows<'ladderrank'> = Object.fromEntries(steps.map((row, i) => [i + 1, row]));
