import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LiveAssist } from './LiveAssist.ts';

export const feature: Feature = { windows: { [UIType.liveGifts]: LiveAssist } };
