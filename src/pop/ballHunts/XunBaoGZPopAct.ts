// The hunt for warrior cards: two pools of them, drawn with keys.
import { itemText } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, itemEffects, net, uim } from '../../globals.ts';
import { button, image, label, list, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { cardsOf, WarriorSjRender1 } from './guozhanXunbaoDialog.ts';

export const GZXunBao = { mj: 0, lj: 1 } as const;
const KEY = 26;
const COUNTS = [1, 10] as const;

const way = (at: number) => ({ x: 190 + at * 180, y: 392, width: 160, height: 44 });
const price = (at: number) => label('', { x: 180 + at * 180, y: 366, width: 180, align: 'center', size: 14 });
const XunBaoGZSkin = skin(
  { width: 720, height: 460 },
  {
    img_bg: image('', { width: 720, height: 460 }),
    bg_head: image('cell', { width: 720, height: 98, grid: 8 }),
    pools: radioGroup(
      { x: 252, y: 14, columns: 2, gap: 8 },
      { mj: radio('名将池', GZXunBao.mj, { width: 104 }), lj: radio('良将池', GZXunBao.lj, { width: 104 }) },
    ),
    txt_time: label('', { x: 16, y: 12, width: 236, size: 13 }),
    txt_left: label('', { x: 16, y: 34, width: 230, size: 14, color: 'golden' }),
    ...{
      txt_cost0: price(0),
      txt_cost1: price(1),
      btn_yc: button('寻宝1次', way(0)),
      btn_sc: button('寻宝10次', { ...way(1), main: true }),
    },
    cards: list(WarriorSjRender1, { y: 116, columns: 4, gap: 18, virtual: false }),
    btn_preview: button('奖励预览', { x: 604, y: 14, width: 100, height: 34 }),
    img_desc: button('规 则', { x: 604, y: 56, width: 100, height: 34 }),
  },
);
export class XunBaoGZPopAct extends skinned(UIBase, XunBaoGZSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    const row = cm.activitys[this.activityId];
    if (row) this.txt_left.text = ActivityTimeUtil.leftOf(seconds, row);
  });

  private get activityId(): number {
    return Number(this.opd.data);
  }
  /** As the server numbers it. */
  private get pool(): number {
    return this.pools.selectedValue + 1;
  }
  /** A hunt costs a key; the other price is what it costs without any. */
  private get keyPrices(): number[] {
    return splitNum(cm.activitys[this.activityId]?.param, '#');
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_yc.on(TP, () => this.ask(0));
    this.btn_sc.on(TP, () => this.ask(1));
    this.pools.change.on(() => this.showPool());
    this.btn_preview.on(TP, () => uim.show(UIType.ballHuntPreview, new UIData(this.activityId, this.pool)));
    this.img_desc.on(TP, () => showRules(TextId.warriorHunt));
    this.owns(() => itemEffects.clearTime2());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao, gd.bag);
    const row = cm.activitys[this.activityId];
    const time = untilEnd(this.left, row);
    this.txt_time.markup = time && Html.str(time.timelimit, 'good');
    this.pools.selectedValue = GZXunBao.mj;
    this.showPool();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'bag') this.showPrices();
    if (id !== 'specialHuntResult') return;
    CommonUtils.showonceEffect('openBoxEff1', this, this.width / 2, 200);
    if (gd.xunbao.showRewardDialog) uim.show(UIType.ballHuntResult, new UIData(payload));
  }
  private showPool(): void {
    this.img_bg.source = `resource/jpg/GZxunbao_bg_${this.pool === 1 ? 'mj' : 'lj'}.jpg`;
    this.cards.items = cardsOf(this.pool).slice(0, 4);
    this.cards.x = (this.width - this.cards.width) >> 1;
    this.showPrices();
  }
  private showPrices(): void {
    const key = splitNum(String(cm.global[GlobalId.huntKeys]?.value ?? ''), '#')[this.pool - 1] ?? KEY;
    const owned = gd.bag.getCount(key);
    const glows = gd.bag.getCount(KEY);
    for (const [at, [button, text]] of (
      [
        [this.btn_yc, this.txt_cost0],
        [this.btn_sc, this.txt_cost1],
      ] as const
    ).entries()) {
      const count = COUNTS[at] ?? 1;
      text.markup = `消耗${itemText(key)}：${Html.str(`${owned}/${count}`, Logic.getCol(owned >= count ? 149 : 148))}`;
      this.updateUIEff(button, glows >= count ? UIEffect.BUTTON_EFF_RED : null);
    }
  }
  /** Who has too few keys pays for the missing ones, and is asked before. */
  private ask(at: number): void {
    const count = COUNTS[at] ?? 1;
    const hunt = () => {
      net.HuntModel.ins().huntInPool(this.activityId, count, this.pool);
      this.showPrices();
    };
    const missing = count - gd.bag.getCount(KEY);
    const price = Math.ceil(((this.keyPrices[at] ?? 0) * missing) / count);
    if (missing <= 0) hunt();
    else askOnce({ ask: Lang.getId(TextId.warriorHuntQuestion), flag: [gd.xunbao, 'ask_xunbao'] }, hunt, price, count);
  }
}
