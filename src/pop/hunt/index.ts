import type { Feature } from '../../features.ts';
import { ActivityNewXunBaoPanel } from './ActivityNewXunBaoPanel.ts';
import { MiBaoReward } from './MiBaoReward.ts';
import { XunBaoLog2 } from './XunBaoLog2.ts';
import { XunBaoPopNewWarehouse3 } from './XunBaoPopNewWarehouse3.ts';

export const feature: Feature = {
  windows: { 490: MiBaoReward },
  huntViews: { 0: ActivityNewXunBaoPanel, 1: XunBaoLog2, 2: XunBaoPopNewWarehouse3 },
};
