import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { NiepanAllPop } from './NiepanAllPop.ts';

export const feature: Feature = { windows: { [UIType.nirvana]: NiepanAllPop } };
