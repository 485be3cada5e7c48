// The bosses of the golden altar.
import { gd } from '../globals.ts';
import { Goldboss } from '../net/modules/goldboss.ts';
import { control } from './control.ts';

export const goldbossControl = control(Goldboss, {
  158001({ count, bought }) {
    Object.assign(gd.boss, { goldBossNum: count, goldBossDayNum: bought });
    gd.angler.checkGoldBattleFieldCan();
  },
});
