// The talent tree of player and hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { NewTianfuPanel } from './NewTianfuPanel.ts';

const rises = (role: number): boolean => !!(role === 2 ? gd.angler.newTianfuHintHero : gd.angler.newTianfuHint);
export class NewTianfuPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '天赋树', page: NewTianfuPanel, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
}
