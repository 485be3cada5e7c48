// Treasure hunts, and the cutting of stones.
import { gd } from '../globals.ts';
import { Hunt } from '../net/modules/hunt.ts';
import { control } from './control.ts';

export const xunBaoControl = control(Hunt, {
  11003(result) {
    gd.xunbao.showHuntResult(result);
    gd.angler.checkXunBaoCan1(false);
  },
  11005(store) {
    if (store.warehouseType === 1) gd.xunbao.setWareHouseInfo(store);
    else if (store.warehouseType === 4) gd.xunbao.setWareHouseMiBaoInfo(store);
    else gd.xunbao.setXunLongInfo(store);
  },
  11007(finds) {
    gd.xunbao.setRecordsInfo(finds);
    gd.xunbao.setRecordsMiBaoInfo(finds);
  },
  11012: (result) => gd.xunbao.showActivityHuntResult(result),
  11014: (finds) => gd.xunbao.setActivityRecordsInfo(finds),
  11016: (milestones) => gd.xunbao.setEquipRecord(milestones),
  11025(result) {
    gd.xunbao.updateXunbao8888Info(result);
    gd.angler.checkdragonballstate();
  },
  11026(state) {
    gd.xunbao.setXunbao8888Info(state);
    gd.angler.checkdragonballstate();
  },
  11027: (finds) => gd.xunbao.updateXunbao8888Log(finds),
  11031: (record) => gd.xunbao.setStoneRecord(record),
});
