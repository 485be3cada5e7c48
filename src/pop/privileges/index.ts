import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { FerroPop } from './FerroPop.ts';
import { HalcorTingPop } from './HalcorTingPop.ts';
import { PqTingPop } from './PqTingPop.ts';

export const feature: Feature = {
  windows: { [UIType.platformHall]: HalcorTingPop, [UIType.memberHall]: PqTingPop, [UIType.memberTiers]: FerroPop },
};
