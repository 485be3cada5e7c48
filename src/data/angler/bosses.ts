// Dots of bosses that can be fought today.
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Rule } from './Rule.ts';

const PERSONAL = 43;

/** What the places of the beasts' valley may still drop today. */
const VALLEY = { gate: [UIType.crossHub, 0], places: [401, 402, 403] } as const;
export const checkYsValleyHint: Rule = {
  keeps: ['ysValleyHint'],
  gate: VALLEY.gate,
  find: () => ({ ysValleyHint: VALLEY.places.some((id) => gd.boss.getYsValleyCount(id) > 0) }),
};

export const checkPersonalBossHint: Rule = {
  keeps: ['personalBossHint'],
  gate: [UIType.bosses, 8],
  find: () => ({
    personalBossHint: Object.values(cm.duplicate).some(
      (row) =>
        row?.duplicateType === PERSONAL &&
        (gd.boss.dupCountData[row.id] ?? 0) > 0 &&
        Logic.checkCondition(String(row.showCondition ?? '')) &&
        Logic.checkCondition(row.condition) &&
        Logic.checkCostItems(row.param),
    ),
  }),
};
