// One group of the handbook: a tab for each of its pages, and one for an activity that was put among them.
import { cm, gd } from '../../globals.ts';
import type { GuidePageRow } from '../../tables/welfare.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { GuideItemPage, GuideModelPage } from './GuideListPages.ts';
import { GuideBothPage, GuideTextPage } from './GuideTextPage.ts';

const PAGES: Record<number, new () => UIBase> = { 1: GuideTextPage, 2: GuideItemPage, 3: GuideModelPage, 4: GuideBothPage };
/** Mini-games have no pillars of light over what lies on the ground. */
const PILLARS = '光柱';

export class GuidePanel extends TabCommon {
  protected override parentType = 604;
  private group = 0;
  private rows: GuidePageRow[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.group = Number(this.opd.data);
  }
  /** A new level may bring pages between the others. */
  protected override showRadio(): void {
    const open = this.rows[this.currSelectRadioIndex];
    const shown = ({ type2, conditions, typeName }: GuidePageRow) =>
      type2 === this.group && (conditions ? Logic.checkCondition(conditions) : !(Logic.isMiniGame() && typeName.includes(PILLARS)));
    this.rows = Object.values(cm.zn)
      .filter((row): row is GuidePageRow => !!row && shown(row))
      .sort((a, b) => a.sort - b.sort);
    const tabOf = (row: GuidePageRow) => {
      const page = PAGES[row.type];
      return { name: row.typeName, ...(page && { page }), hint: () => !!row.prompt && !gd.angler.onceRedDic[row.id - 1] };
    };
    this.tabs = { ...this.rows.map(tabOf), ...activityTab(this.parentType, 0, this.tabKey) };
    if (open) this.opd.args[this.tabArgument] = this.occupation.selectedValue = this.currSelectRadioIndex = this.rows.indexOf(open);
    super.showRadio();
  }
  protected override onRadioSelected(tab: number): void {
    this.opd.data = this.rows[tab];
    super.onRadioSelected(tab);
  }
}
