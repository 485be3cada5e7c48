// An activity that is a list of goals: for most of them a row class is all there is to say.
import { list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ActivityPage } from './ActivityPage.ts';
import { activitySkin, PAGE, PAGE_TOP } from './activitySkin.ts';
import { GoalRow, goalsOf } from './GoalRow.ts';

export const ActivityGoalsSkin = activitySkin({
  scro: scroller({ y: PAGE_TOP, width: PAGE.width, height: PAGE.height - PAGE_TOP }, { list: list(GoalRow, { gap: 8 }) }),
});

export class ActivityGoals extends skinned(ActivityPage, ActivityGoalsSkin) {
  protected override updateInfo(): void {
    this.list.items = goalsOf(this.actMsg);
  }
}
