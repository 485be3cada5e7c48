import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { HeroQiegeSxdAlert } from './HeroQiegeSxdAlert.ts';
import { QiegePop } from './QiegePop.ts';

/** The trainer in front of the instances opens it under a number of its own, beside her talk. */
export const feature: Feature = {
  windows: { [UIType.cutting]: QiegePop, [UIType.cuttingPage]: QiegePop, [UIType.heroPills]: HeroQiegeSxdAlert },
};
