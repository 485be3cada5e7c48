// The casket: a board of boxes on each storey, one of which leads on, and three special prizes of the player's own choice.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { itemCell, rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { ActivityMysticalRewardRender } from './ActivityMysticalRewardRender.ts';
import { openCasket, type Prize, prizesOf } from './casket.ts';

const [GREEN, RED, GOLD] = [50, 49, 46];
const BOXES = 24;
const CHOSEN = 3;
/** A turned box stands so long before the whole board is drawn anew. */
const REST = 1500;
const marked = (text: string | number, style: number) => Html.str(text, Logic.getCol(style));

type Candidate = Prize & { selected: boolean };
const CELL = { width: 66, height: 66 };
/** A special prize that can be chosen. */
export class BagEquipRendersel extends skinned(Renderer<Candidate>, skin(CELL, { cell: itemCell({ x: 3, y: 3 }) })) {
  protected override createChildren(): void {
    super.createChildren();
    assign(this as BagEquipRendersel, { touchEnabled: true, cursor: 'pointer' });
  }
  protected override dataChanged(): void {
    // A tap chooses; only the resting pointer shows the tooltip.
    this.cell.data = { ...this.data, from: 10 };
  }
}

const RIGHT = 500;
const WIDE = 848 - RIGHT;
const PANEL = { x: 184, y: 60, width: 480, height: 340 };
const panel = { bg: { width: PANEL.width, height: PANEL.height, grid: 48, touchEnabled: true } };
const close = () => button('', { x: PANEL.width - 44, y: 8, width: 34, height: 34, up: 'btn-close' });
const ActivityMysticalRewardSkin = skin(
  { width: 848, height: 460 },
  {
    bg_board: image('cell', { width: RIGHT - 12, height: 460, grid: 8 }),
    txt_storey: label('', { y: 16, width: RIGHT - 12, align: 'center', size: 20, bold: true, color: 'heading' }),
    txt_tap: label('点击宝箱开启', { x: 330, y: 22, width: 136, align: 'right', size: 14, color: 'quiet' }),
    board: list(ActivityMysticalRewardRender, { x: 22, y: 54, columns: 6, gapX: 10, gapY: 10, virtual: false }),
    txt_cost: label('', { x: 22, y: 380, width: 300 }),
    txt_get: label('', { x: 330, y: 380, touchEnabled: true, cursor: 'pointer' }),
    txt_time: label('', { x: 22, y: 408, width: 460, size: 14 }),
    txt_last: label('', { x: 22, y: 430, width: 460, size: 14 }),
    bg_side: image('cell', { x: RIGHT, width: WIDE, height: 460, grid: 8 }),
    txt_special: label('本层特殊宝物', { x: RIGHT, y: 24, width: WIDE, align: 'center', size: 18, color: 'heading' }),
    list_special: rewardList({ x: RIGHT + 76, y: 66, gap: 8 }),
    txt_none: label('尚未选择', { x: RIGHT, y: 86, width: WIDE, align: 'center', color: 'quiet' }),
    img_change: button('更换宝物', { x: RIGHT + 94, y: 152, width: 160, height: 40 }),
    txt_how: label('每层宝箱中藏着三样特殊宝物和一条通往上层的路。\n宝物由你亲自挑选。', {
      ...{ x: RIGHT + 36, y: 224, width: WIDE - 72, lineHeight: 26, color: 'quiet' },
    }),
    img_rank: button('奖励预览', { x: RIGHT + 36, y: 386, width: 130, height: 40 }),
    img_desc: button('规 则', { x: RIGHT + 182, y: 386, width: 130, height: 40 }),
    grp_preview: group(
      { ...PANEL, visible: false },
      {
        bg_preview: image('panel', panel.bg),
        title_preview: label('奖励预览', { y: 16, width: PANEL.width, align: 'center', size: 18, color: 'heading' }),
        kinds: radioGroup(
          { x: 120, y: 54, columns: 2, gap: 8 },
          { radio_normal: radio('普通奖励', 1, { width: 116 }), radio_special: radio('特殊奖励', 2, { width: 116 }) },
        ),
        scroll_preview: scroller(
          { x: 39, y: 111, width: 417, height: 183 },
          { list_preview: list(BagEquipRender, { columns: 6, gap: 10 }) },
        ),
        txt_hint: label('每层可从中选择三样放入宝箱', { y: 304, width: PANEL.width, align: 'center', size: 14, color: 'quiet' }),
        btn_close_preview: close(),
      },
    ),
    grp_pick: group(
      { ...PANEL, visible: false },
      {
        bg_pick: image('panel', panel.bg),
        title_pick: label('选择本层的三样特殊宝物', { y: 16, width: PANEL.width, align: 'center', size: 18, color: 'heading' }),
        scroll_pick: scroller({ x: 36, y: 70, width: 420, height: 200 }, { list_pick: list(BagEquipRendersel, { columns: 6, gap: 4 }) }),
        btn_sure: button('确 定', { main: true, x: 170, y: 284, width: 140, height: 40 }),
        btn_close_pick: close(),
      },
    ),
  },
);
export class ActivityMysticalReward extends skinned(UIBase, ActivityMysticalRewardSkin) {
  private activity: ActivityRow | undefined;
  private picks: number[] = [];
  private timer = 0;
  private isStale = false;
  private readonly left = new Countdown(this, (seconds) => this.showLeft(seconds));

