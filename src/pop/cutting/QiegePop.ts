// The cutting level of the hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { HeroQigePanel } from './HeroQigePanel.ts';

export class QiegePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: {
      name: '境界',
      page: HeroQigePanel,
      hint: () => gd.angler.qiegeAnger || gd.angler.sxdHint1 || gd.angler.sxdHint2 || gd.angler.sxdHint3,
    },
  };
}
