// What a hunt has brought too much of is exchanged for something better, kind by kind.
import { itemCell } from '../../controls/cells.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import type { ChangeRow } from '../../tables/shops.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const REDRAWS = new Set<Note>(['bag', 'currencies', 'treasurePlate']);
const ALL = '全部';

const TAB = { width: 112, height: 34 };
const TabSkin = skin(TAB, { bg: image('subtab', { ...TAB, grid: 8 }), txt: label('', { ...TAB, align: 'center', valign: 'middle' }) });
class KindRender extends skinned(Renderer<string>, TabSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}

type Exchange = { row: ChangeRow; made: number };
const SIZE = { width: 350, height: 92 };
const ExchangeItemSkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  item0: itemCell({ x: 14, y: 8 }),
  txt_owned: label('', { x: 0, y: 70, width: 88, align: 'center', size: 13 }),
  img_arrow: image('img_jiantou', { x: 92, y: 26, width: 24, height: 24 }),
  item1: itemCell({ x: 134, y: 8 }),
  btn: button('兑 换', { x: 222, y: 16, width: 112, height: 36 }),
  txt_left: label('', { x: 222, y: 58, width: 112, align: 'center', size: 13, color: 'quiet' }),
});
export class XunBaoExchangeItem extends skinned(Renderer<Exchange>, ExchangeItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn.on(TP, () => net.ActivityModel.ins().exchange(this.data.row.id));
  }
  protected override dataChanged(): void {
    const { row, made } = this.data;
    const [[paid, count] = [0, 0]] = pairs(row.costid);
    const [[got, more] = [0, 0]] = pairs(row.reward);
    const owned = gd.bag.getCount(paid, { merge: true });
    const left = row.limit ? row.limit - made : Number.POSITIVE_INFINITY;
    this.item0.data = GridFactory.createItemGridVo(paid, undefined, count);
    this.item1.data = GridFactory.createItemGridVo(got, undefined, more);
    this.txt_owned.text = `${owned}/${count}`;
    this.txt_owned.color = owned < count ? 'bad' : 'good';
    this.txt_left.text = row.limit ? `剩余${left}次` : '';
    this.btn.enabled = left > 0 && Logic.checkCostItems(row.costid);
  }
}

const XunBaoExchangeSkin = skin(
  { width: 720, height: 418 },
  {
    btnGroup: list(KindRender, { columns: 6, gap: 8 }),
    scro: scroller(
      { y: 44, width: 720, height: 374 },
      { listArr: list(XunBaoExchangeItem, { columns: 2, gap: 8, empty: '没有可兑换的物品' }) },
    ),
  },
);
/** Opened with the activity. */
export class XunBaoExchange extends skinned(UIBase, XunBaoExchangeSkin) {
  private get rows(): ChangeRow[] {
    return Object.values(cm.change).flatMap((row) => (row?.activityid === Number(this.opd.data) ? [row] : []));
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btnGroup.choice.on(() => {
      this.scro.scrollV = 0;
      this.draw();
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.bag);
    this.btnGroup.items = [ALL, ...new Set(this.rows.map(kindOf))];
    this.btnGroup.selectedIndex = 0;
    this.draw();
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private draw(): void {
    const kind = this.btnGroup.selectedItem;
    const made = new Map(gd.activity.LuxuryExchargeDic[Number(this.opd.data)]?.map((one) => [one?.cfgId, one?.changeCount ?? 0]));
    const shown = this.rows.filter((row) => kind === ALL || kindOf(row) === kind);
    this.listArr.items = shown.map((row) => ({ row, made: made.get(row.id) ?? 0 }));
  }
}
const kindOf = ({ reward }: ChangeRow): string => cm.item[pairs(reward)[0]?.[0] ?? 0]?.[ItemCol.typeText] ?? '道具';
