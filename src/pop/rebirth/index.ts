import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MaterialBatch, ReinLianZhiAlert } from './ReinLianZhiAlert.ts';
import { ReinPop } from './ReinPop.ts';

export const feature: Feature = {
  windows: { [UIType.rebirth]: ReinPop, [UIType.rebirthMaterials]: ReinLianZhiAlert, [UIType.batchRebirthMaterials]: MaterialBatch },
};
