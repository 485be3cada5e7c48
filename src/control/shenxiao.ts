// Zodiac pieces of player and hero.
import { gd } from '../globals.ts';
import { Shenxiao } from '../net/modules/shenxiao.ts';
import { control } from './control.ts';
import { ownerOf } from './ownerOf.ts';

export const shenxiaoControl = control(Shenxiao, {
  47008: (lists) => {
    for (const list of lists) if (list) gd.player.getZZEquip(list.equips, ownerOf(list));
  },
  47009: (change) => gd.player.changeZZEquip(change.equipChange, ownerOf(change)),
});
