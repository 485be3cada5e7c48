import type { GoalVipRow } from '../../../src/tables/welfare.ts';
import { cardsAt, goalId, nobility, privileges, storeId, titleId } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';
import { rows as cards } from '../monthCard/cards.ts';

function linesOf(level: number): string[] {
  const { awayHours, awayBonus, digs, refreshes } = privileges(level);
  return [
    ...[`离线收益最多累计${awayHours}小时`, `离线收益提升${awayBonus}%`, `每日可挖矿${digs}次`, `每日可刷新矿点${refreshes}次`],
    ...cardsAt(level).map((card) => `${cards[card]?.name}：${cards[card]?.txt}`),
  ];
}
/** What leads to a level stands in the row below it. */
const goalsOf = (level: number): string => (nobility[level - 1]?.goals ?? []).map((_, at) => goalId(level, at)).join('#');
function row(level: number): GoalVipRow {
  const { reward = '', gift = '' } = nobility[level - 1] ?? {};
  const [lines, before] = [linesOf(level), linesOf(level - 1)];
  // Hours and rates grow with every level: only the rest is news.
  const news = lines.flatMap((line, i) => (i > 1 && line !== before[i] ? [i + 1] : []));
  return {
    level,
    name: `贵族${level}级`,
    explain: `${lines.join('<br>')}@${news.join('#')}`,
    reward,
    goal: goalsOf(level + 1),
    tips1: '达成全部目标即可升级并领取奖励',
    store: storeId(level),
    title: titleId(level),
    zsReward: gift,
  };
}
export const rows: Rows<'killVip'> = Object.fromEntries([0, ...nobility.map((_, i) => i + 1)].map((level) => [level, row(level)]));
