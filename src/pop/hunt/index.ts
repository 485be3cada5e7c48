import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityNewXunBaoPanel } from './ActivityNewXunBaoPanel.ts';
import { MiBaoReward } from './MiBaoReward.ts';
import { XunBaoLog2 } from './XunBaoLog2.ts';
import { XunBaoPopNewWarehouse3 } from './XunBaoPopNewWarehouse3.ts';

export const feature: Feature = {
  windows: { [UIType.huntResult]: MiBaoReward },
  huntViews: { 0: ActivityNewXunBaoPanel, 1: XunBaoLog2, 2: XunBaoPopNewWarehouse3 },
};
