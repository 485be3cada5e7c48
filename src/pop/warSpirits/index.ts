import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ZhanlingDialog } from './ZhanlingDialog.ts';
import { ZhanlingPop } from './ZhanlingPop.ts';
import { ZhanlingTfDialog } from './ZhanlingTfDialog.ts';

export const feature: Feature = {
  windows: { [UIType.banners]: ZhanlingPop, [UIType.bannerTalents]: ZhanlingTfDialog, [UIType.bannerDetails]: ZhanlingDialog },
};
