// Talents, attribute pills, war spirits, guardians and the hero's cutting level.
import { gd } from '../globals.ts';
import { Cardstar } from '../net/modules/cardstar.ts';
import { Cut } from '../net/modules/cut.ts';
import { Genius } from '../net/modules/genius.ts';
import { Lingqi } from '../net/modules/lingqi.ts';
import { Newtianfu } from '../net/modules/newtianfu.ts';
import { Shouhu } from '../net/modules/shouhu.ts';
import { Shuxingdan } from '../net/modules/shuxingdan.ts';
import { Wushu } from '../net/modules/wushu.ts';
import { Xisui } from '../net/modules/xisui.ts';
import { Zhanling } from '../net/modules/zhanling.ts';
import { control } from './control.ts';

export const tianFuControl = control(Genius, {
  124002: (change) => {
    gd.tianfuData.upgradeTianFu(change);
    gd.angler.checkTianFuAngle();
  },
  124003: (all) => {
    gd.tianfuData.updateTianFuData(all);
    gd.angler.checkTianFuAngle();
  },
  124005: (points) => {
    gd.tianfuData.updateTFDian(points);
    gd.angler.checkTianFuAngle();
  },
});
export const xisuiControl = control(Xisui, { 195002: (washed) => gd.player.updataxisui(washed) });
export const shuXingDanControl = control(Shuxingdan, {
  117002: (change) => gd.shuxingdan.updateDanInfo(change),
  117003: (all) => gd.shuxingdan.getDanInfo(all),
});
export const zhanlingControl = control(Zhanling, {
  196002: (change) => gd.zhanling.updateZhanlingInfo(change),
  196003: (all) => gd.zhanling.getZhanlingInfo(all),
  196005: (change) => gd.zhanling.updateZhanlingTfInfo(change),
  196006: (all) => gd.zhanling.getZhanlingTianfuInfo(all),
});
export const cutControl = control(Cut, {
  216001: (level) => gd.qiege.initLv(level),
  216005: (level) => gd.qiege.changeLv(level),
});
export const shouHuControl = control(Shouhu, {
  19001: (all) => {
    gd.shouhu.setShouHuInfo(all);
    gd.angler.checkShouHuLvlUp();
  },
  19003: (change) => {
    gd.shouhu.updateShouHuInfo(change);
    gd.angler.checkShouHuLvlUp();
  },
  19005: (change) => {
    gd.shouhu.UpdateShouHuTalent(change);
    gd.angler.checkShouHuTFLvlUp();
  },
  19007: (type) => gd.shouhu.updateShouHuHH(type),
});
export const juexueControl = control(Wushu, {
  80002(all) {
    gd.juexue.setInfo(all);
    gd.angler.checkJuexueAngler();
  },
  80005: (result) => gd.juexue.resultInfo(result),
  80007: (slot) => gd.juexue.updateLock(slot),
  80008(practised) {
    gd.juexue.updateInfo(practised);
    gd.angler.checkJuexueAngler();
  },
  80010: (page) => gd.juexue.updateApply(page),
});
export const lingQiControl = control(Lingqi, {
  230002: (all) => gd.lingqi.setInfo(all),
  230003: (change) => gd.lingqi.activated(change),
});
export const cardStarControl = control(Cardstar, {
  202003: (card) => gd.bag.changeCardlist(card),
  202004: (all) => gd.player.setCardEquip(all),
  202005: (piece) => gd.player.changeCardEquip(piece),
  202006: (cards) => gd.bag.setCardlist(cards),
  202008: (cards) => gd.warrior.lineUp(cards),
  202010(card) {
    gd.bag.changeCardlist(card);
    gd.warrior.sendNotif(897, card);
  },
});
export const newTianfuControl = control(Newtianfu, {
  91002: (result) => gd.newTianfu.upgrateResult(result),
  91003: (all) => gd.newTianfu.updateInfo(all),
});
