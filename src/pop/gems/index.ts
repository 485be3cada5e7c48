import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BaoshiPop } from './BaoshiPop.ts';
import { BaoshiUpAlert } from './BaoshiUpAlert.ts';

export const feature: Feature = {
  windows: {
    [UIType.gemUpgrade]: BaoshiUpAlert,
    [UIType.gems]: BaoshiPop,
  },
};
