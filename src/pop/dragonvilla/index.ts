import type { Feature } from '../../features.ts';
import { WorldGarden } from './DragonVillaPop.ts';
import { HUB } from './place.ts';
import { YuShouPuPop } from './YuShouPuPop.ts';

export const feature: Feature = { windows: { [HUB]: WorldGarden, 681: YuShouPuPop } };
