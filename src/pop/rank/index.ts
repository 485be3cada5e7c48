import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { RankPop } from './RankPop.ts';

export const feature: Feature = { windows: { [UIType.rankings]: RankPop } };
