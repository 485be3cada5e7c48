import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { SpiritEquip } from './SpiritEquip.ts';
import { shenxuanAlert } from './shenxuanAlert.ts';

export const feature: Feature = { windows: { [UIType.beastEquipment]: SpiritEquip, [UIType.beastStrengthening]: shenxuanAlert } };
