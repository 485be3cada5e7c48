import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { UnionDonate, UnionDonateNew } from './donations.ts';
import { UnionBatchDelPop } from './members.ts';
import { UnionPop } from './UnionPop.ts';

export const feature: Feature = {
  windows: { 506: UnionPop, 675: UnionDonate, 676: UnionDonateNew, [UIType.batchRemoval]: UnionBatchDelPop },
};
