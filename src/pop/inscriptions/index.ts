import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MingWenBuyGaiLvAlert } from './MingWenBuyGaiLvAlert.ts';
import { MingWenPop } from './MingWenPop.ts';
import { MingWenQieGe } from './MingWenQieGe.ts';
import { MingWenRecycle } from './MingWenRecycle.ts';
import { StoneRewards } from './StoneRewards.ts';

export const feature: Feature = {
  windows: {
    [UIType.inscriptions]: MingWenPop,
    [UIType.stoneCutting]: MingWenQieGe,
    [UIType.inscriptionRecycling]: MingWenRecycle,
    [UIType.inscriptionChance]: MingWenBuyGaiLvAlert,
    [UIType.stoneRewards]: StoneRewards,
  },
};
