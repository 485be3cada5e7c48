import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LongHuangEquip } from './LongHuangEquip.ts';
import { LongHuangFuLing } from './LongHuangFuLing.ts';
import { LongHuangPuPop } from './LongHuangPuPop.ts';
import { LonghuangJfPop } from './LonghuangJfPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.dragonEquipment]: LongHuangEquip,
    [UIType.dragonAmplifying]: LongHuangPuPop,
    [UIType.dragonEmpowering]: LongHuangFuLing,
    [UIType.dragonRelease]: LonghuangJfPop,
  },
};
