// What is improved on worn pieces and their slots.
import { gd } from '../globals.ts';
import { Castsoul } from '../net/modules/castsoul.ts';
import { Equip } from '../net/modules/equip.ts';
import { Godcast } from '../net/modules/godcast.ts';
import { Mohun } from '../net/modules/mohun.ts';
import { Refine } from '../net/modules/refine.ts';
import { Soulrefine } from '../net/modules/soulrefine.ts';
import { Starequips } from '../net/modules/starequips.ts';
import { Strengthen } from '../net/modules/strengthen.ts';
import { control } from './control.ts';

export const strengthenControl = control(Strengthen, {
  12002: (all) => {
    gd.forge.setReinForceInfo(all);
    gd.angler.checkForgeReinForceAngler();
  },
  12004: (change) => {
    gd.forge.setReinForceChange(change);
    gd.angler.checkForgeReinForceAngler();
  },
});
export const pieceControl = control(Equip, {
  13028: () => gd.forge.updateinherit(),
  13034: (result) => gd.forge.onXiLianResult(result),
  13036: (result) => gd.forge.onSaveXiLianResult(result),
});
export const refineControl = control(Refine, {
  55001: (all) => {
    gd.forge.setRefineInfo(all);
    gd.angler.checkCuillian();
  },
  55003: (change) => {
    gd.forge.changeRefine(change);
    gd.angler.checkCuillian();
  },
});
export const starArmControl = control(Starequips, {
  119002: (result) => {
    gd.forge.sendNotif(674, result);
    gd.angler.checkStarArmBuild();
  },
  119004: (result) => {
    gd.forge.sendNotif(675, result);
    gd.angler.checkStarArmBuild();
  },
});
export const soulRefineControl = control(Soulrefine, { 180002: (worked) => gd.forge.onSoulResult(worked) });
export const enchantControl = control(Mohun, {
  186002: ({ result }) => gd.forge.sendNotif(676, result),
  186004: (result) => gd.forge.sendNotif(677, result),
});
export const soulCastControl = control(Castsoul, {
  181002: ({ soulBean, objType }) => gd.forge.updateZhuHunData(soulBean, objType),
  181003: ({ castSoulList, objType }) => gd.forge.setZhuHunData(castSoulList, objType),
});
export const godCastControl = control(Godcast, {
  185002: ({ godCastBean, objType }) => gd.forge.updateShenZhuData(godCastBean, objType),
  185003: ({ godCastList, objType }) => gd.forge.setShenZhuData(godCastList, objType),
});
