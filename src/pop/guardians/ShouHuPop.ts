// The guardians. The second argument is the one to show.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { ShouHu_lv } from './ShouHu_lv.ts';

export class ShouHuPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '守护', page: ShouHu_lv, hint: () => !!gd.angler.ShouHulvUp || !!gd.angler.ShouHuTFlvUp },
  };
}
