// Wings and wing equipment.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Wing } from '../net/modules/wing.ts';
import { byRole } from '../utils/byRole.ts';
import { control } from './control.ts';

/** Where the formation's eyes are worn. */
const EYES = [45, 46, 47, 48];
type Eye = Payload<typeof Wing, 18008>['wingEquipBean'];
const worn = (eye: Eye) => eye && { lid: eye.uniqueId, itemId: eye.itemId, index: eye.index };

export const wingControl = control(Wing, {
  18001({ fightValue, wingBean, objType }) {
    gd.wing.updateRoleWingInfo(fightValue, wingBean, 2, objType);
    gd.angler.checkWingLvlUp(true);
  },
  18003({ fightValue, wingBean }) {
    gd.player.sendNotif('lineActivated');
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
