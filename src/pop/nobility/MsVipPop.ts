// Buys the level in progress at once.
import { rewardList } from '../../controls/cells.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { button, image, label, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GoalVipRow } from '../../tables/welfare.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';

/** Of `cm.title`. */
const TITLE = 3;
const LEFT = 400;

const MsVipPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg0: image('cell', { width: LEFT, height: 460, grid: 8 }),
    ms_hy: image('', { x: 100, y: 16, width: 200, height: 48 }),
    sign: image('large/crown', { x: 130, y: 100, width: 140, height: 140 }),
    figure: sceneFigure({ x: 120, y: 44 }),
    txt_gift: label('升级即送', { y: 296, width: LEFT, align: 'center', color: 'quiet' }),
    list_reward: rewardList({ x: 34, y: 326 }),
    bg1: image('cell', { x: LEFT + 12, width: 436, height: 460, grid: 8 }),
    txt_desc_title: label('会员特权', { x: LEFT + 36, y: 20, size: 18, color: 'heading' }),
    scro: scroller({ x: LEFT + 36, y: 54, width: 400, height: 242 }, { txt_desc: label('', { width: 380, size: 15, lineHeight: 24 }) }),
    img_coin: image('', { x: LEFT + 168, y: 318, width: 32, height: 32 }),
    bit_num: label('', { x: LEFT + 208, y: 314, size: 28, bold: true, color: 'golden' }),
    ms_jd: progressBar({ x: LEFT + 62, y: 358, width: 335, height: 26 }),
    btn_gm: button('立即购买', { x: LEFT + 140, y: 398, width: 180, height: 44 }),
  },
);
export class MsVipPanel extends skinned(UIBase, MsVipPanelSkin) {
  /** The level that is for sale; once it is bought the window goes. */
  private sells: GoalVipRow | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_gm.on(TP, () => gd.store.commonBuy(this.offer, 1));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.goalVipData, gd.player, gd.bag);
    this.draw();
  }
  override update(id: Note): void {
    const { sells } = this;
    if (id === 'bag' || id === 'vipGoals') this.draw();
    if (this.sells !== sells) uim.hide(UIType.vipPurchase);
  }
  private get row() {
    return gd.goalVipData.rows[gd.goalVipData.lv ?? 0];
  }
  private get offer() {
    return cm.store[this.row?.store ?? 0];
  }
  private draw(): void {
    const { row, offer } = this;
    const { next, rows } = gd.goalVipData;
    if (!row || !offer || !rows[next]) {
      uim.hide(UIType.vipPurchase);
      return;
    }
    this.sells = row;
    const title = cm.title[row.title ?? 0];
    const price = Number(offer.price);
    const held = gd.bag.getCount(offer.moneyType, { merge: true });
    this.figure.stand(title?.type === TITLE ? (title.specially ?? 0) : 0, 80, 175);
    this.ms_hy.source = `ms_vip${next - 1}`;
    this.img_coin.source = CommonUtils.getMoneyIcon(offer.moneyType);
    this.bit_num.text = price;
    assign(this.ms_jd, { maximum: price, value: Math.min(held, price), label: `${held}/${price}` });
    this.txt_desc.markup = (row.explain ?? '').split('@')[0];
    this.list_reward.items = BoxUtil.getItemOrBox(row.zsReward);
    this.list_reward.x = (LEFT - this.list_reward.contentWidth) / 2;
  }
}
export class MsVipPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '贵族升级', page: MsVipPanel } };
}
