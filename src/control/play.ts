// Plays on maps, and their bosses.
import { GODS_AND_DEMONS } from '../data/battlefields.ts';
import { cm, gd, ncm } from '../globals.ts';
import { Play } from '../net/modules/play.ts';
import { tellNews } from '../ui/news.ts';
import { Logic } from '../utils/Logic.ts';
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
  73026() {
    ncm.showkfyjTime();
    // Only who stands there is asked to fight.
    const way = Object.values(cm.deliver).find((row) => cm.map[row?.toMapId ?? 0]?.cls === GODS_AND_DEMONS);
    if (!way || way.toMapId === gd.map.curMapId) return;
    const opens = () => void Logic.setOut(Logic.deliverToFindNpc(way.id));
    tellNews({ picture: 'fubenBtn_zj', title: '神魔大战', text: '即将开战，点击前往', opens });
  },
});
