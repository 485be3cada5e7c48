// Gems and what else is set into special equipment, a tab each.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { DevourPanel } from '../devouring/DevourPanel.ts';
import { ForgePop_jl_pos } from '../forge/ForgePop_jl_pos.ts';
import { BaoshiPanel } from './BaoshiPanel.ts';
import { RolePop_awake } from './RolePop_awake.ts';

export class BaoshiPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: {
      name: '灵石',
      page: BaoshiPanel,
      hero: true,
      hint: () => gd.angler.baoshiHint || gd.angler.baoshiHithero,
      roleHint: (role) => byRole(role, gd.angler.baoshiHint, gd.angler.baoshiHithero),
    },
    1: { name: '精炼', page: ForgePop_jl_pos, hint: () => gd.angler.equip_cl === 1 },
    2: {
      name: '圣灵',
      page: RolePop_awake,
      hero: true,
      hint: () => gd.angler.awakeHint,
      roleHint: (role) => gd.awake.checkHint(role),
    },
    3: { name: '吞噬', page: DevourPanel },
  };
}
