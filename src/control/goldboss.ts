// The bosses of the golden altar.
import { assign } from '../engine/assign.ts';
import { gd } from '../globals.ts';
import { Goldboss } from '../net/modules/goldboss.ts';
import { control } from './control.ts';

export const goldbossControl = control(Goldboss, {
  158001({ count, bought }) {
    assign(gd.boss, { goldBossNum: count, goldBossDayNum: bought });
    gd.boss.sendNotif('seals');
    gd.angler.checkGoldBattleFieldCan();
  },
});
