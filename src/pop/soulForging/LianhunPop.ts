// Legends: what amplifies the slots of worn pieces.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { LianhunPanel } from './LianhunPanel.ts';

export class LianhunPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '传说', page: LianhunPanel, hero: true } };
}
