import type { Feature } from '../../features.ts';
import { ZhanlingDialog } from './ZhanlingDialog.ts';
import { ZhanlingPop } from './ZhanlingPop.ts';
import { ZhanlingTfDialog } from './ZhanlingTfDialog.ts';

export const feature: Feature = { windows: { 573: ZhanlingPop, 649: ZhanlingTfDialog, 656: ZhanlingDialog } };
