// The auction house and the black market.
import { gd } from '../globals.ts';
import { Bourse } from '../net/modules/bourse.ts';
import { control } from './control.ts';

export const paimaiControl = control(Bourse, {
  131002: (products) => gd.paimai.setPaimaiList(products),
  131003: (change) => gd.paimai.updateSingleData(change),
  131008: (deals) => gd.paimai.setPaimaiRecordList(deals),
  131015: (change) => gd.paimai.updatePutonProductInfo(change),
  131019: (back) => gd.paimai.CostBackTip(back),
  131020: (state) => gd.paimai.setUnionHit(state),
  131023: (page) => gd.paimai.sendNotif('bidAnswer', page),
  131025: (limits) => gd.paimai.setLimitSmelt(limits),
});
