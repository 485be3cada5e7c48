// Bosses, their drops, bounties, escorts and the instances that the player is in.
import { present } from '../data/present.ts';
import { gd, ncm } from '../globals.ts';
import { Bossdrop } from '../net/modules/bossdrop.ts';
import { Cross } from '../net/modules/cross.ts';
import { Duplicate } from '../net/modules/duplicate.ts';
import { Escort } from '../net/modules/escort.ts';
import { Goldboss } from '../net/modules/goldboss.ts';
import { Holyland } from '../net/modules/holyland.ts';
import { Play } from '../net/modules/play.ts';
import { Tianguan } from '../net/modules/tianguan.ts';
import { Worldgarden } from '../net/modules/worldgarden.ts';
import { Xuanshang } from '../net/modules/xuanshang.ts';
import { Yushoupu } from '../net/modules/yushoupu.ts';
import { control } from './control.ts';

export const playControl = control(Play, {
  73010(list) {
    gd.boss.updateARPGBoss(list);
    gd.angler.checkArpgBossAnger();
  },
  73015(set) {
    gd.boss.setArpgBossSetInfo(set);
    gd.angler.checkArpgBossAnger();
  },
  73016(mapId) {
    gd.boss.revived(mapId);
    gd.angler.checkArpgBossAnger();
  },
  73019({ mapId, reliveTime }) {
    gd.boss.died(mapId, reliveTime);
    gd.angler.checkArpgBossAnger();
  },
  73021: (count) => gd.boss.updateCount(count),
  73025: (life) => gd.boss.updateBossHp(life),
  73026: () => ncm.showkfyjTime(),
});
export const bossdropControl = control(Bossdrop, {
  30003: (all) => gd.boss.setAllBossDropCount(all),
  30004: (one) => gd.boss.updateBossDropCount(one),
  30005: (all) => gd.boss.setAllBossAddDropCount(all),
  30006: (one) => gd.boss.updateAllBossAddDropCount(one),
});
export const duplicateControl = control(Duplicate, {
  71001({ duplicateId, createTime }) {
    Object.assign(gd.arpgInst, { cfgId: duplicateId || undefined, createTime });
  },
  71005(count) {
    gd.boss.updateDuplicateCount(count);
    gd.angler.checkPersonalBossHint();
  },
  71006(all) {
    gd.boss.setDuplicateCounts(all);
    gd.angler.checkPersonalBossHint();
  },
  71061: (floor) => gd.boss.setGmTreasureFuli(floor),
  71063: (floors) => gd.boss.setGmTreasure(floors),
  71064: () => gd.arpgInst.sendNotif(436),
  71065: (thrown) => gd.arpgInst.onLLTDiceResult(thrown),
  71066: (tower) => gd.arpgInst.updateLLT(tower),
  71069: (wheel) => gd.arpgInst.updateLLTCircle({ ...wheel, dialList: present(wheel.dialList), isRotate: false }),
  71070: (wheel) => gd.arpgInst.updateLLTCircle({ ...wheel, dialList: present(wheel.dialList), isRotate: true }),
});
export const holylandControl = control(Holyland, {
  164001(places) {
    gd.boss.setHolyLandInfo(places);
    gd.angler.checkHolyLandHint();
  },
  164006(place) {
    gd.boss.updateHolyLandList(place);
    gd.angler.checkHolyLandHint();
  },
});
export const crossControl = control(Cross, {
  213002(open) {
    gd.kuafu.iskuafu = open;
    gd.kuafu.sendNotif(532);
  },
});
export const goldbossControl = control(Goldboss, {
  158001({ count, bought }) {
    Object.assign(gd.boss, { goldBossNum: count, goldBossDayNum: bought });
    gd.angler.checkGoldBattleFieldCan();
  },
});
export const worldgardenControl = control(Worldgarden, {
  162001({ count, bought }) {
    Object.assign(gd.boss, { worldGardenBossNum: count, worldGardenBossDayNum: bought });
    gd.angler.checkWorldGardenBossCan();
  },
});
export const tianguanControl = control(Tianguan, {
  174001: (stage) => gd.boss.setTianGuanData(stage),
  174004: (won) => gd.boss.dealTianGuanBossDrop(won),
});
export const xuanshangControl = control(Xuanshang, {
  108001(bounties) {
    gd.xuanShang.setBounties(bounties);
    gd.angler.sendNotif(151);
  },
  108004: (counts) => gd.xuanShang.setMapCounts(counts),
  108005: (times) => gd.xuanShang.setReliveTimes(times),
  108007: (totals) => gd.xuanShang.setTotals(totals),
  108009: (pins) => gd.xuanShang.setshoulingtop(pins),
  108012: (killed) => gd.xuanShang.setKilled(killed),
});
export const escortControl = control(Escort, {
  105002: (escort) => gd.yabiao.updateEms(escort),
  105003: (result) => gd.yabiao.getEmsResult(result),
  105010: (count) => gd.yabiao.updateRobCount(count),
});
export const yushoupuControl = control(Yushoupu, {
  227001: (active) => gd.yabiao.activateManual(active),
});
