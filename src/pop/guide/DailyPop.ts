// The trials of the day in a window of their own.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { DailyPanel } from './DailyPanel.ts';

export class DailyPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '活跃', page: DailyPanel, hint: () => gd.lilian.checkHint() } };
}
