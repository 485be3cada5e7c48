// A gift for the smallest coin.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { PurchaseRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';

const WIDTH = 480;
const Activity1YuanGiftSkin = popSkin(
  { title: '一元礼包', width: WIDTH, height: 300 },
  {
    img_gift: image('large/present', { x: 40, y: 70, width: 96, height: 96 }),
    txt_price: label('', { x: 160, y: 84, width: 290, size: 28, bold: true, color: 'golden' }),
    txt_told: label('一枚小钱，换一只大箱子', { x: 160, y: 130, width: 290, color: 'quiet' }),
    rewards: rewardList({ x: 40, y: 178 }),
    btn_buy: button('购 买', { x: (WIDTH - 150) / 2, y: 246, width: 150, height: 40 }),
  },
);
export class Activity1YuanGift extends skinned(PopUpBase, Activity1YuanGiftSkin) {
  static readonly traits = { sells: true } as const;
  /** What is sold, until it was bought. */
  purchaseCfg: PurchaseRow | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_buy.on(TP, () => {
      const row = this.purchaseCfg;
      if (!row) return;
      if (Logic.checkCondition(row.condition)) Logic.toPayByCfg(cm.recharge[row.recharge]);
      else ncm.err(Logic.getConditionListShow(row.condition));
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge);
    gd.activity.Yuan1First = false;
    gd.angler.sendNotif('dots');
    this.showGift();
  }
  override update(id: Note): void {
    if (id === 'purchases') this.showGift();
  }
  private showGift(): void {
    const activity = Object.values(cm.activitys).find(
      (row) => row?.showType === ShowType.oneYuanGift && ActivityTimeUtil.checkActivityState(row),
    );
    const rows = Object.values(cm.purchase[activity?.id ?? 0] ?? {}) as PurchaseRow[];
    const row = rows.find(({ show }) => Logic.checkCondition(show));
    const bought = !!row && (gd.recharge.PurchaseInfo[row.id]?.count ?? 0) >= row.time;
    this.purchaseCfg = bought ? undefined : row;
    this.txt_price.text = row && `${row.rmb}元`;
    this.rewards.items = BoxUtil.getItemOrBox(row?.reward ?? '');
    this.rewards.x = (WIDTH - this.rewards.width) >> 1;
    this.btn_buy.label = bought ? '已购买' : '购 买';
    this.btn_buy.enabled = !!this.purchaseCfg;
    this.updateUIEff(this.btn_buy, this.purchaseCfg ? UIEffect.BUTTON_EFF_RED : null);
  }
}
