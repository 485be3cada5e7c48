import type { Feature } from '../../features.ts';
import { ThorAttrTip } from './ThorAttrTip.ts';
import { ThorDissolvePop } from './ThorDissolvePop.ts';
import { ThorPuPop } from './ThorPuPop.ts';

export const feature: Feature = { windows: { 688: ThorDissolvePop, 746: ThorPuPop }, tips: { 29: ThorAttrTip } };
