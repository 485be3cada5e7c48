// Gems and what else is set into special equipment, a tab each.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { RolePop_awake } from './RolePop_awake.ts';

export class BaoshiPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    2: { name: '圣灵', page: RolePop_awake, hero: true, hint: () => gd.angler.awakeHint },
  };
}
