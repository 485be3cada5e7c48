// The hub of the world: a page for each land, with what lives there and the way.
import { cm, gd } from '../../globals.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { CrossServerExpress } from './CrossServerExpress.ts';
import { DragonEmpire } from './DragonEmpire.ts';
import { DragonVillaBoss } from './DragonVillaBoss.ts';
import { DragonVillaExpress } from './DragonVillaExpress.ts';
import { GoldBattleFieldPop } from './GoldBattleFieldPop.ts';
import { PlacePage } from './place.ts';
import { MHBaoKu, MHBingZhong, MHDunvek } from './wildLands.ts';

/** `row` of `cm.bossTiaoZhan` describes the land. */
type Land = Tab & { row?: number };

/** Their numbers are those of links, conditions and activities. */
const LANDS: Record<number, Land> = {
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
};
/** The lands of the own server, or those that several share. */
function landsOf(shared: boolean): Record<number, Land> {
  const lands: Record<number, Land> = { ...LANDS, ...activityTab(UIType.crossHub, 1, UIType.crossHub) };
  return Object.fromEntries(Object.entries(lands).filter(([, { kuafu = false }]) => kuafu === shared));
}
export class DragonVillaPop extends TabCommon {
  protected override readonly parentType = UIType.crossHub;
  protected override tabs = landsOf(false);

  protected override onRadioSelected(tab: number): void {
    const { row } = this.tabs[tab] ?? {};
    if (row) this.opd.data = cm.bossTiaoZhan[row];
    super.onRadioSelected(tab);
  }
}
class SharedLands extends DragonVillaPop {
  protected override tabs = landsOf(true);
}

/** The sides of the window. */
const [OWN, SHARED] = [1, 2];
export class WorldGarden extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = {
    [OWN]: { name: '本服', page: DragonVillaPop },
    [SHARED]: { name: '跨服', page: SharedLands, kuafu: true },
  };

  // The tables list lands, not sides.
  override get tabNumbers(): number[] {
    return [OWN, SHARED];
  }
  protected override isOpen(side: number, tell = false): boolean {
    const lands = Object.keys(landsOf(side === SHARED)).map(Number);
    const isOpen = (land = 0, tells = false) => Logic.checkOpenLevel(UIType.crossHub, land, 0, tells);
    return lands.some((land) => isOpen(land)) || isOpen(lands[0], tell);
  }
  /** Whoever opens the window names a land. */
  protected override refr(): void {
    const land = this.opd.num(0);
    this.opd.args.splice(0, 2, land && (land in landsOf(true) ? SHARED : OWN), land);
    super.refr();
    gd.activity.markOpened(UIType.crossHub);
  }
}

/** The escorts across servers by themselves. */
export class CrossServerExpressTab extends TabCommon {
  protected override readonly parentType = UIType.crossHub;
  protected override tabs: Record<number, Tab> = { 0: { name: '跨服货运', page: CrossServerExpress, kuafu: true } };
}
export class CrossServerPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '跨服货运', page: CrossServerExpressTab } };

  /** What was asked for is a tab of the page. */
  protected override refr(): void {
    this.opd.args.splice(0, 2, 0, this.opd.num(0));
    super.refr();
  }
}
