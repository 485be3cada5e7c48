// The Pq hall: a tab for each group of pages, and in it one for each page.

import { gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { group, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { WaitingGiftListPage } from './GiftListPage.ts';
import { pageTabs } from './pages.ts';

const MEMBERS = '19';
const GROUPS = ['会员特权', '专属礼包'];
const pages = (tab: number): number[] => gd.operData.getPages(1)[tab - 1] ?? [];

class PagesOfGroup extends skinned(TabCommon, skin({ width: 848, height: 460 }, { group_page: group({ x: 64, y: 42 }, {}) })) {
  protected override myCreated(): void {
    this.tabs = pageTabs(pages(this.opd.num(0)), WaitingGiftListPage);
    super.myCreated();
  }
  override get tabNumbers(): number[] {
    return pages(this.opd.num(0)).filter((page) => this.tabs[page]);
  }
}
export class PqTingPop extends PopCommon {
  protected override tabs: Record<number, Tab> = Object.fromEntries(
    GROUPS.map((name, i) => [
      i + 1,
      {
        name,
        title: gameVars.qudao === MEMBERS ? '会员特权' : name,
        page: PagesOfGroup,
        hint: () => pages(i + 1).some((page) => gd.operData.checkHintByGroup(page)),
      },
    ]),
  );
  override get tabNumbers(): number[] {
    return super.tabNumbers.filter((tab) => pages(tab).length);
  }
}
