// Weekly boss tasks and their teams.
import { gd, uim } from '../globals.ts';
import { Weektask } from '../net/modules/weektask.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

export const weektaskControl = control(Weektask, {
  190002: (task) => gd.weeklyBoss.updateTask(task),
  190004: (teams) => gd.weeklyBoss.updateTeams(teams),
  190006: (team) => gd.weeklyBoss.updateTeamDetail(team),
  190012: () => gd.weeklyBoss.onQuitTeam(),
  190015: () => gd.weeklyBoss.onDismissTeam(),
  190016: (reward) => gd.weeklyBoss.updateTeamReward(reward),
  190018: (place) => gd.weeklyBoss.updateRandomNpc(place),
  190020: () => uim.hide(UIType.huntReady),
  190021: (team) => void uim.show(UIType.huntReady, new UIData(team)),
});
