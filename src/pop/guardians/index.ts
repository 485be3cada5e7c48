import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ShouHu_Talent } from './ShouHu_Talent.ts';
import { ShouHuPop } from './ShouHuPop.ts';

export const feature: Feature = { windows: { [UIType.guardians]: ShouHuPop, [UIType.guardianTalent]: ShouHu_Talent } };
