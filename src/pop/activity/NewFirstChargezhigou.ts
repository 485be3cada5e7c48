// The first purchases: a few cheap offers, each bought once with money and then drawn. It opens at the one that is next; from there only the player turns.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, group, image, label, radio, radioGroup } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { PurchaseRow } from '../../tables/activities.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, splitNum } from '../../utils/packed.ts';
import { UISceneEffectAnimation } from '../../world/animation/UISceneEffectAnimation.ts';

const SIZE = { width: 760, height: 468 };

const day = (name: string, value: number, place = value) => radio(name, value, { x: (place - 1) * 128, width: 120, height: 36 });
const NewFirstChargezhigouSkin = popSkin(
  { title: '首购特惠', ...SIZE },
  {
    img_bg: image('resource/jpg/scBg.png', { x: 12, y: 48, width: SIZE.width - 24, height: SIZE.height - 60 }),
    effGroup: group({ x: 140, y: 160 }, {}),
    days: radioGroup(
      { x: 314, y: 78 },
      { btn_day1: day('第一份', 1), btn_day2: day('第二份', 2), btn_day3: day('第三份', 3), btn_day4: day('限定份', 1) },
    ),
    img_desc: image('', { x: 340, y: 130, width: 340, height: 60 }),
    item_list: rewardList({ y: 226 }),
    txt_yuan: label('仅需', { x: 296, y: 322, width: 160, align: 'right', size: 18 }),
    im_price: label('', { x: 466, y: 308, width: 200, size: 34, bold: true, color: 'golden' }),
    btn_cz: button('立即购买', { main: true, x: 426, y: 382, width: 168, height: 48, size: 20 }),
    btn_get: button('领 取', { free: true, x: 426, y: 382, width: 168, height: 48, size: 20 }),
    im_red: image('hint', { x: 584, y: 378, width: 16, height: 16 }),
    img_ylq: image('img_ylq', { x: 472, y: 372, width: 76, height: 70 }),
  },
);

export class NewFirstChargezhigou extends skinned(PopUpBase, NewFirstChargezhigouSkin) {
  static readonly traits = { sells: true } as const;
  vPurchaseConfig: PurchaseRow[] = [];
  /** The chosen offer, from 1. */
  radioSelect = 1;
  private readonly model = new UISceneEffectAnimation();

  private get offer(): PurchaseRow | undefined {
    return this.vPurchaseConfig[this.radioSelect - 1];
  }
  /** Absent until it is bought. */
  private drawnOf(offer: PurchaseRow | undefined): number | undefined {
    return gd.recharge.PurchaseInfo[offer?.id ?? 0]?.hasDrawCount;
  }
  protected override myCreated(): void {
    super.myCreated();
    // Also the one with wings has room in the picture.
    this.effGroup.scale.set(0.8);
    this.days.change.on((value) => this.onSelected(value));
    this.btn_cz.on(TP, () => this.buy());
    this.btn_get.on(TP, () => {
      const { offer } = this;
      if (offer) net.RechargeModel.ins().claimPurchase(offer.id);
    });
    this.owns(() => this.model.dispose());
  }
  protected override refr(): void {
    super.refr();
    const { id, elsewhere } = gd.recharge.firstPurchases();
    this.vPurchaseConfig = Object.values(cm.purchase[id] ?? {}).filter((row) => !!row);
    this.btn_day1.visible = !elsewhere;
    this.btn_day4.visible = elsewhere;
    this.bindSubject(gd.recharge, gd.angler);
    this.onSelected(this.opd.args.length ? this.opd.num(0) + 1 : this.nextOffer());
  }
  /** What waits to be drawn, else what can still be bought. */
  private nextOffer(): number {
    const drawn = this.vPurchaseConfig.map((offer) => this.drawnOf(offer));
    return Math.max(0, drawn.includes(0) ? drawn.indexOf(0) : drawn.indexOf(undefined)) + 1;
  }
  override update(id: Note): void {
    if (id === 'purchases') this.updateInfo();
    if (id === 'dots') this.UpdatebtnHit();
  }
  onSelected(offer: number): void {
    this.radioSelect = offer;
    this.days.selectedValue = offer;
    this.updateInfo();
  }
  private updateInfo(): void {
    const { offer, radioSelect } = this;
    const drawn = this.drawnOf(offer);
    this.img_ylq.visible = !!drawn;
    this.btn_get.visible = drawn === 0;
    this.btn_cz.visible = drawn === undefined;
    this.updateUIEff(this.btn_get, UIEffect.BUTTON_EFF_RED);
    this.img_desc.source = `word_zhigou_02_${radioSelect}`;
    this.im_price.text = offer && `${offer.rmb}元`;
    this.item_list.items = BoxUtil.getItemOrBox(offer?.reward);
    this.item_list.x = 510 - (this.item_list.width >> 1);
    const models = splitNum(careerPart(String(cm.global[GlobalId.firstPurchaseLooks]?.value ?? ''), gd.player.career), '#');
    this.model.init(this.effGroup, models[radioSelect - 1] ?? 0);
    assign(this.model, { x: 20, y: 225 });
    this.UpdatebtnHit();
  }
  private UpdatebtnHit(): void {
    this.im_red.visible = this.drawnOf(this.offer) === 0;
    for (const tab of this.days.buttons) this.updateHint(tab, this.drawnOf(this.vPurchaseConfig[tab.value - 1]) === 0);
  }
  private buy(): void {
    const { offer } = this;
    if (!offer) return;
    if (Logic.checkCondition(offer.condition)) Logic.toPayByCfg(cm.recharge[offer.recharge]);
    else ncm.err(Logic.getConditionListShow(offer.condition));
  }
}
