// Buttons of the activity bar.
import { cm } from '../../globals.ts';
import { splitNum } from '../packed.ts';

const ACTIVITIES = 536;
/** The button that leads to an activity group, 0 for none. */
export function getActiveId(group: number): number {
  const leads = Object.values(cm.activebuttons).find((row) => {
    const [uiType, to] = splitNum(row?.data, '#');
    return uiType === ACTIVITIES && to === group;
  });
  return leads?.id ?? 0;
}
