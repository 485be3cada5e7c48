// Dragon-emperor equipment of the player and of the hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { LongHuangEquipPop } from './LongHuangEquipPop.ts';

const rises = (role: number): boolean => byRole(role, gd.angler.longHuangHint, gd.angler.HerolongHuangHint);

export class LongHuangEquip extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '龙皇', page: LongHuangEquipPop, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
  /** It begins with the hero when only the hero can do something. */
  protected override refr(): void {
    if (!this.page && !rises(1) && rises(2) && Logic.haveHero()) this.opd.args[1] = 2;
    super.refr();
  }
}
