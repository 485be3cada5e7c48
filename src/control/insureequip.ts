// Insured equipment.
import { gd } from '../globals.ts';
import { Insureequip } from '../net/modules/insureequip.ts';
import { control } from './control.ts';

export const insureControl = control(Insureequip, {
  116002: (pieces) => gd.insure.setInsure(pieces),
  116004: (piece) => gd.insure.removeInsure(piece),
});
