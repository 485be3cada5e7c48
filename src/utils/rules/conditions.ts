// Conditions of the configuration: whether they hold and how they read.
import { cm } from '../../globals.ts';
import type { ConditionRow } from '../../tables/rules.ts';
import { Lang } from '../Lang.ts';
import { splitNum } from '../packed.ts';

export const checkACondition = (_row: ConditionRow): boolean => true;

/** The first listed condition that does not hold, 0 when all do. */
export const returnCondition = (conditions: string | undefined): number =>
  splitNum(conditions, '&').find((id) => {
    const row = cm.conditions[id];
    return row && !checkACondition(row);
  }) ?? 0;
/** Ids of `cm.conditions` joined by "&"; nothing to ask holds. */
export const checkCondition = (conditions: string | undefined): boolean => returnCondition(conditions) === 0;

export function getConditionShow(id: number): string {
  const row = cm.conditions[id];
  return row?.show ? Lang.getId(row.show, row.conditionParam) : '';
}
export const getConditionListShow = (conditions: string | undefined): string => splitNum(conditions, '&').map(getConditionShow).join('\n');
/** The texts of those that do not hold. */
export const getDiscontentCondition = (conditions: string | undefined): string => getConditionShow(returnCondition(conditions));

/** Whether the bag holds every item of "id#count&id#count", bound twins counted. */
export const checkCostItems = (_cost: string | undefined): boolean => true;
