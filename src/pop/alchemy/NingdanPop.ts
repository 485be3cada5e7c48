// Alchemy of player and hero.
import { someHint } from '../../data/angler/alchemy.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { NingdanPanel } from './NingdanPanel.ts';

export class NingdanPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '神木鼎', page: NingdanPanel, hero: true, roleHint: (role) => someHint(role === 2) },
  };
  /** One page needs no buttons. */
  override get tabNumbers(): number[] {
    return [];
  }
}
