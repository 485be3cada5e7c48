// The seven-star sword array of player and hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { JianZhenEquip } from './JianZhenEquip.ts';

const rises = (role: number): boolean => (role === 2 ? gd.angler.zjHeroHint : gd.angler.zjHint);
export class JianZhenEquipPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '剑阵', page: JianZhenEquip, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
}
