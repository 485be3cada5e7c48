import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { TianFuPop } from './TianFuPop.ts';

export const feature: Feature = { windows: { [UIType.talents]: TianFuPop } };
