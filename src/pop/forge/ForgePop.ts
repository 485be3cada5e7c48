// The forge: whatever makes a single piece of equipment better, a tab each.
import { ForgeData } from '../../data/ForgeData.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { dots } from './dots.ts';
import { ForgePop_jl } from './ForgePop_jl.ts';
import { ForgePop_qh } from './ForgePop_qh.ts';
import { ForgePopSoul } from './ForgePopSoul.ts';
import { ForgePopXiLian } from './ForgePopXiLian.ts';
import { InheritPop } from './InheritPop.ts';

export class ForgePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [ForgeData.TYPE_qh_zhen]: {
      name: '强星',
      page: ForgePop_qh,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.forgeReinForce, gd.angler.forgeReinForceHero) === 1),
    },
    // Reached by links only.
    [ForgeData.TYPE_qh]: { name: '', page: ForgePop_qh, hero: true },
    [ForgeData.TYPE_jl]: {
      name: '精炼',
      page: ForgePop_jl,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.forgeRefine, gd.angler.forgeRefineHero) === 1),
    },
    [ForgeData.TYPE_cc]: { name: '传承', page: InheritPop, hero: true },
    [ForgeData.TYPE_SOUL]: { name: '炼魂', page: ForgePopSoul, hero: true },
    [ForgeData.TYPE_XL]: {
      name: '洗炼',
      page: ForgePopXiLian,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.forgeXiLianHint, gd.angler.forgeXiLianHintHero)),
    },
  };
  override setLabelTitle(text: string): void {
    super.setLabelTitle(text || '强星');
  }
}
