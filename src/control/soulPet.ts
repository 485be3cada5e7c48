// Soul pets: forms that the player wakes, raises and takes on.
import { gd } from '../globals.ts';
import { SoulPet } from '../net/modules/soulPet.ts';
import { control } from './control.ts';

export const soulPetControl = control(SoulPet, {
  229001: (all) => gd.soulPet.setInfo(all),
  229003: (form) => gd.soulPet.updateInfo(form),
  229005: (type) => gd.soulPet.changeForm(type),
});
