import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CosplayPop } from './CosplayPop.ts';
import { HuijiInfo } from './HuijiInfo.ts';
import { TitleCaoDialog } from './TitleCaoDialog.ts';
import { TitleInfomation } from './TitleInfomation.ts';

export const feature: Feature = {
  windows: {
    [UIType.wardrobe]: CosplayPop,
    [UIType.titleSlots]: TitleCaoDialog,
    [UIType.wardrobeAttributes]: TitleInfomation,
    [UIType.crestDetails]: HuijiInfo,
  },
};
