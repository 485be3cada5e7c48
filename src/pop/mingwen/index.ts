import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MingWenBuyGaiLvAlert } from './MingWenBuyGaiLvAlert.ts';
import { MingWenPop } from './MingWenPop.ts';
import { MingWenQieGe } from './MingWenQieGe.ts';
import { MingWenRecycle } from './MingWenRecycle.ts';
import { StoneRewards } from './StoneRewards.ts';

export const feature: Feature = {
  windows: { 574: MingWenPop, [UIType.stoneCutting]: MingWenQieGe, 625: MingWenRecycle, 712: MingWenBuyGaiLvAlert, 758: StoneRewards },
};
