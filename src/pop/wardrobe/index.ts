import type { Feature } from '../../features.ts';
import { CosplayPop } from './CosplayPop.ts';
import { HuijiInfo } from './HuijiInfo.ts';
import { TitleCaoDialog } from './TitleCaoDialog.ts';
import { TitleInfomation } from './TitleInfomation.ts';

export const feature: Feature = { windows: { 545: CosplayPop, 687: TitleCaoDialog, 743: TitleInfomation, 807: HuijiInfo } };
