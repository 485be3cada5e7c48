// The ark: everybody hands in materials towards totals of the whole server, and is rewarded each time.

import { itemCell, rewardList } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { showRules } from '../../ui/showRules.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { ActivityPage } from './ActivityPage.ts';
import { activitySkin, PAGE, PAGE_TOP } from './activitySkin.ts';

const ROW = { width: 704, height: 84 };

const FangzhouRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  cell: itemCell({ x: 12, y: 12 }),
  txt_name: label('', { x: 84, y: 12, width: 150 }),
  txt_count: label('', { x: 84, y: 36, width: 150, size: 14, color: 'quiet' }),
  bar: progressBar({ x: 84, y: 60, width: 200, height: 14 }),
  list_reward: rewardList({ x: 316, y: 12 }),
  txt_note: label('', { x: 572, width: 124, height: 84, align: 'center', valign: 'middle', size: 14, color: 'bad' }),
  btn_up: button('上 交', { x: 580, y: 24, width: 108 }),
});
type Entry = (typeof gd.activity.ark.fangzhouInfoArr)[number];

export class FangzhouRender extends skinned(Renderer<Entry>, FangzhouRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_up.on(TP, () => this.handIn());
  }
  protected override dataChanged(): void {
    const { index, curCount, curPersonCount } = this.data;
    const row = cm.fangzhou[index];
    const { itemid = 0, count = 0, count1 = 0, count2 = 0, reward = '' } = row ?? {};
    this.cell.data = { itemId: itemid, count: 1 };
    assign(this.txt_name, itemName(itemid));
    this.txt_count.text = `单次上交：${count}`;
    assign(this.bar, { maximum: Math.max(1, count2), value: Math.min(curCount, count2), label: `${curCount}/${count2}` });
    this.list_reward.items = BoxUtil.getItemOrBox(reward);
    const full = (count1 > 0 && curPersonCount >= count1 && '个人上交已达上限') || (curCount >= count2 && '总上交已达上限');
    this.btn_up.visible = !full && !!row && gd.bag.getCount(itemid, { merge: true }) >= count;
    this.txt_note.text = this.btn_up.visible ? '' : full || '材料不足';
  }
  private handIn(): void {
    const { index } = this.data;
    const row = cm.fangzhou[index];
    const name = cm.item[row?.itemid ?? 0]?.[ItemCol.name];
    askOnce(
      QuestionId.handInToArk,
      () => net.ActivityModel.ins().handIn(ShowType.ark, index),
      row && name ? `${name}*${row.count}` : '材料',
    );
  }
}

const FangzhouPopSkin = activitySkin({
  txt_person_gx: label('', { x: 4, y: PAGE_TOP + 6, width: 300 }),
  btn_question: button('规 则', { x: 612, y: PAGE_TOP, width: 92, height: 30 }),
  scro: scroller(
    { y: PAGE_TOP + 38, width: PAGE.width, height: PAGE.height - PAGE_TOP - 38 },
    { list_item: list(FangzhouRender, { gap: 8 }) },
  ),
});

export class FangzhouPop extends skinned(ActivityPage, FangzhouPopSkin) {
  /** The ark, and the bag that it is fed from. */
  protected override readonly redraws = new Set<Note>(['serverHelpPoints', 'bag']);

  protected override myCreated(): void {
    super.myCreated();
    this.btn_question.on(TP, () => showRules(TextId.ark));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.txt_left.visible = false;
  }
  protected override updateInfo(): void {
    const { activity } = gd;
    activity.ark.fangzhouInfoArr.sort((a, b) => a.index - b.index);
    this.list_item.items = [...activity.ark.fangzhouInfoArr];
    this.txt_person_gx.markup = `个人贡献：${Html.str(activity.ark.fangzhouTotalScore, 'good')}`;
  }
}
