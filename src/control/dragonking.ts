// Dragon-emperor equipment.
import { gd } from '../globals.ts';
import { Dragonking } from '../net/modules/dragonking.ts';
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
