import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { FameYulan } from './FameYulan.ts';
import { JunXianPop } from './JunXianPop.ts';

export const feature: Feature = { windows: { [UIType.militaryRank]: JunXianPop, [UIType.rankLevels]: FameYulan } };
