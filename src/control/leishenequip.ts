// Thunder-god equipment.
import { gd } from '../globals.ts';
import { Leishenequip } from '../net/modules/leishenequip.ts';
import { control } from './control.ts';

export const thorEquipControl = control(Leishenequip, {
  93001: (group) => gd.thor.setInfo(group),
  93003: (part) => gd.thor.updateThorEquipData(part),
  93008: (levels) => gd.thor.setThorPuInfo(levels),
  93010: (level) => gd.thor.updateThorPuInfo(level),
});
