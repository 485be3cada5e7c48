// Plays on maps, and their bosses.
import { GODS_AND_DEMONS } from '../data/battlefields.ts';
import { clock, cm, gd, ncm, uim } from '../globals.ts';
import { Play } from '../net/modules/play.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { control } from './control.ts';

const wayToWar = () => Object.values(cm.deliver).find((row) => cm.map[row?.toMapId ?? 0]?.cls === GODS_AND_DEMONS);
function goToWar(): void {
  const way = wayToWar();
  if (way && way.toMapId !== gd.map.curMapId) Logic.setOut(Logic.deliverToFindNpc(way.id));
}
/** Only who stands there is asked to fight. Others are shown the way, for as long as the war lasts. */
function callToWar(): void {
  const way = wayToWar();
  if (!way) return;
  const war = Object.values(cm.duplicate).find((row) => row?.mapId === way.toMapId);
  const end = clock.now + 1000 * (war?.totalTime ?? 0);
  const news = { picture: 'fubenBtn_zj', title: '神魔大战', text: '已经开战，点击前往', opens: goToWar };
  tellNews(() => (clock.now < end && way.toMapId !== gd.map.curMapId ? uim.show(UIType.news, new UIData(news)) : null));
}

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
  73026: () => ncm.showkfyjTime(callToWar, goToWar),
});
