// God-slaying equipment.
import { gd } from '../globals.ts';
import { Killgod } from '../net/modules/killgod.ts';
import { control } from './control.ts';
import { ownerOf } from './ownerOf.ts';

export const shiShenControl = control(Killgod, {
  187001: (change) => gd.player.changeShiShenEquip(change.killGodBean, ownerOf(change)),
  187002: ({ killGodList, heroKillGodList }) => {
    gd.player.setShiShenEquip(killGodList);
    gd.player.setShiShenEquip(heroKillGodList, gd.hero.uid);
  },
});
