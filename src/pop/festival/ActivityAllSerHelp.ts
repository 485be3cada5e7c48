// The whole server helps: gifts from a shop raise a value that all share, and each milestone rewards everybody.
import { itemCell } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, progressBar, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { MasterShowRow } from '../../tables/activities.ts';
import type { StoreRow } from '../../tables/shops.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { helpFill } from './rules.ts';

/** Where the milestones stand, and how far apart. */
const [FIRST, APART] = [64, 112];
const valueNow = (): number => gd.activity.help.allSerHelpInfo?.fullServiceValue ?? 0;

const MilestoneSkin = skin(
  { width: 96, height: 100 },
  {
    cell: itemCell({ x: 18, y: 4 }),
    txt_help: label('', { y: 76, width: 96, align: 'center', size: 13 }),
    img_ylq: image('com_txt_ylq', { x: 10, y: 8, touchEnabled: false }),
  },
);
export class ActivityAllSerHelpRender1 extends skinned(Renderer<MasterShowRow>, MilestoneSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    this.on(TP, () => {
      if (this.state === Reward.ready) net.FullservicehelpModel.ins().claim(this.data.id);
    });
  }
  private get state(): number {
    return gd.activity.help.allSerHelpInfo?.rewards.find((reward) => reward?.masterShowId === this.data.id)?.rewardState ?? Reward.unmet;
  }
  protected override dataChanged(): void {
    const { showReward, value } = this.data;
    this.cell.data = BoxUtil.getItemOrBox(showReward)[0];
    this.txt_help.text = `${Math.min(valueNow(), value)}/${value}`;
    // What can be claimed hears the tap itself.
    this.cell.touchEnabled = this.state !== Reward.ready;
    this.cell.alpha = this.state === Reward.claimed ? 0.4 : 1;
    this.img_ylq.visible = this.state === Reward.claimed;
    loopEffect(this, 'allSerHelpEff', this.state === Reward.ready, -28, -30);
  }
}
type Gift = { store: StoreRow; help: number };
const CARD = { width: 170, height: 196 };
const HelpSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  txt_name: label('', { y: 10, width: 170, align: 'center', color: 'heading' }),
  cell: itemCell({ x: 55, y: 36 }),
  txt_ext: label('', { y: 104, width: 170, align: 'center', size: 14, color: 'good' }),
  txt_limit: label('', { y: 126, width: 170, align: 'center', size: 14, color: 'quiet' }),
  btn_get: button('', { x: 25, y: 150, width: 120, height: 36 }),
});
export class ActivityAllSerHelpRender extends skinned(Renderer<Gift>, HelpSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => gd.store.commonBuy(this.data.store, 1));
  }
  protected override dataChanged(): void {
    const { store, help } = this.data;
    const left = gd.store.getLimitCount(store);
    const [, most] = splitNum(store.singleLimit, '#');
    this.txt_ext.text = `赠送${help}助力值`;
    this.cell.data = BoxUtil.getItemOrBox(store.itemId)[0];
    this.txt_name.text = store.showText;
    this.btn_get.label = left ? `${store.price}${Logic.priceName(store.moneyType)}` : '已售罄';
    this.btn_get.enabled = left !== 0;
    this.txt_limit.visible = left > 0;
    this.txt_limit.text = `限购：${left}/${most}`;
  }
}

const AllSerHelpSkin = activitySkin({
  img_jd: progressBar({ x: FIRST + 48, y: PAGE_TOP + 102, width: 4 * APART, height: 12 }),
  milestones: list(ActivityAllSerHelpRender1, { x: FIRST, y: PAGE_TOP, columns: Number.POSITIVE_INFINITY, gap: APART - 96 }),
  txt_all: label('', { x: 4, y: 236, width: 340 }),
  txt_own: label('', { x: 364, y: 236, width: 340, align: 'right' }),
  list: list(ActivityAllSerHelpRender, { y: 262, columns: 4, gap: 8 }),
});
export class ActivityAllSerHelp extends skinned(ActivityPage, AllSerHelpSkin) {
  protected override readonly redraws = new Set<Note>(['serverHelp']);

  private get gifts(): Gift[] {
    return pairs(this.actMsg.param).flatMap(([id, help]) => (cm.store[id] ? [{ store: cm.store[id], help }] : []));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store);
    const shop = this.gifts[0]?.store.sellId;
    if (shop) net.StoreModel.ins().ask(shop);
    if (!gd.activity.help.isFirstOpenAllserhelp) return;
    gd.activity.help.isFirstOpenAllserhelp = false;
    gd.angler.checkAllSerHelpHint();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'purchaseArrived' || id === 'purchase') this.updateStoreGift();
  }
  protected override updateInfo(): void {
    const rows = (Object.values(cm.mastershow[this.actMsg.id] ?? {}) as MasterShowRow[]).filter((row) => !!row);
    this.milestones.items = rows;
    const fill = helpFill(
      valueNow(),
      rows.map(({ value }) => value),
    );
    assign(this.img_jd, { maximum: 1, value: fill, width: Math.max(1, rows.length - 1) * APART });
    this.txt_all.text = `全服助力值：${valueNow()}`;
    this.txt_own.text = `个人贡献：${gd.activity.help.allSerHelpInfo?.personalValue ?? 0}`;
  }
  private updateStoreGift(): void {
    this.list.items = this.gifts.filter(({ store }) => Logic.checkCondition(store.showCondition));
  }
}
