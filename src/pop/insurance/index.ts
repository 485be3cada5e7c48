import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { InsurePop } from './InsurePop.ts';

export const feature: Feature = { windows: { [UIType.insurance]: InsurePop } };
