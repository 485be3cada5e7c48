// The war of gods and demons: its state, who fights for whom, and the ranking.
import { QUIET, untilGodsWar } from '../data/battlefields.ts';
import { assign } from '../engine/assign.ts';
import { alertDlgManager, emIns, gd, net, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { Shenmo } from '../net/modules/shenmo.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { UIType } from '../ui/uiTypes.ts';
import { colorByCamp, markByCamp } from '../world/instances/camps.ts';
import type { Player } from '../world/Player.ts';
import { control } from './control.ts';

const WAR = 88;

const players = (): Player[] => Object.values(emIns.getAllPlayer());

export const shenmoControl = control(Shenmo, {
  194001({ bossId, state, bossName, overTime }) {
    const over = Math.floor(overTime.toNumber() / 1000);
    assign(gd.arpgInst, { shenmobossId: bossId, shenmostate: state, shenmobossname: bossName, shenmosytime: over });
    if (state === QUIET) alertDlgManager.withdraw(QuestionId.joinGodsWar);
    if (gd.map.config?.cls === WAR) {
      // Once the war has begun the picture says so, and goes by itself.
      if (state === QUIET) uim.hide(UIType.godsWarCountdown);
      else if (untilGodsWar()) {
        if (uim.getUI(UIType.godsWarCountdown)) gd.arpgInst.sendNotif('godsWarCountdown');
        else uim.show(UIType.godsWarCountdown);
      }
    }
    gd.arpgInst.sendNotif('godsWarState');
  },
  194003(ranks) {
    gd.arpgInst.shenmoRankData = ranks.filter((rank) => rank !== undefined);
    gd.arpgInst.sendNotif('godsWarRanking', ranks);
  },
  194004(rank) {
    gd.arpgInst.shenmoRank = rank;
    gd.arpgInst.sendNotif('godsWarRank', rank);
  },
  194005({ groupDemon, groupGod, noGroup }) {
    const camps: Long[][] = [groupDemon, groupGod, noGroup];
    camps.forEach((ids, i) => {
      for (const id of ids) {
        const player = emIns.getAllPlayer()[id.toString()];
        if (player) player.playerObject.league = i + 1;
        if (player && player === emIns.firstPlayer) gd.arpgInst.shenmoMyGroup = i + 1;
      }
    });
    for (const player of players()) {
      colorByCamp(player);
      markByCamp(player);
    }
  },
  194006(camp) {
    gd.arpgInst.shenmoMyGroup = camp;
    if (emIns.firstPlayer) markByCamp(emIns.firstPlayer as Player, camp);
  },
  194007: () => void uim.show(UIType.warResult),
  194009: (place) => gd.arpgInst.sendNotif('godsWarCommander', place),
  194010(end) {
    // After a lost connection it is told again.
    if (gd.arpgInst.declinedWar === end.toNumber()) return;
    const ask = alertDlgManager.showAlertById(QuestionId.joinGodsWar, (answer) => {
      gd.arpgInst.declinedWar = answer === 'AGREE' ? 0 : end.toNumber();
      if (gd.arpgInst.declinedWar) return;
      net.ShenmoModel.ins().join();
      gd.arpgInst.setAutoFight(1);
    });
    if (ask) ask.overtime = end.toNumber() / 1000;
  },
});
