// A pack for each VIP level, at a discount: paid with money, then claimed.
import type { FederatedWheelEvent } from 'pixi.js';
import { rewardList } from '../../controls/cells.ts';
import { flyItems } from '../../controls/flyItems.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, net } from '../../globals.ts';
import { button, image, label, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { VipFuliRow } from '../../tables/roles.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const [CLAIM, BOUGHT] = ['领 取', '已购买'];
const LEFT = 420;
const X = LEFT + 12;
const SIDE = 848 - X;

const WelfarePanelSkin = skin(
  { width: 848, height: 418 },
  {
    bg0: image('cell', { width: LEFT, height: 418, grid: 8 }),
    img_left: button('', { x: 16, y: 22, width: 36, height: 36, up: 'img_left' }),
    img_vip: image('', { x: 110, y: 16, width: 200, height: 48 }),
    img_right: button('', { x: LEFT - 52, y: 22, width: 36, height: 36, up: 'img_right' }),
    scro: scroller(
      { x: 24, y: 80, width: LEFT - 36, height: 322 },
      { txt_desc: label('', { width: LEFT - 56, size: 15, lineHeight: 24 }) },
    ),
    bg1: image('cell', { x: X, width: SIDE, height: 418, grid: 8 }),
    txt_level: label('礼包等级', { x: X + 24, y: 24, size: 18, color: 'heading' }),
    vip: label('', { x: X + 104, y: 14, size: 30, bold: true, color: 'golden' }),
    img_desc: button('', { x: X + SIDE - 52, y: 16, width: 36, height: 36, up: 'help' }),
    txt_gift: label('礼包内容', { x: X + 24, y: 84, color: 'quiet' }),
    listaward: rewardList({ x: X + 24, y: 112, columns: 5 }),
    txt_price: label('', { x: X, y: 276, width: SIDE, align: 'center', size: 18, lineHeight: 30 }),
    btn_buy: button('', { main: true, x: X + (SIDE - 180) / 2, y: 352, width: 180, height: 44 }),
  },
);
export class VipStore2 extends skinned(UIBase, WelfarePanelSkin) {
  private at = 0;
  private packs: VipFuliRow[] = [];

  protected override myCreated(): void {
    super.myCreated();
    this.img_left.on(TP, () => this.showLeft());
    this.img_right.on(TP, () => this.showRight());
    this.img_desc.on(TP, () => showRules(TextId.vipPackages));
    this.btn_buy.on(TP, () => this.buy());
    // What scrolls keeps the wheel for itself.
    const turn = ({ deltaY, propagationStopped }: FederatedWheelEvent) =>
      propagationStopped || (deltaY > 0 ? this.showRight() : this.showLeft());
    this.owns(mStage.on('wheel', turn));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.recharge, gd.player);
    const rows = Object.values(cm.vipfuli).filter((row) => !!row);
    const end = rows.findIndex((row) => !Logic.checkCondition(row.showcondition));
    this.packs = end < 0 ? rows : rows.slice(0, end);
    // First what can be claimed or bought.
    const open = (row: VipFuliRow) => this.stateOf(row) === 1 || (!this.isSoldOut(row) && this.mayBuy(row));
    this.at = Math.max(0, this.packs.findIndex(open));
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'vipLevel') this.draw();
    if (id !== 'vipPacks') return;
    const before = this.btn_buy.label;
    this.draw();
    if (before === CLAIM && this.btn_buy.label === BOUGHT) flyItems(this.listaward);
  }
  showLeft(): void {
    this.at = Math.max(0, this.at - 1);
    this.draw();
  }
  showRight(): void {
    if (cm.vipfuli[this.at + 2]) this.at++;
    this.draw();
  }
  private stateOf({ recharge }: VipFuliRow): number {
    return gd.recharge.vipfuliInfo[recharge]?.state ?? 0;
  }
  private isSoldOut(row: VipFuliRow): boolean {
    return this.stateOf(row) === 0 && (gd.recharge.vipfuliInfo[row.recharge]?.hasBuyTimes ?? 0) === row.time;
  }
  private mayBuy({ level }: VipFuliRow): boolean {
    return gd.player.vipLevel >= level - 1;
  }
  private draw(): void {
    const row = cm.vipfuli[this.at + 1];
    if (!row) return;
    const { level, payrmb = 0, rmb = 0, reward } = row;
    const claims = this.stateOf(row) === 1;
    const sold = this.isSoldOut(row);
    const open = claims || (!sold && this.mayBuy(row));
    this.txt_desc.markup = (gd.goalVipData.rows[this.at + 1]?.explain ?? '').split('@')[0];
    this.img_vip.source = `gVip_${this.at + 1}`;
    this.btn_buy.label = claims ? CLAIM : sold ? BOUGHT : `${payrmb}元购买`;
    this.btn_buy.enabled = open;
    this.updateUIEff(this.btn_buy, open ? UIEffect.BUTTON_EFF_RED : null);
    this.vip.text = level;
    this.listaward.items = BoxUtil.getItemOrBox(reward);
    this.txt_price.markup = `原价：${rmb}人民币<br>${Html.str(`现价：${payrmb}人民币`, Logic.getCol(50))}`;
    this.txt_price.visible = !claims && !sold;
    this.img_left.visible = this.at > 0;
    this.img_right.visible = !!cm.vipfuli[this.at + 2];
  }
  private buy(): void {
    const row = cm.vipfuli[this.at + 1];
    if (!row) return;
    if (this.stateOf(row) === 1) net.RechargeModel.ins().claimVipPack(row.recharge);
    else Logic.toPay(row.recharge);
  }
}
