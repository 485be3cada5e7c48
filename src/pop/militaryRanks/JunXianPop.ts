// Military rank, fame and the divine treasure.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { treasureTab } from '../divineTreasure/ShenbaoPop.ts';
import { FamePop } from './FamePop.ts';
import { JunXianPanel } from './JunXianPanel.ts';

const rankRises = (role: number): boolean =>
  role === 2 ? gd.angler.herojunxian || gd.angler.skill_tf_hero === 1 : gd.angler.junxian || gd.angler.skill_tf === 1;

export class JunXianPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '封号', page: JunXianPanel, hero: true, hint: () => rankRises(1) || rankRises(2), roleHint: rankRises },
    1: { name: '威望', page: FamePop },
    5: treasureTab,
  };
}
