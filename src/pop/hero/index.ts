import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { HeroDialog } from './HeroDialog.ts';
import { HeroSummonPop } from './HeroSummonPop.ts';

export const feature: Feature = { windows: { [UIType.summoning]: HeroSummonPop, [UIType.heroAwakening]: HeroDialog } };
