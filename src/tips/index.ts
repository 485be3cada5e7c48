import type { Feature } from '../features.ts';
import { ArmSQTipsSimple, ArmTipsSimple } from './ArmTipsSimple.ts';
import { JianzhenSkillTips, LongHuangSkillTips } from './ArraySkillTips.ts';
import { JianzhenAttrTip, JianzhenEquipAttrTip, JianzhenStrengthenAttrTip, jianzhenAwakeTip } from './AttrTips.ts';
import { LongHuangAttrTip, NestTips, ShouHuToolTips, ZhuZaiSuitSkillTips } from './lineTips.ts';
import { NormalTips, NormalTips2, ShouHuTips } from './NormalTips.ts';
import { SkillTips } from './SkillTips.ts';
import { TianFuTips } from './TianFuTips.ts';
import { SpecialItemTips, ToolTipsSimple } from './ToolTipsSimple.ts';
import { TujianSuitTips } from './TujianSuitTips.ts';
import { Cos_SelectListTips, CosplaySkillTips } from './WardrobeTips.ts';

export const feature: Feature = {
  tips: {
    0: ArmTipsSimple,
    1: ToolTipsSimple,
    5: NormalTips,
    6: SkillTips,
    7: NestTips,
    8: NormalTips2,
    10: SpecialItemTips,
    12: ShouHuTips,
    13: ShouHuToolTips,
    15: CosplaySkillTips,
    16: TianFuTips,
    20: ZhuZaiSuitSkillTips,
    22: LongHuangSkillTips,
    23: JianzhenSkillTips,
    24: JianzhenAttrTip,
    25: JianzhenStrengthenAttrTip,
    26: JianzhenEquipAttrTip,
    31: LongHuangAttrTip,
    33: jianzhenAwakeTip,
    34: TujianSuitTips,
    35: ArmSQTipsSimple,
    36: Cos_SelectListTips,
  },
};
