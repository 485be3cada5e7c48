// The Pq hall: a tab for each group of pages, and in it one for each page.

import { gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { widen } from '../../ui/widen.ts';
import { WaitingGiftListPage } from './GiftListPage.ts';
import { pageTabs } from './pages.ts';

const MEMBERS = '19';
const GROUPS = ['会员特权', '专属礼包'];
const pages = (tab: number): number[] => gd.operData.getPages(1)[tab - 1] ?? [];

class PagesOfGroup extends TabCommon {
  protected override myCreated(): void {
    this.tabs = pageTabs(pages(this.opd.num(0)), WaitingGiftListPage);
    super.myCreated();
  }
  override get tabNumbers(): number[] {
    return pages(this.opd.num(0)).filter((page) => this.tabs[page]);
  }
  /** They are made for the room beside a menu. */
  protected override pageOf(tab: number): UIBase | null {
    const page = super.pageOf(tab);
    if (page) widen(this.group_page.addChild(page), this.width);
    return page;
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
