// Equipment of 伏羲 and 主宰.
import { gd } from '../globals.ts';
import { Fuxi } from '../net/modules/fuxi.ts';
import { control } from './control.ts';

export const fuxiControl = control(Fuxi, {
  233001: (worn) => gd.player.setZhuxianEquipInfo(worn),
  233002: (worn) => gd.player.changeFuxiEquip(worn),
  233003: (worn) => gd.player.setZhuZaiEquipInfo(worn),
  233004: (worn) => gd.player.updateZhuZaiEquipInfo(worn),
});