  protected override myCreated(): void {
    super.myCreated();
    this.txt_get.markup = `<u>${marked('获取更多', GREEN)}</u>`;
    this.txt_get.on(TP, () => uim.show(UIType.itemSources, new UIData(undefined, this.cost[0])));
    this.img_desc.on(TP, () => showRules(TextId.caskets));
    this.img_rank.on(TP, () => this.showPreview());
    this.btn_close_preview.on(TP, () => this.togglePreview(false));
    this.kinds.change.on(() => this.showPreview());
    this.img_change.on(TP, () => this.change());
    this.btn_close_pick.on(TP, () => {
      this.grp_pick.visible = false;
      this.showCandidates();
    });
    this.btn_sure.on(TP, () => this.choose());
    this.list_pick.itemTap.on(({ id }) => this.toggle(id));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.angler, gd.bag);
    this.kinds.selectedValue = 1;
    gd.activity.casket.Mystiindex = -1;
    this.activity = openCasket();
    if (!this.activity) return;
    const time = untilEnd(this.left, this.activity);
    this.txt_time.markup = time && `活动时间：${marked(time.timelimit, GREEN)}`;
    net.ActivityModel.ins().askCasket(this.activity.id);
    this.showCost();
    this.showBoard();
    this.showCandidates();
    this.showChosen();
  }
  override update(id: Note): void {
    if (id === 'bag') this.showCost();
    if (id === 'mysticalChests') this.storeyChanged();
    if (id === 'mysticalSpecials') {
      this.showChosen();
      this.showCandidates();
    }
  }
  private get cost(): readonly [itemId: number, count: number] {
    return pairs(this.activity?.param)[0] ?? [0, 0];
  }
  private showLeft(seconds: number): void {
    const text = this.activity && seconds > 0 ? ActivityTimeUtil.leftOf(seconds, this.activity) : '活动已结束';
    this.txt_last.markup = marked(text, GOLD);
  }
  private showCost(): void {
    const [itemId, count] = this.cost;
    const owned = gd.bag.getCount(itemId, { merge: true });
    this.txt_storey.text = `神匣${Logic.SectionToChinese(gd.activity.casket.Mystics)}层`;
    this.txt_cost.markup = `消耗${Logic.priceName(itemId)}:${marked(`${count}/${owned}`, owned >= count ? GREEN : RED)}`;
  }
  private showBoard(): void {
    const activityId = this.activity?.id ?? 0;
    this.isStale = false;
    this.board.items = Array.from({ length: BOXES }, (_, slot) => ({ slot, activityId }));
  }
  /** The box that was just opened turns over first; what comes meanwhile waits until it has. */
  private storeyChanged(): void {
    const { Mystiindex, Mysticalose } = gd.activity.casket;
    const box = Mystiindex < 0 ? undefined : (this.board.row(Mystiindex) as ActivityMysticalRewardRender | undefined);
    this.showCost();
    if (box) {
      this.isStale = false;
      box.reveal(Mysticalose);
      if (Mysticalose) this.showBoard();
      else {
        clock.clear(this.timer);
        this.timer = this.after(REST, () => {
          this.timer = 0;
          if (this.isStale) this.showBoard();
        });
      }
    } else if (this.timer) this.isStale = true;
    else this.showBoard();
    this.showCandidates();
  }

  private togglePreview(on: boolean): void {
    this.grp_preview.visible = on;
  }
  private showPreview(): void {
    const { normal, special } = prizesOf(this.activity?.id ?? 0);
    const isSpecial = this.kinds.selectedValue === 2;
    this.txt_hint.visible = isSpecial;
    this.scroll_preview.scrollV = 0;
    this.list_preview.items = (isSpecial ? special : normal).map(({ itemId, count }) => ({ itemId, count }));
    this.togglePreview(true);
  }

  private get special(): Prize[] {
    return prizesOf(this.activity?.id ?? 0).special;
  }
  private showChosen(): void {
    const { Mystiselectlist } = gd.activity.casket;
    const prizes = Mystiselectlist.flatMap(({ cfgId, state }) => {
      const prize = this.special.find(({ id }) => id === cfgId);
      return prize ? [{ itemId: prize.itemId, count: prize.count, taken: state > 0 }] : [];
    });
    this.list_special.items = prizes;
    this.txt_none.visible = !prizes.length;
  }
  private showCandidates(): void {
    this.list_pick.items = this.special.map((prize) => ({ ...prize, selected: this.picks.includes(prize.id) }));
  }
  private change(): void {
    if (gd.activity.casket.Mystiselectlist.some(({ state }) => state)) {
      ncm.err('已获得本层特殊宝物，不可更换奖励');
      return;
    }
    this.picks = [];
    this.showCandidates();
    this.grp_pick.visible = true;
  }
  private toggle(id: number): void {
    if (this.picks.includes(id)) this.picks = this.picks.filter((one) => one !== id);
    else if (this.picks.length < CHOSEN) this.picks.push(id);
    this.showCandidates();
  }
  private choose(): void {
    if (this.picks.length !== CHOSEN || !this.activity) {
      ncm.err('请先选择本层的三样特殊宝物');
      return;
    }
    net.ActivityModel.ins().chooseCasketPrizes(this.activity.id, gd.activity.casket.Mystics, this.picks);
    this.grp_pick.visible = false;
  }
}
