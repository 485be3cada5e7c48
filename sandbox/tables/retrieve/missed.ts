import { Chore } from '../../activities/trialIds.ts';
import type { Rows } from '../../tables.ts';

const [BOUND, PREMIUM] = [41, 6];
const row = (index: number, name: string, items: string, cost: string) =>
  [index, { index, name, type: 1, subType: index, items, cost, show: index }] as const;
export const rows: Rows<'retrieve'> = Object.fromEntries([
  row(Chore.patrol, '每日巡猎', '1#8000&3001#10', `${BOUND}#20`),
  row(Chore.escort, '护送商队', '3041#8&3042#2', `${BOUND}#50`),
  row(Chore.demons, '除魔任务', '3031#1&3005#5', `${PREMIUM}#20`),
  row(Chore.quiz, '行会答题', '3045#5&1#5000', `${PREMIUM}#30`),
  row(Chore.worldBoss, '世界BOSS', '3044#1&3007#5&39053#1', `${PREMIUM}#60`),
]);
