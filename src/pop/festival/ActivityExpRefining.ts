// Refining experience: a few times a day, each time for more, and how far it would lift the player.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';
import { claimOwn } from '../activity/claimOwn.ts';
import { levelAfter } from './rules.ts';

const QUESTION = '是否消耗{0}炼制经验？';
const UNITS = [
  [1e8, '亿'],
  [1e4, '万'],
] as const;
const ExpRefiningSkin = activitySkin({
  panel: image('cell', { y: PAGE_TOP + 8, width: 704, height: 326, grid: 8 }),
  txt_title: label('本次可获得经验', { y: 146, width: 704, align: 'center', color: 'quiet' }),
  txt_count: label('', { y: 172, width: 704, align: 'center', size: 36, bold: true, color: 'golden' }),
  txt_from: label('当前等级', { x: 150, y: 240, width: 140, align: 'center', color: 'quiet' }),
  txt_lv: label('', { x: 150, y: 264, width: 140, align: 'center', size: 26 }),
  arrow: label('→', { x: 322, y: 264, width: 60, align: 'center', size: 24, color: 0xd8b26a }),
  txt_after: label('炼制后等级', { x: 414, y: 240, width: 140, align: 'center', color: 'quiet' }),
  txt_to: label('', { x: 414, y: 264, width: 140, align: 'center', size: 26, color: 'good' }),
  txt_no: label('', { y: 318, width: 704, align: 'center' }),
  cost_group1: group({ x: 272, y: 346, width: 160, height: 24 }, {}),
  btn_lqjl: button('炼制经验', { main: true, x: 272, y: 384, width: 160, height: 46, size: 18 }),
});
export class ActivityExpRefining extends skinned(ActivityPage, ExpRefiningSkin) {
  protected override readonly redraws = new Set<Note>(['experienceRefinings']);

  /** The number of the next refining. */
  private get times(): number {
    return gd.activity.lianzhiDic[this.actMsg.id]?.times ?? 1;
  }
  private get row() {
    return cm.lianzhi[this.actMsg.id]?.[this.times];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_lqjl.on(TP, () => this.onBtnClick());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.angler, gd.player, gd.bag);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'dots' || id === 'bag') this.showCost();
    if (id === 'level') this.showInfor();
  }
  protected override updateInfo(): void {
    this.showInfor();
  }
  showInfor(): void {
    const left = gd.activity.maxLianzhiNum - this.times + 1;
    const [[, amount] = [0, 0]] = pairs(this.row?.showReward);
    const over = left <= 0 || !this.row;
    this.btn_lqjl.enabled = !over;
    for (const part of [this.txt_title, this.txt_count, this.txt_after, this.txt_to, this.arrow]) part.visible = !over;
    // Alone it stands in the middle.
    this.txt_from.x = this.txt_lv.x = over ? 282 : 150;
    this.txt_no.markup = over ? '今日炼制次数已用完' : `剩余炼制次数：${Html.str(left, Logic.getCol(50))}次`;
    this.showCost();
    const { level, exp } = gd.player;
    this.txt_lv.text = `${level}级`;
    this.txt_to.text = `${levelAfter(level, exp.toNumber(), amount, cm.level)}级`;
    const [unit, word] = UNITS.find(([size]) => amount >= size) ?? [1, ''];
    this.txt_count.text = Math.ceil(amount / unit) + word;
  }
  showCost(): void {
    const cost = this.btn_lqjl.enabled ? this.row?.cost : undefined;
    this.addUseConsumption(cost ? { cost } : null, 292, 348);
    this.updateUIEff(this.btn_lqjl, this.btn_lqjl.enabled && Logic.checkCostItems(cost ?? '') ? UIEffect.BUTTON_EFF_RED : null);
  }
  private onBtnClick(): void {
    const refine = () => claimOwn(this.actMsg.id);
    const [price] = pairs(this.row?.cost);
    if (price) askOnce(QUESTION, refine, `${price[1]}${Logic.priceName(price[0])}`);
    else refine();
  }
}
