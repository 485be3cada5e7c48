import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CrossServerPop, WorldGarden } from './DragonVillaPop.ts';
import { YaBiaoResult } from './YaBiaoResult.ts';
import { YuShouPuPop } from './YuShouPuPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.crossHub]: WorldGarden,
    [UIType.escortResult]: YaBiaoResult,
    [UIType.beastManual]: YuShouPuPop,
    [UIType.crossEscorts]: CrossServerPop,
  },
};
