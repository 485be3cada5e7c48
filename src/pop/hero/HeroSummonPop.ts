// Where the player chooses a hero companion.
import { ncm } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { HeroSummonPage } from './HeroSummonPage.ts';

export class HeroSummonPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '召唤英雄', page: HeroSummonPage } };

  protected override refr(): void {
    if (this.hasHero) {
      ncm.err('已有英雄相伴');
      this.closeUI();
    } else super.refr();
  }
}
