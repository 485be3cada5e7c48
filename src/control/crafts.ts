// Gems, nirvana, insurance, enchants, devouring, inscriptions, compounds, shields, the atlas and tempered bodies.
import { gd } from '../globals.ts';
import { Compound } from '../net/modules/compound.ts';
import { Devour } from '../net/modules/devour.ts';
import { Gmsz } from '../net/modules/gmsz.ts';
import { Illustration } from '../net/modules/illustration.ts';
import { Insureequip } from '../net/modules/insureequip.ts';
import { Jewelryinlay } from '../net/modules/jewelryinlay.ts';
import { Mingwen } from '../net/modules/mingwen.ts';
import { Mohun } from '../net/modules/mohun.ts';
import { Niepan } from '../net/modules/niepan.ts';
import { Shieldcompound } from '../net/modules/shieldcompound.ts';
import { Treasure } from '../net/modules/treasure.ts';
import { control } from './control.ts';

export const baoshiControl = control(Jewelryinlay, {
  112003(gems) {
    gd.baoshi.changeWearData(gems);
    gd.angler.checkBaoshiHint();
  },
  112004: ({ jewelryBeans, roleType }) => gd.baoshi.initWearData(jewelryBeans, roleType),
  112006(sockets) {
    gd.baoshi.changOpenIngData(sockets);
    gd.angler.checkBaoshiHint();
  },
  112007: ({ grooveBeans, roleType }) => gd.baoshi.initOpenIngData(grooveBeans, roleType),
});
export const niepanControl = control(Niepan, {
  95002(all) {
    gd.niepan.setNiePanInfo(all);
    gd.angler.checkForgeNirvanaAngler();
  },
  95003({ niePanBean, roleType }) {
    gd.niepan.setNiepanChangeInfo(niePanBean, roleType);
    gd.angler.checkForgeNirvanaAngler();
  },
  95004: (all) => gd.niepan.getZengfuInfo(all),
  95006: (change) => gd.niepan.updateZengfuInfo(change),
});
export const insureControl = control(Insureequip, {
  116002: (pieces) => gd.insure.setInsure(pieces),
  116004: (piece) => gd.insure.removeInsure(piece),
});
export const mohunControl = control(Mohun, {
  186002: ({ result }) => gd.forge.sendNotif(676, result),
  186004: (result) => gd.forge.sendNotif(677, result),
});
export const mingWenControl = control(Mingwen, {
  220004: (worked) => gd.mingwen.sendNotif(477, worked),
  220006: (inscription) => gd.mingwen.sendNotif(475, inscription),
});
export const devourControl = control(Devour, {
  193002: (result) => gd.devourdata.InitDevourData(result),
  193005: (level) => gd.devourdata.InitDevourLevel(level),
});
export const compoundControl = control(Compound, {
  31004(made) {
    gd.bag.sendNotif(592, made);
    gd.angler.checkForgeCompoundAngler(true);
  },
});
export const shieldControl = control(Shieldcompound, {
  223002: (result) => gd.aegis.setAegisResult(result),
  223004: (count) => gd.aegis.setAegisSuccesstNum(count),
});
export const illustrationControl = control(Illustration, {
  76001: (all) => gd.illustration.initIllustration(all),
  76003: (change) => gd.illustration.updateIllustration(change),
  76005(monster) {
    gd.illustration.monsterId = monster;
    gd.illustration.sendNotif(499, monster);
  },
  76007: (ranks) => gd.illustration.updateillrank(ranks),
});
export const gmSzControl = control(Gmsz, {
  184001: (all) => gd.gmsz.setGMShenZhuang(all),
  184003: (change) => gd.gmsz.onGMSZUpgradeResult(change),
});
export const treasureControl = control(Treasure, {
  14005: ({ treasureList, roleType }) => gd.trea.setTreasureInfo(treasureList, roleType),
  14006: ({ treasureBean, roleType }) => gd.trea.setroleChangeInfo(treasureBean, roleType),
  14007: ({ treasureBean, roleType }) => gd.trea.setroleChangeInfo(treasureBean, roleType),
});
