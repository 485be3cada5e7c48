// War spirits of the player and of the hero.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { ZhanlingPanel } from './ZhanlingPanel.ts';

const rises = (role: number): boolean =>
  role === 2 ? gd.angler.zhanlingHeroHint || gd.angler.zhanlingTfHeroHint : gd.angler.zhanlingHint || gd.angler.zhanlingTfHint;

export class ZhanlingPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '战灵', page: ZhanlingPanel, hero: true, hint: () => rises(1) || rises(2), roleHint: rises },
  };
}
