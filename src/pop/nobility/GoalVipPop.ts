// The hub of goals that give VIP levels, with what members get besides.
import { GoalVipRadio } from '../../data/angler/welfare.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { NewFakeVipPanel } from '../divineStars/NewFakeVipPanel.ts';
import { ShenbinGiftPop } from '../divineStars/ShenbinGiftPop.ts';
import { FuliUnderLinePop } from './FuliUnderLinePop.ts';
import { GoalVipPanel } from './GoalVipPanel.ts';
import { MiningPanel } from './MiningPanel.ts';
import { WelfarePanel } from './WelfarePanel.ts';

export class GoalVipPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '特权', page: GoalVipPanel, hint: () => gd.goalVipData.checkHint() },
    [GoalVipRadio.fuli]: { name: '福利', page: WelfarePanel, hint: () => gd.angler.vipPackHint },
    [GoalVipRadio.gj]: { name: '挂机', title: '离线挂机', page: FuliUnderLinePop, hint: () => gd.angler.underline === 1 },
    [GoalVipRadio.NewFakeVip]: {
      name: '神兵',
      page: NewFakeVipPanel,
      hint: () => gd.angler.newFakeVipHint || gd.angler.shenbinCountHint,
    },
    [GoalVipRadio.libao]: { name: '礼包', page: ShenbinGiftPop },
    [GoalVipRadio.wakuang]: { name: '挖矿', page: MiningPanel, hint: () => gd.angler.wkNumHint },
  };
}
