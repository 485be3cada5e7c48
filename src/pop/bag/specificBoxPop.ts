// A box of its own: one reward of its list, until it expires. An activity shows it only to be looked at.
import type { GridData } from '../../data/items/GridData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { fitPrizes } from '../../ui/fitPrizes.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { FilterUtil } from '../../utils/FilterUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { PrizeCell, prizesOf } from './prizes.ts';

const WIDTH = 520;
const centred = { width: WIDTH, align: 'center' } as const;
export const specificGiftBoxSkin = popSkin(
  { title: '宝箱', width: WIDTH, height: 400 },
  {
    txt_dec: label('', { y: 58, ...centred }),
    scro: scroller(
      { x: 54, y: 96, width: WIDTH - 84, height: 200 },
      { item_list: list(PrizeCell, { columns: 4, gapX: 56, gapY: 34, virtual: false }) },
    ),
    txt_time: label('', { y: 310, ...centred, size: 14 }),
    txt_ylq: label('已领取', { y: 350, ...centred, size: 20, color: 'quiet' }),
    btn_get: button('领 取', { x: (WIDTH - 150) / 2, y: 342, width: 150, height: 40 }),
  },
);
export class specificBoxPop extends skinned(PopUpBase, specificGiftBoxSkin) {
  /** The item chosen. */
  selectId = 0;

  private get box(): Partial<GridData> {
    return this.opd.data as Partial<GridData>;
  }
  private get justShow(): boolean {
    return this.opd.args[0] === true;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.item_list.itemTap.on((prize) => {
      this.selectId = prize?.itemId ?? 0;
    });
    this.btn_get.on(TP, () => this.open());
  }
  protected override refr(): void {
    super.refr();
    const { box, justShow } = this;
    const row = box.config ?? cm.item[box.itemId ?? 0];
    const time = box.time ?? 0;
    const over = time > 0 && time <= DateUtil.serverNow() / 1000;
    const claimed = !justShow && String(box.lid) in gd.activity.QiLinBoxDic;
    this.selectId = 0;
    this.txt_title.text = row?.[ItemCol.name];
    this.txt_dec.markup = row?.[ItemCol.typeText];
    this.item_list.items = prizesOf(row?.[ItemCol.id] ?? 0);
    this.item_list.selectedIndex = -1;
    fitPrizes(this, this.scro, this.item_list, 200);
    this.txt_time.visible = !justShow && time > 0;
    assign(this.txt_time, { text: `${Logic.getStrDate(time)} 到期`, style: over ? 49 : 50 });
    this.txt_ylq.visible = claimed;
    this.btn_get.visible = !claimed;
    this.btn_get.enabled = !justShow;
    this.btn_get.filters = over ? [FilterUtil.FILTER_GRAY()] : null;
  }
  private open(): void {
    if (!this.selectId) {
      ncm.err('请选择想要的奖励');
      return;
    }
    net.BagModel.ins().use(1, this.box.itemId, this.box.lid, this.selectId);
    this.closeUI();
  }
}
