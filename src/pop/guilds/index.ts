import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { UnionDonate, UnionDonateNew } from './donations.ts';
import { UnionBatchDelPop } from './members.ts';
import { UnionCreateDialog } from './UnionCreateDialog.ts';
import { UnionPop } from './UnionPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.guild]: UnionPop,
    [UIType.guildCreation]: UnionCreateDialog,
    [UIType.guildExpansion]: UnionDonate,
    [UIType.guildDonation]: UnionDonateNew,
    [UIType.batchRemoval]: UnionBatchDelPop,
  },
};
