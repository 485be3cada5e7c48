// Soul casting.
import { gd } from '../globals.ts';
import { Castsoul } from '../net/modules/castsoul.ts';
import { control } from './control.ts';

export const soulCastControl = control(Castsoul, {
  181002: ({ soulBean, objType }) => gd.forge.updateZhuHunData(soulBean, objType),
  181003: ({ castSoulList, objType }) => gd.forge.setZhuHunData(castSoulList, objType),
});
