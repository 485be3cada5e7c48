// The window in which things become other things, a tab each.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { BagPopCompound } from './BagPopCompound.ts';
import { BagPopCompound2 } from './BagPopCompound2.ts';
import { ResolvePop } from './ResolvePop.ts';
import { Yihuo } from './Yihuo.ts';

export class HechengPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '合成', page: BagPopCompound, hero: true, hint: () => gd.angler.forgeCompound > 0 },
    1: { name: '分解', page: ResolvePop },
    2: { name: '锻造', page: BagPopCompound2, hint: () => gd.angler.bagHCnumber2 },
    3: {
      name: '玄火',
      page: Yihuo,
      hero: true,
      hint: () => gd.angler.yhHint || gd.angler.yhHeroHint,
      roleHint: (role) => byRole(role, gd.angler.yhHint, gd.angler.yhHeroHint),
    },
  };
  protected override refr(): void {
    super.refr();
    gd.angler.checkYiHuoHint();
  }
}
