import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ThorAttrTip, ThorEquipAttrTip, ThorSkillTips } from './ThorAttrTip.ts';
import { ThorDissolvePop } from './ThorDissolvePop.ts';
import { ThorPuPop } from './ThorPuPop.ts';

export const feature: Feature = {
  windows: { [UIType.thunderDissolving]: ThorDissolvePop, [UIType.thunderAmplifying]: ThorPuPop },
  tips: { 17: ThorSkillTips, 29: ThorAttrTip, 30: ThorEquipAttrTip },
};
