import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NingdanPop } from './NingdanPop.ts';

export const feature: Feature = { windows: { [UIType.alchemy]: NingdanPop } };
