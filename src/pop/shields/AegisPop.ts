// Shields; the kind of recipes comes with the window's data.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { RefineEquip } from './RefineEquip.ts';

export class AegisPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '神盾', page: RefineEquip } };
}
