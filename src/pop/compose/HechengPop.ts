// The window in which things become other things, a tab each.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { BagPopCompound } from './BagPopCompound.ts';
import { ResolvePop } from './ResolvePop.ts';

export class HechengPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '合成', page: BagPopCompound, hero: true, hint: () => gd.angler.forgeCompound > 0 },
    1: { name: '分解', page: ResolvePop },
  };
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.player);
  }
  override update(id: number): void {
    if (id === 752) this.showRadio();
  }
}
