// Tempering of the slots, for player and hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { NewForgePop_jl } from './NewForgePop_jl.ts';

export class NewCuilianPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: {
      name: '淬炼',
      page: NewForgePop_jl,
      hero: true,
      roleHint: (role) => byRole(role, gd.angler.equip_cl, gd.angler.Heroequip_cl) === 1,
    },
  };
}
