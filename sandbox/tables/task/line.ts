// The main line as tasks: each follows the one before by itself.
import { MonsterKind } from '../../../src/tables/monsters.ts';
import type { TaskRow } from '../../../src/tables/tasks.ts';
import { isHunt, LINE, potionsAt } from '../../story/line.ts';
import type { Rows } from '../../tables.ts';
import { beastOf } from '../../world/beasts.ts';
import { mainGoal } from '../goals/line.ts';

const MAIN = 1;
const all = LINE.map((step, at): TaskRow => {
  const leads = isHunt(step) && beastOf(step.monsterId)?.look.type === MonsterKind.boss;
  return {
    ...{ id: at + 1, name: step.name, type: MAIN, fnpc: step.by, goals: String(mainGoal(at + 1)), tip3: step.say, tips4: step.praise },
    rewards: [step.gives, potionsAt(step.level)].filter(Boolean).join('&'),
    ...(leads && { showboss: 1 }),
  };
});
export const rows: Rows<'task'> = Object.fromEntries(all.map((row) => [row.id, row]));
