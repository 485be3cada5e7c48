// Soul-refined equipment.
import { gd } from '../globals.ts';
import { Lianhun } from '../net/modules/lianhun.ts';
import { control } from './control.ts';

export const lianhunControl = control(Lianhun, {
  232001: (worn) => gd.lianhunEq.setLianHunEquip(worn),
  232002: (worn) => gd.lianhunEq.updateLianHunEquip(worn),
});
