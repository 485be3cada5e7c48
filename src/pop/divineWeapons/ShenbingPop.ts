// Divine weapons: made of materials, tempered, their souls forged, and joined with a piece of equipment.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { Shenbing_fl } from './Shenbing_fl.ts';
import { Shenbing_rh } from './Shenbing_rh.ts';
import { Shenbing_ch, Shenbing_dh } from './ShenbingPages.ts';

export class ShenbingPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '融合', page: Shenbing_rh, hint: () => gd.angler.shenbingRongheHint },
    1: { name: '淬魂', page: Shenbing_ch },
    2: { name: '锻魂', page: Shenbing_dh },
    3: { name: '附灵', page: Shenbing_fl },
  };
}
