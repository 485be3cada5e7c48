// Dragon patterns of player and hero.
import { gd } from '../globals.ts';
import { Dragonpattern } from '../net/modules/dragonpattern.ts';
import { control } from './control.ts';
import { ownerOf } from './ownerOf.ts';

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
