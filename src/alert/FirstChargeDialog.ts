// The gifts of the first charge: one on each of its days; and the bubble that points at them.
import { itemCell, rewardList } from '../controls/cells.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, net, uim } from '../globals.ts';
import { closeNews, NEWS, NewsBase } from '../homeui/NewsCard.ts';
import { button, group, image, label, radio, radioGroup, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { UIType } from '../ui/uiTypes.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { UIPlayerAnimation } from '../world/animation/UIPlayerAnimation.ts';

const DAYS = [1, 2, 3] as const;

const day = (name: string, value: number) => radio(name, value, { x: (value - 1) * 166, width: 158, height: 44 });
const stamp = (value: number) => image('img_ylq', { x: (value - 1) * 166 + 108, y: -2, width: 48, height: 44, touchEnabled: false });
const FirstChargeDialogSkin = popSkin(
  { title: '首充大礼', width: 880, height: 516 },
  {
    img_bg: image('resource/jpg/scBg.png', { x: 12, y: 48, width: 856, height: 456 }),
    effGroup: group({ x: 76, y: 70, width: 200, height: 310 }, {}),
    txt_desc: label('首次充值任意金额，连续三天领取好礼', { x: 320, y: 76, width: 514, size: 20, align: 'center', color: 'heading' }),
    days: radioGroup({ x: 332, y: 124 }, { btn_day1: day('第一天', 1), btn_day2: day('第二天', 2), btn_day3: day('第三天', 3) }),
    stamps: group({ x: 332, y: 124 }, { img_ylq1: stamp(1), img_ylq2: stamp(2), img_ylq3: stamp(3) }),
    item_list: rewardList({ x: 340, y: 232, columns: 6, gap: 16 }),
    btn_cz: button('前往充值', { x: 500, y: 420, width: 168, height: 48, size: 20 }),
    btn_get: button('领 取', { main: true, x: 500, y: 420, width: 168, height: 48, size: 20 }),
    txt_wait: label('', { x: 320, y: 432, width: 528, align: 'center', size: 18 }),
    img_ylq: image('img_ylq', { x: 546, y: 408, width: 76, height: 70 }),
  },
);
export class FirstChargeDialog extends skinned(PopUpBase, FirstChargeDialogSkin) {
  static readonly traits = { sells: true } as const;
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_cz.on(TP, () => {
      this.closeUI();
      Logic.openPay();
    });
    this.btn_get.on(TP, () => net.RechargeModel.ins().claimFirstCharge(this.days.selectedValue));
    this.days.change.on(() => this.draw());
    new UIPlayerAnimation(this.effGroup, 100, 290).init(gd.player, 2);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge);
    this.days.selectedValue = DAYS.find((one) => gd.recharge.firstGift(one) < 2) ?? 1;
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'firstChargeGifts') this.draw();
  }
  private draw(): void {
    const { recharge } = gd;
    const chosen = this.days.selectedValue;
    const state = recharge.firstGift(chosen);
    const stamps = [this.img_ylq1, this.img_ylq2, this.img_ylq3];
    const tabs = [this.btn_day1, this.btn_day2, this.btn_day3];
    for (const one of DAYS) {
      const gift = recharge.firstGift(one);
      (stamps[one - 1] as (typeof stamps)[0]).visible = gift === 2;
      this.updateHint(tabs[one - 1], gift === 1);
    }
    this.item_list.items = BoxUtil.getItemOrBox(cm.firstCharge[chosen]?.reward);
    this.btn_cz.visible = !recharge.firstChargeState;
    this.btn_get.visible = state === 1;
    this.img_ylq.visible = state === 2;
    this.txt_wait.text = recharge.firstChargeState && !state ? `第${chosen}天可领取` : '';
  }
}

/** The next purchase that was not drawn. */
const nextPurchase = () => {
  const { id } = gd.recharge.firstPurchases();
  return Object.values(cm.purchase[id] ?? {}).find((row) => row && !gd.recharge.PurchaseInfo[row.id]?.hasDrawCount);
};
const TEXTS = {
  1: { text: '首充送大礼\n连领三天', opens: UIType.firstCharge, gift: () => cm.firstCharge[1]?.reward },
  2: { text: '首购特惠\n超值好礼', opens: UIType.firstPurchase, gift: () => nextPurchase()?.reward },
} as const;
const FirstChargeDialog2Skin = skin(NEWS, {
  img_bgi: image('card', { ...NEWS, grid: 16 }),
  grp_m: group(
    { ...NEWS, touchEnabled: true },
    { cell: itemCell({ x: 14, y: 16 }), txt_desc: label('', { x: 86, y: 22, width: 110, lineHeight: 24, color: 'heading' }) },
  ),
  btn_close: closeNews(),
});
/** Stands in the place of news until it is tapped or closed, or for a while; opens with 1 for the first charge, 2 for the first purchase. */
export class FirstChargeDialog2 extends skinned(NewsBase, FirstChargeDialog2Skin) {
  private get what() {
    return TEXTS[this.opd.data === 2 ? 2 : 1];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.grp_m.on(TP, () => {
      const { opens } = this.what;
      this.putAway();
      uim.show(opens);
    });
  }
  protected override refr(): void {
    super.refr();
    const { text, gift } = this.what;
    this.txt_desc.text = text;
    const [first] = BoxUtil.getItemOrBox(gift());
    this.cell.touchChildren = false;
    this.cell.data = first;
  }
}
