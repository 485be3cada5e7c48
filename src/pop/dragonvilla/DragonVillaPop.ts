// The hub of the world: a page for each land, with what lives there and the way.
import { cm, gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { DragonEmpire } from './DragonEmpire.ts';
import { DragonVillaBoss } from './DragonVillaBoss.ts';
import { DragonVillaExpress } from './DragonVillaExpress.ts';
import { HUB, PlacePage } from './place.ts';

/** `row` of `cm.bossTiaoZhan` describes the land. */
type Land = Tab & { row?: number };

export class DragonVillaPop extends TabCommon {
  protected override readonly parentType = HUB;
  protected override tabs: Record<number, Land> = {
    1: { name: '迷失首领', page: DragonVillaBoss, row: 402 },
    2: { name: '迷失魔神', page: DragonVillaBoss, row: 403 },
    3: { name: '迷失货运', page: DragonVillaExpress, row: 404 },
    5: { name: '冰霜大陆', page: DragonEmpire, kuafu: true },
    7: { name: '迷失首领', page: DragonVillaBoss, row: 408, kuafu: true },
    8: { name: '迷失魔神', page: DragonVillaBoss, row: 409, kuafu: true },
    13: { name: '上古祭台', page: PlacePage, row: 413, kuafu: true },
    14: { name: '无间炼狱', page: PlacePage, row: 414, kuafu: true },
    15: { name: '盘龙禁地', page: PlacePage, row: 415, kuafu: true },
  };

  protected override onRadioSelected(tab: number): void {
    const { row } = this.tabs[tab] ?? {};
    if (row) this.opd.data = cm.bossTiaoZhan[row];
    super.onRadioSelected(tab);
  }
}

/** The window round it, which has no tabs of its own. */
export class WorldGarden extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '', page: DragonVillaPop } };

  protected override refr(): void {
    // The tab that was asked for is one of the page.
    this.opd.args[1] = this.opd.num(0);
    this.opd.args[0] = 0;
    super.refr();
    gd.activity.markOpened(HUB);
  }
}
