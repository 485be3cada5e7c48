// Dragon-emperor and thunder-god equipment, and the sword array.
import { gd } from '../globals.ts';
import { Dragonking } from '../net/modules/dragonking.ts';
import { Leishenequip } from '../net/modules/leishenequip.ts';
import { SevenStar } from '../net/modules/sevenStar.ts';
import { control } from './control.ts';

const dragonOf = ({ roleType }: { roleType: number }) => (roleType === 1 ? gd.longhuang : gd.herolonghuang);
export const longHuangControl = control(Dragonking, {
  137001: (all) => dragonOf(all).setInfo(all.dragonKingInfoList),
  137003: (part) => dragonOf(part).updateLongHuangEquipInfo(part),
  137005: (all) => dragonOf(all).setFuLingInfo(all.fuLingInfoList),
  137007: (element) => dragonOf(element).updateFuLingInfo(element),
  137008: (level) => dragonOf(level).setLonghuangPuInfo(level),
  137010: (level) => dragonOf(level).updateLongHuangPuInfo(level),
  137011: (level) => dragonOf(level).setLonghuangJfInfo(level),
  137013: (level) => dragonOf(level).updateLongHuangJfInfo(level),
});
export const thorEquipControl = control(Leishenequip, {
  93001: (group) => gd.thor.setInfo(group),
  93003: (part) => gd.thor.updateThorEquipData(part),
  93008: (levels) => gd.thor.setThorPuInfo(levels),
  93010: (level) => gd.thor.updateThorPuInfo(level),
});
export const jianZhenControl = control(SevenStar, {
  142002({ bean, roleType }) {
    gd.jianzhen.updateJianZhenEquipInfo(bean, roleType);
    gd.angler.checkZJlHint();
  },
  142003({ beans, roleType }) {
    gd.jianzhen.setInfo(beans, roleType);
    gd.angler.checkZJlHint();
  },
});
