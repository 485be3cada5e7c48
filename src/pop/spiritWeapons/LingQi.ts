// The spirit weapons, woken one after the other.
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';

const ITEM = 8;
const [NEXT, AWAKE] = [1, 2];
type Spirit = { id: number; state: number };

const ROW = { width: 330, height: 78 };
const LingQiRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_icon: image('', { x: 14, y: 15, width: 48, height: 48 }),
  txt_name: label('', { x: 78, y: 14, size: 18 }),
  txt_state: label('', { x: 78, y: 44, size: 14 }),
});
class LingQiRender extends skinned(Renderer<Spirit>, LingQiRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.showCost();
  }
  protected override dataChanged(): void {
    const { id, state } = this.data;
    const row = cm.lingqi[id];
    this.img_icon.source = row ? ResUrl.url(row.icon, ITEM) : '';
    this.img_icon.filters = state === AWAKE ? null : [grey()];
    this.txt_name.text = row?.name ?? '';
    this.showCost();
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
  /** Awake, ready to wake, or asleep. */
  showCost(): void {
    if (!this.assembled || !this.data) return;
    const { id, state } = this.data;
    const row = cm.lingqi[id];
    const isReady = state === NEXT && Logic.checkCostItems(row?.cost) && Logic.checkCondition(row?.condition);
    this.txt_state.text = state === AWAKE ? '已激活' : isReady ? '可激活' : '未激活';
    this.txt_state.color = state === AWAKE || isReady ? 'good' : 'quiet';
  }
}

const RIGHT = 366;
const WIDE = 848 - RIGHT;
const POINTS = [0, 1, 2, 3, 4].map((i) => ({ x: RIGHT + 54 + i * 84, y: 24 }));
const point = (i: number) => image('sq_unact', { ...POINTS[i], width: 36, height: 36 });
const line = (i: number) => image('jingline2', { x: (POINTS[i]?.x ?? 0) + 38, y: 40, width: 44, height: 4, visible: false });
const LingQiSkin = skin(
  { width: 848, height: 460 },
  {
    scoll: scroller({ width: 350, height: 414 }, { list: list(LingQiRender, { gap: 6, virtual: false }) }),
    upBtn: button('', { x: 118, y: 420, width: 40, height: 40, up: 'img_up', grid: 0 }),
    downBtn: button('', { x: 172, y: 420, width: 40, height: 40, up: 'img_down', grid: 0 }),
    bg: image('cell', { x: RIGHT, width: WIDE, height: 460, grid: 8 }),
    ...{ sq_line0: line(0), sq_line1: line(1), sq_line2: line(2), sq_line3: line(3), sq_line4: line(4) },
    ...{ sq_icon0: point(0), sq_icon1: point(1), sq_icon2: point(2), sq_icon3: point(3), sq_icon4: point(4) },
    img_spirit: image('', { x: RIGHT + WIDE / 2 - 56, y: 84, width: 112, height: 112 }),
    txt_name: label('', { x: RIGHT, y: 206, width: WIDE, align: 'center', size: 20, bold: true, color: 'heading' }),
    txt_info: label('', { x: RIGHT + 40, y: 238, width: WIDE - 80, align: 'center', color: 'quiet' }),
    txt_attr: label('', { x: RIGHT + 150, y: 272, width: 240, lineHeight: 26 }),
    btn_jihuo: button('激 活', { main: true, x: RIGHT + WIDE / 2 - 75, y: 402, width: 150, height: 44 }),
  },
);
export class LingQi extends skinned(UIBase, LingQiSkin) {
  private cindex = 0;

  protected override myCreated(): void {
    this.list.choice.on(({ id }) => this.showSpirit(id));
    this.upBtn.on(TP, () => this.turn(-1));
    this.downBtn.on(TP, () => this.turn(1));
    this.btn_jihuo.on(TP, () => {
      if (gd.lingqi.lqInfo[this.cindex]?.state === NEXT) net.LingqiModel.ins().raise(this.cindex);
      else ncm.err('请先激活前一件灵器');
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.lingqi, gd.bag, gd.player);
    this.refresh();
  }
  override update(id: Note): void {
    if (id === 'spiritActive') CommonUtils.burst('jihuo_eff', this, RIGHT + WIDE / 2, 140);
    if (id === 'spiritActive') this.refresh();
    if (id === 'spirits') this.refresh(this.cindex);
    if (id === 'bag' || id === 'vipLevel') {
      for (const [at] of this.list.items.source.entries()) (this.list.row(at) as LingQiRender | undefined)?.showCost();
      this.showSpirit(this.cindex);
    }
  }
  private turn(pages: number): void {
    const { scrollV, height } = this.scoll;
    this.scoll.glide({ scrollV: scrollV + pages * height });
  }
  /** Shows what is chosen, or the one that wakes next; the first five have a point each. */
  private refresh(chosen = 0): void {
    const all = Object.values(gd.lingqi.lqInfo);
    this.list.items = all;
    const points = [this.sq_icon0, this.sq_icon1, this.sq_icon2, this.sq_icon3, this.sq_icon4];
    const lines = [this.sq_line0, this.sq_line1, this.sq_line2, this.sq_line3, this.sq_line4];
    for (const [i, icon] of points.entries()) {
      const isAwake = all[i]?.state === AWAKE;
      icon.source = isAwake ? 'sq_act' : 'sq_unact';
      const link = lines[i];
      if (link) link.visible = isAwake && i < points.length - 1;
    }
    const current =
      all.find(({ id }) => id === chosen) ?? all.find(({ state }) => state === NEXT) ?? all.find(({ state }) => !state) ?? all.at(-1);
    if (current) this.showSpirit(current.id);
  }
  private showSpirit(id: number): void {
    this.cindex = id;
    this.list.selectedIndex = this.list.items.source.findIndex((one) => one?.id === id);
    const row = cm.lingqi[id];
    const state = gd.lingqi.lqInfo[id]?.state ?? 0;
    const isReady = state === NEXT && Logic.checkCostItems(row?.cost) && Logic.checkCondition(row?.condition);
    this.img_spirit.source = row ? ResUrl.url(row.icon, ITEM) : '';
    this.txt_name.text = row?.name ?? '';
    this.txt_info.text = row?.txt ?? '';
    this.txt_attr.markup = CommonUtils.getAttr(row?.attribute, { isCur: state === AWAKE });
    this.btn_jihuo.enabled = state !== AWAKE;
    this.btn_jihuo.label = state === AWAKE ? '已激活' : '激 活';
    this.updateUIEff(this.btn_jihuo, isReady ? UIEffect.BUTTON_EFF_RED : null);
    this.addUseConsumption(row && state !== AWAKE ? { cost: row.cost, addbol: true } : null, RIGHT + WIDE / 2 - 75, 366);
  }
}
export class LingQiPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '斗转', page: LingQi, hint: () => gd.angler.lingqiHint === 1 } };
}
