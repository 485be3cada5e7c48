import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CrossServerPop, WorldGarden } from './DragonVillaPop.ts';
import { HUB } from './place.ts';
import { YaBiaoResult } from './YaBiaoResult.ts';
import { YuShouPuPop } from './YuShouPuPop.ts';

export const feature: Feature = {
  windows: { [HUB]: WorldGarden, 665: YaBiaoResult, 681: YuShouPuPop, [UIType.crossEscorts]: CrossServerPop },
};
