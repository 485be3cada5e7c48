// What all pages of the handbook share: once opened they need no dot.
import { gd } from '../../globals.ts';
import type { GuidePageRow } from '../../tables/welfare.ts';
import { UIBase } from '../../ui/UIBase.ts';

export abstract class GuidePage extends UIBase {
  protected abstract draw(row: GuidePageRow): void;

  protected override refr(): void {
    super.refr();
    const row = this.opd.data as GuidePageRow;
    if (row.prompt && !gd.angler.onceRedDic[row.id - 1]) {
      gd.angler.onceRedDic[row.id - 1] = true;
      gd.angler.sendNotif('dots');
    }
    this.draw(row);
  }
}
