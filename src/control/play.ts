// Plays on maps, and their bosses.
import { gd, ncm } from '../globals.ts';
import { Play } from '../net/modules/play.ts';
import { control } from './control.ts';

export const playControl = control(Play, {
  73010(list) {
    gd.boss.updateARPGBoss(list);
    gd.angler.checkArpgBossAnger();
  },
  73015(set) {
    gd.boss.setArpgBossSetInfo(set);
    gd.angler.checkArpgBossAnger();
  },
  73016(mapId) {
    gd.boss.revived(mapId);
    gd.angler.checkArpgBossAnger();
  },
  73019(mapId) {
    gd.boss.died(mapId);
    gd.angler.checkArpgBossAnger();
  },
  73021: (count) => gd.boss.updateCount(count),
  73025: (life) => gd.boss.updateBossHp(life),
  73026: () => ncm.showkfyjTime(),
});
