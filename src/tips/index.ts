import type { Feature } from '../features.ts';
import { ArmSQTipsSimple, ArmTipsSimple } from './ArmTipsSimple.ts';
import { NormalTips, NormalTips2, ShouHuTips } from './NormalTips.ts';
import { ToolTipsSimple } from './ToolTipsSimple.ts';

export const feature: Feature = {
  tips: { 0: ArmTipsSimple, 1: ToolTipsSimple, 5: NormalTips, 8: NormalTips2, 12: ShouHuTips, 35: ArmSQTipsSimple },
};
