// The dot of the personal bosses: one of them can be fought today.
import { cm, gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Rule } from './Rule.ts';

const PERSONAL = 43;

export const checkPersonalBossHint: Rule = {
  keeps: ['personalBossHint'],
  gate: [549, 8],
  find: () => ({
    personalBossHint: Object.values(cm.duplicate).some(
      (row) =>
        row?.duplicateType === PERSONAL &&
        (gd.boss.dupCountData[row.id] ?? 0) > 0 &&
        Logic.checkCondition(String(row.showCondition ?? '')) &&
        Logic.checkCondition(row.condition),
    ),
  }),
};
