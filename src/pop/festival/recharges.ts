// What recharging unlocks: one gift at a reduced price, and rewards step by step.
import { itemCell } from '../../controls/cells.ts';
import { label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below } from '../activity/activitySkin.ts';
import { GoalRow, goalsOf } from '../activity/GoalRow.ts';
import { offerSkin } from '../activity/OfferRow.ts';
import { ActivityADiscountGift, bundleSkin } from '../benefits/bundles.ts';

/** Of amounts in hundredths. */
const yuan = (amount: number): string => `${Math.ceil(amount / 100)}元`;

const SubsidySkin = bundleSkin({
  item1: itemCell({ x: 276, y: 144 }),
  item: itemCell({ x: 368, y: 144 }),
  txt_old: label('活动期间累计充值', { x: 176, y: 304, width: 140, align: 'right' }),
  txt_num: label('', { x: 322, y: 302, width: 90, size: 18, color: 0xfcd132 }),
  txt_new: label('即可补贴购买', { x: 400, y: 304, width: 120 }),
  txt_mine: label('我的充值', { x: 176, y: 336, width: 70 }),
  txt_num1: label('', { x: 250, y: 336, width: 90 }),
  txt_price: label('补贴价', { x: 376, y: 336, width: 60 }),
  nPrice: label('', { x: 432, y: 334, width: 120, size: 18, bold: true, color: 0xfcd132 }),
});
export class ActivitySubsidyGift extends skinned(ActivityADiscountGift, SubsidySkin) {
  protected override updateInfo(): void {
    const row = this.curOnefold;
    if (!row) return;
    const [first, second, ...content] = BoxUtil.getItemOrBox(row.reward);
    this.item1.data = first;
    this.item.data = second;
    this.items.items = content.map((cell, at) => (at ? cell : Object.assign(cell, { jueban: true })));
    this.items.position.set((704 - this.items.width) >> 1, 224);
    this.txt_num.text = yuan(row.recharge);
    this.nPrice.text = `${row.offprice}灵符`;
    this.updateRecharge();
    this.updateBtnState();
  }
  override updateRecharge(): void {
    const recharged = this.info?.totalRechargeCount ?? 0;
    this.txt_num1.text = yuan(recharged);
    this.txt_num1.color = Logic.getCol(recharged >= (this.curOnefold?.recharge ?? 0) ? 50 : 49);
  }
}

export class ActivityRechargeAddRender extends skinned(GoalRow, offerSkin({ tall: true })) {}
const AddSkin = activitySkin({ scro: scroller(below(), { list: list(ActivityRechargeAddRender, { gap: 8 }) }) });
export class ActivityRechargeAdd extends skinned(ActivityPage, AddSkin) {
  protected override updateInfo(): void {
    this.list.items = goalsOf(this.actMsg);
  }
}
