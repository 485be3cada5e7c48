import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MohunPop } from './MohunPop.ts';

export const feature: Feature = { windows: { [UIType.enchants]: MohunPop } };
