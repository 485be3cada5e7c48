// The hub of the world: a page for each land, with what lives there and the way.
import { cm, gd } from '../../globals.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CrossServerExpress } from './CrossServerExpress.ts';
import { DragonEmpire } from './DragonEmpire.ts';
import { DragonVillaBoss } from './DragonVillaBoss.ts';
import { DragonVillaExpress } from './DragonVillaExpress.ts';
import { GoldBattleFieldPop } from './GoldBattleFieldPop.ts';
import { PlacePage } from './place.ts';
import { MHBaoKu, MHBingZhong, MHDunvek } from './wildLands.ts';

/** `row` of `cm.bossTiaoZhan` describes the land. */
type Land = Tab & { row?: number };

export class DragonVillaPop extends TabCommon {
  protected override readonly parentType = UIType.crossHub;
  protected override tabs: Record<number, Land> = {
    0: { name: '迷失圣物', page: PlacePage, row: 401 },
    1: { name: '迷失首领', page: DragonVillaBoss, row: 402 },
    2: { name: '迷失魔神', page: DragonVillaBoss, row: 403 },
    3: { name: '迷失货运', page: DragonVillaExpress, row: 404 },
    4: { name: '恶魔祭坛', page: GoldBattleFieldPop, kuafu: true },
    5: { name: '冰霜大陆', page: DragonEmpire, kuafu: true },
    6: { name: '跨服圣物', page: PlacePage, row: 407, kuafu: true },
    7: { name: '跨服首领', page: DragonVillaBoss, row: 408, kuafu: true },
    8: { name: '跨服魔神', page: DragonVillaBoss, row: 409, kuafu: true },
    9: { name: '跨服货运', page: CrossServerExpress, kuafu: true },
    10: { name: '莽荒兵冢', page: MHBingZhong, row: 410 },
    11: { name: '莽荒宝库', page: MHBaoKu, row: 411 },
    12: { name: '莽荒秘境', page: MHDunvek, row: 412 },
    13: { name: '上古祭台', page: PlacePage, row: 413, kuafu: true },
    14: { name: '无间炼狱', page: PlacePage, row: 414, kuafu: true },
    15: { name: '盘龙禁地', page: PlacePage, row: 415, kuafu: true },
    ...activityTab(UIType.crossHub, 1, this.tabKey),
  };

  protected override onRadioSelected(tab: number): void {
    const { row } = this.tabs[tab] ?? {};
    if (row) this.opd.data = cm.bossTiaoZhan[row];
    super.onRadioSelected(tab);
  }
}

/** A window round pages with tabs, which has none of its own: what was asked for is a tab of the page. */
abstract class Round extends PopCommon {
  protected override refr(): void {
    this.opd.args[1] = this.opd.num(0);
    this.opd.args[0] = 0;
    super.refr();
  }
}
export class WorldGarden extends Round {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', page: DragonVillaPop } };

  protected override refr(): void {
    super.refr();
    gd.activity.markOpened(UIType.crossHub);
  }
}

/** The escorts across servers by themselves. */
export class CrossServerExpressTab extends TabCommon {
  protected override readonly parentType = UIType.crossHub;
  protected override tabs: Record<number, Tab> = { 0: { name: '跨服货运', page: CrossServerExpress, kuafu: true } };
}
export class CrossServerPop extends Round {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '跨服货运', page: CrossServerExpressTab } };
}
