// Lairs.
import { gd, net, uim } from '../globals.ts';
import { Nest } from '../net/modules/nest.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

export const nestControl = control(Nest, {
  83002(kills) {
    gd.nest.setKillList(kills);
    gd.angler.sendNotif('dots');
  },
  83004: (teams) => gd.nest.setTeamList(teams),
  83006: (team) => gd.nest.setTeamInfo(team),
  83010: (teams) => gd.nest.invited(teams),
  83012() {
    gd.nest.teamData = undefined;
    gd.nest.sendNotif('lairTeamDissolved');
  },
  83015() {
    gd.nest.teamData = undefined;
    net.DuplicateModel.ins().leave();
  },
  83016(result) {
    uim.show(UIType.lairResult, new UIData(result, gd.map.config?.cls));
    if (result.result) gd.nest.sendNotif('lairEnd', result);
  },
  83017: (seconds) => gd.nest.sendNotif('lairEvent', seconds),
  83018(taken) {
    gd.nest.rewardinfo = taken;
  },
});
