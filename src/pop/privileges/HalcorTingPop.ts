// The hall of the platform's privileges: a tab for each page that the tapped entry button stands for.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { pageTabs } from './pages.ts';

export class HalcorTingPop extends PopCommon {
  protected override readonly tabArgument = 1;
  protected override readonly tabsInside = true;
  private pages: number[] = [];

  override get tabNumbers(): number[] {
    return this.pages.filter((page) => this.tabs[page]);
  }
  protected override refr(): void {
    const pages = gd.operData.getPages(this.opd.num(0)).flat();
    if (pages.join() !== this.pages.join()) {
      this.pages = pages;
      this.tabs = pageTabs(pages);
      this.page?.preDis();
      this.page = null;
      this.showRadio();
    }
    super.refr();
    if (!this.page) this.setLabelTitle('平台特权');
  }
}
