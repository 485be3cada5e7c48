// How far a task has come: "在荒原狩猎 3/5".
import type { TaskInfo } from '../../data/TaskData.ts';
import { cm } from '../../globals.ts';
import { Html } from '../../utils/Html.ts';

export const goalLine = ({ goalDataList }: TaskInfo): string =>
  goalDataList
    .map(({ goalId, curCount }) => {
      const { desc = '', count = 0 } = cm.goals[goalId] ?? {};
      return `${desc} ${Html.met(`${Math.min(curCount, count)}/${count}`, curCount >= count)}`;
    })
    .join('，');
