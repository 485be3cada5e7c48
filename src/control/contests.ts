// The ladder, the weekly hunt and the race of the guilds.
import { clock, gd, uim } from '../globals.ts';
import { Fairyisland } from '../net/modules/fairyisland.ts';
import { Tianti } from '../net/modules/tianti.ts';
import { Weektask } from '../net/modules/weektask.ts';
import { UIData } from '../ui/UIData.ts';
import { control } from './control.ts';

const [LADDER_RESULT, READY] = [772, 647];
/** The last blow is seen before the result. */
const LAST_BLOW = 1000;

export const tiantiControl = control(Tianti, {
  77002(info) {
    gd.tianti.setTiantiInfo(info);
    gd.angler.checkTianTiData();
  },
  77004: (match) => gd.tianti.setEnemyInfo(match),
  77006() {
    gd.tianti.updataTimes();
    gd.angler.checkTianTiData();
  },
  77008: (leaders) => gd.tianti.setRweardInfo(leaders),
  77009(result) {
    if (uim.has(LADDER_RESULT)) clock.after(LAST_BLOW, () => uim.show(LADDER_RESULT, new UIData(result)));
  },
});
export const weektaskControl = control(Weektask, {
  190002: (task) => gd.weeklyBoss.updateTask(task),
  190004: (teams) => gd.weeklyBoss.updateTeams(teams),
  190006: (team) => gd.weeklyBoss.updateTeamDetail(team),
  190012: () => gd.weeklyBoss.onQuitTeam(),
  190015: () => gd.weeklyBoss.onDismissTeam(),
  190016: (reward) => gd.weeklyBoss.updateTeamReward(reward),
  190018: (place) => gd.weeklyBoss.updateRandomNpc(place),
  190020: () => uim.hide(READY),
  190021: (team) => void uim.show(READY, new UIData(team)),
});
export const fairyislandControl = control(Fairyisland, {
  197001: (scores) => gd.xdRace.updateUnionScore(scores),
  197002: (score) => gd.xdRace.setPersonScore(score),
  197004: (strongholds) => gd.xdRace.setXdRaceInfo(strongholds),
});
