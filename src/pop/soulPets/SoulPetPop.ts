import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { SoulPetPanel } from './SoulPetPanel.ts';

export const SoulPetPage = { lc: 0 } as const;
export class SoulPetPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [SoulPetPage.lc]: { name: '幻兽', page: SoulPetPanel, hint: () => gd.angler.soulPetHint },
  };
}
