import type { Feature } from '../../features.ts';
import { ThorAttrTip, ThorEquipAttrTip, ThorSkillTips } from './ThorAttrTip.ts';
import { ThorDissolvePop } from './ThorDissolvePop.ts';
import { ThorPuPop } from './ThorPuPop.ts';

export const feature: Feature = {
  windows: { 688: ThorDissolvePop, 746: ThorPuPop },
  tips: { 17: ThorSkillTips, 29: ThorAttrTip, 30: ThorEquipAttrTip },
};
