// Families of worn pieces with messages of their own: zodiac, dragon patterns, god-slaying and awakening equipment.
import { gd } from '../globals.ts';
import { Awake } from '../net/modules/awake.ts';
import { Dragonpattern } from '../net/modules/dragonpattern.ts';
import { Killgod } from '../net/modules/killgod.ts';
import { Shenxiao } from '../net/modules/shenxiao.ts';
import { control } from './control.ts';

const ownerOf = ({ objType }: { objType: number }) => (objType === 1 ? gd.player : gd.hero).uid;

export const shenxiaoControl = control(Shenxiao, {
  47008: (lists) => {
    for (const list of lists) if (list) gd.player.getZZEquip(list.equips, ownerOf(list));
  },
  47009: (change) => gd.player.changeZZEquip(change.equipChange, ownerOf(change)),
});
export const dragonPatternControl = control(Dragonpattern, {
  138010: (change) => {
    gd.player.changeLWEquip(change.equipChange, ownerOf(change));
    gd.player.checkNotCostBuff();
  },
  138011: (lists) => {
    for (const list of lists) if (list) gd.player.getLWEquip(list.equips, ownerOf(list));
    gd.player.checkNotCostBuff();
  },
});
export const shiShenControl = control(Killgod, {
  187001: (change) => gd.player.changeShiShenEquip(change.killGodBean, ownerOf(change)),
  187002: ({ killGodList, heroKillGodList }) => {
    gd.player.setShiShenEquip(killGodList);
    gd.player.setShiShenEquip(heroKillGodList, gd.hero.uid);
  },
});
export const awakeControl = control(Awake, {
  210001: (all) => {
    gd.awake.setAwakeInfo(all);
    gd.angler.updateAwakeHint();
  },
  210002: (change) => {
    gd.awake.changeAwakeInfo(change);
    gd.angler.updateAwakeHint();
  },
  210003: (change) => {
    gd.awake.changeAwakeLevel(change);
    gd.angler.updateAwakeHint();
  },
});
