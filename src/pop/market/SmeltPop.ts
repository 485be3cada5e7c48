import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { BlackMarketPanel } from './BlackMarketPanel.ts';

export class SmeltPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '黑市', page: BlackMarketPanel, hint: () => gd.angler.firstBlackHint } };
}
