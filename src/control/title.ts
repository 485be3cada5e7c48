// Fame, titles, title slots and emblems.
import { gd } from '../globals.ts';
import { Title } from '../net/modules/title.ts';
import { control } from './control.ts';

const recheck = () => {
  gd.angler.checkFashionAnger();
  gd.angler.checkCosPlay();
};
export const fameControl = control(Title, {
  33001: (info) => gd.fame.update(info),
  33003(title) {
    gd.fame.addTitle(title);
    recheck();
  },
  33004(title) {
    gd.fame.removeTitle(title);
    recheck();
  },
  33005(all) {
    gd.fame.updataTitleList(all);
    recheck();
  },
  33007: (title) => gd.fame.putOnTitle(title),
  33009: (title) => gd.fame.putOffTitle(title),
  33012(title) {
    gd.fame.titleLevelChange(title);
    recheck();
  },
  33014(slots) {
    gd.fame.updateTitleCaoLv(slots);
    recheck();
  },
  33016: (worn) => gd.fame.updateRoleOnTitle(worn),
  33017: (special) => gd.fame.updateTitleSpecialNum(special),
  33022(emblems) {
    gd.fame.updateHuijiData(emblems);
    gd.angler.checkHuijiHint();
  },
});
