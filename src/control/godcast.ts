// Divine casting.
import { gd } from '../globals.ts';
import { Godcast } from '../net/modules/godcast.ts';
import { control } from './control.ts';

export const godCastControl = control(Godcast, {
  185002: ({ godCastBean, objType }) => gd.forge.updateShenZhuData(godCastBean, objType),
  185003: ({ godCastList, objType }) => gd.forge.setShenZhuData(godCastList, objType),
});
