// Spirit treasures of player and hero.
import { gd } from '../globals.ts';
import { Robtreasure } from '../net/modules/robtreasure.ts';
import { control } from './control.ts';

export const robtreasureControl = control(Robtreasure, {
  50017: (change) => gd.lingbao.changeInfo(change),
  50019: (worn) => gd.lingbao.putOnEquip(worn),
});
