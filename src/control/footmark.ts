// Footprints.
import { gd } from '../globals.ts';
import { Footmark } from '../net/modules/footmark.ts';
import { control } from './control.ts';

export const footControl = control(Footmark, {
  198001({ fightValue, footmarkBean, objType }) {
    gd.foot.updateRoleFootInfo(fightValue, footmarkBean, 2, objType);
    gd.angler.checkFootLvlUp(true);
  },
  198002({ fightValue, footmarkBean }) {
    gd.player.sendNotif('lineActivated');
    gd.foot.updateRoleFootInfo(fightValue, footmarkBean, 1);
    gd.angler.checkFootLvlUp(true);
    gd.player.updateActivityAngler();
  },
  198004({ fightValue, footmarkBean, from, objType }) {
    gd.foot.biaoji = false;
    gd.foot.updateRoleFootInfo(fightValue, footmarkBean, from, objType);
    gd.player.updateActivityAngler();
  },
});
