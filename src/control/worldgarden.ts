// The bosses of the world's garden.
import { assign } from '../engine/assign.ts';
import { gd } from '../globals.ts';
import { Worldgarden } from '../net/modules/worldgarden.ts';
import { control } from './control.ts';

export const worldgardenControl = control(Worldgarden, {
  162001({ count, bought }) {
    assign(gd.boss, { worldGardenBossNum: count, worldGardenBossDayNum: bought });
    gd.boss.sendNotif('seals');
    gd.angler.checkWorldGardenBossCan();
  },
});
