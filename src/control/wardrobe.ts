// Fame, the wardrobe, formations and footprints.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Footmark } from '../net/modules/footmark.ts';
import { Growup } from '../net/modules/growup.ts';
import { Title } from '../net/modules/title.ts';
import { Wing } from '../net/modules/wing.ts';
import { byRole } from '../utils/byRole.ts';
import { control } from './control.ts';

/** Where the formation's eyes are worn. */
const EYES = [45, 46, 47, 48];
type Eye = Payload<typeof Wing, 18008>['wingEquipBean'];
const worn = (eye: Eye) => eye && { lid: eye.uniqueId, itemId: eye.itemId, index: eye.index };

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
export const growupControl = control(Growup, {
  45001: (all) => gd.fame.putgrowup(all),
  45002: (change) => gd.fame.growupchange(change),
});
export const wingControl = control(Wing, {
  18001({ fightValue, wingBean, objType }) {
    gd.wing.updateRoleWingInfo(fightValue, wingBean, 2, objType);
    gd.angler.checkWingLvlUp(true);
  },
  18003({ fightValue, wingBean }) {
    gd.player.sendNotif(779);
    gd.wing.updateRoleWingInfo(fightValue, wingBean, 1);
    gd.angler.checkWingLvlUp(true);
    gd.player.updateActivityAngler();
  },
  18005({ fightValue, wingBean, from, objType }) {
    gd.wing.biaoji = false;
    gd.wing.updateRoleWingInfo(fightValue, wingBean, from, objType);
    gd.player.updateActivityAngler();
  },
  18006({ fightValue, type, wingEquipList }) {
    gd.wing[byRole(type, 'wingEquipPower', 'heroWingEquipPower')] = fightValue;
    const role = byRole(type, gd.player, gd.hero);
    for (const slot of EYES) role.put('main', slot);
    role.setEquipInfo(wingEquipList.map(worn));
  },
  18008: ({ type, wingEquipBean }) => byRole(type, gd.player, gd.hero).setEquipInfo([worn(wingEquipBean)]),
});
export const footControl = control(Footmark, {
  198001({ fightValue, footmarkBean, objType }) {
    gd.foot.updateRoleFootInfo(fightValue, footmarkBean, 2, objType);
    gd.angler.checkFootLvlUp(true);
  },
  198002({ fightValue, footmarkBean }) {
    gd.player.sendNotif(779);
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
