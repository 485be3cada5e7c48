// Inscriptions: in the pieces, and all that there are.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { dots } from '../forge/dots.ts';
import { MingWen } from './MingWen.ts';
import { MingWenTuJian } from './MingWenTuJian.ts';

export class MingWenPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '铭文', page: MingWen, hero: true, ...dots((role) => byRole(role, gd.angler.mingWenHint, gd.angler.heroMingwenHit) === 1) },
    1: { name: '图鉴', page: MingWenTuJian },
  };
}
