// Pages of the handbook that are lists: groups of items, and figures.
import type { Cell } from '../../controls/BagEquipRender.ts';
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { Renderer } from '../../kit/renderer.ts';
import { label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GuidePageRow } from '../../tables/welfare.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { splitNum } from '../../utils/packed.ts';
import { GuideModelItem } from './figures.ts';
import { GuidePage } from './GuidePage.ts';

const PAGE = { width: 848, height: 418 };

const GuideItemShowItemSkin = skin(
  { width: 832, height: 112 },
  {
    txt_title: label('', { x: 4, y: 4, size: 17, color: 'heading' }),
    list_item: list<Cell>(BagEquipRender, { x: 4, y: 32, columns: 12, gap: 8, virtual: false }),
  },
);
type Shown = { title: string; items: Cell[] };
export class GuideItemShowItem extends skinned(Renderer<Shown>, GuideItemShowItemSkin) {
  protected override dataChanged(): void {
    this.txt_title.text = this.data.title;
    this.list_item.items = this.data.items;
    this.height = 44 + this.list_item.contentHeight;
  }
}

const GuideItemPageSkin = skin(PAGE, {
  scro: scroller({ ...PAGE }, { list_show: list<Shown>(GuideItemShowItem, { gap: 8, virtual: false }) }),
});
export class GuideItemPage extends skinned(GuidePage, GuideItemPageSkin) {
  protected draw({ text = '', show = '' }: GuidePageRow): void {
    const groups = show.split('&');
    this.list_show.items = text
      .split('&')
      .slice(0, groups.length)
      .map((title, at) => ({ title, items: splitNum(groups[at], '#').flatMap((id) => BoxUtil.getItemOrBox(id)) }));
  }
}

const GuideModelPageSkin = skin(PAGE, {
  scro: scroller(
    { ...PAGE, horizontal: true, vertical: false },
    { list_model: list<number>(GuideModelItem, { y: 12, columns: Number.POSITIVE_INFINITY, gap: 12 }) },
  ),
});
export class GuideModelPage extends skinned(GuidePage, GuideModelPageSkin) {
  protected draw({ show }: GuidePageRow): void {
    this.list_model.items = splitNum(show, '&');
  }
}
