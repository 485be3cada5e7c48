import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { GoalVipPop } from './GoalVipPop.ts';
import { MsVipPop } from './MsVipPop.ts';

export const feature: Feature = { windows: { [UIType.vip]: GoalVipPop, [UIType.vipPurchase]: MsVipPop } };
