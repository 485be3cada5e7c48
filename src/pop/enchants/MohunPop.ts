// Enchants: built into equipment, and taken out again.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { AddMagic } from './AddMagic.ts';
import { CleanMagic } from './CleanMagic.ts';

export class MohunPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '附魔', page: AddMagic, hero: true },
    1: { name: '分离', page: CleanMagic },
  };
}
