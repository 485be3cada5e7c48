// Dots of the rebirth trial: a star point can be lit, or a step's reward waits.
import { gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { starCost, trialTasks, trialType } from '../../utils/rules/rebirth.ts';
import { TaskState } from '../TaskData.ts';
import type { Rule } from './Rule.ts';

/** 1 when the role's next star point can be lit now. */
export function checkReinHint(role: number): 0 | 1 {
  const running = gd.task.dailyTaskDic[trialType(role)];
  const cost = starCost(role);
  const lights = running?.state === TaskState.Accepted && running.id === trialTasks(role)[0]?.id;
  return lights && cost && Logic.checkCostItems(cost) ? 1 : 0;
}
const lit = (role: number) => checkReinHint(role) || Number(gd.task.dailyTaskDic[trialType(role)]?.state === TaskState.Finish);

export const checkRoleReinLevelUp: Rule = {
  keeps: ['role_rein_levelup', 'hero_rein_levelup'],
  gate: [UIType.rebirth, 1],
  find: () => ({ role_rein_levelup: lit(1), hero_rein_levelup: lit(2) }),
};
