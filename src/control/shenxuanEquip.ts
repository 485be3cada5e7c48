// Sacred-beast equipment.
import { gd } from '../globals.ts';
import { ShenxuanEquip } from '../net/modules/shenxuanEquip.ts';
import { control } from './control.ts';

export const shenXuanControl = control(ShenxuanEquip, {
  169007: (info) => gd.shenxuan.setShenxuanJfInfo(info),
  169009: (info) => gd.shenxuan.updateShenxuanJfInfo(info),
  169011: (souls) => gd.shenxuan.setShenxuanZfInfo(souls),
  169012: (slots) => gd.shenxuan.setShenxuanQHInfo(slots),
  169014: (slot) => gd.shenxuan.updateShenxuanQHInfo(slot),
});
