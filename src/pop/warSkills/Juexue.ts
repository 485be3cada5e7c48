// War skills: a book is practised by a gamble over the eight slots of a page; slots can be locked against it.
import { BagEquipRender50 } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { JuexueVo } from '../../data/JuexueData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, clock, cm, gd, ncm, net, uim, zorlGame } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Wushu } from '../../net/modules/wushu.ts';
import { Capability } from '../../shell/Capability.ts';
import { ItemCol } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { tellFailure } from '../../ui/tellFailure.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { skillSlot } from './JuexueIcon.ts';

const Text = { rules: TextId.arts, practice: TextId.practice, locks: TextId.lockedArts, sure: TextId.practiceQuestion } as const;
const Ask = { lock: QuestionId.lockArt, unlock: QuestionId.unlockArt } as const;
const [ROLE, SLOTS, CELLS] = [1, 8, 24];
/** Of the roulette: a step's time, the step that asks the server, and the one that waits no longer. */
const [STEP, ASKS, LAST] = [250, 8, 30];
const Result = { learned: 1, replaced: 2, failed: 3 } as const;
/** What the server tells of a practice, in the order of its results. */
const OUTCOMES: readonly Note[] = ['bookPlaced', 'bookReplaced', 'studyFailed'];

type Book = { id: number; count: number };
const StudySkin = skin({ width: 54, height: 54 }, { img_on: image('com_selectImg3', { width: 54, height: 54, visible: false }) });
/** A book to practise, or a place for one. */
class JuexueStudyRender extends skinned(Renderer<Book>, StudySkin) {
  private readonly cell = new BagEquipRender50();

  protected override createChildren(): void {
    super.createChildren();
    this.cell.position.set(2);
    this.addChildAt(this.cell, 0);
  }
  protected override dataChanged(): void {
    const { id, count } = this.data;
    this.cell.data = id ? { itemId: id, count } : { isNull: true };
    this.img_on.visible = id > 0 && id === gd.juexue.selStudyId;
  }
}

const LEFT = 500;
const ring = (i: number) => {
  const angle = ((i - 2) * Math.PI) / 4;
  return skillSlot({ x: Math.round(LEFT / 2 - 38 + 168 * Math.cos(angle)), y: Math.round(158 + 128 * Math.sin(angle)) });
};
const JuexueSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    pages: radioGroup(
      { x: 12, y: 12 },
      {
        radio_1: radio('壹', 1, { width: 44, height: 36 }),
        radio_2: radio('贰', 2, { x: 48, width: 44, height: 36 }),
        radio_3: radio('叁', 3, { x: 96, width: 44, height: 36 }),
      },
    ),
    leftGroup: group(
      { width: LEFT, height: 390 },
      { icon1: ring(0), icon2: ring(1), icon3: ring(2), icon4: ring(3), icon5: ring(4), icon6: ring(5), icon7: ring(6), icon8: ring(7) },
    ),
    btn_xiulian: button('修 炼', { main: true, x: LEFT / 2 - 50, y: 176, width: 100, height: 44 }),
    group_down: group({}, {}),
    t1: label('', { x: 16, y: 392, width: LEFT - 32, align: 'center', size: 13, color: 'quiet' }),
    btn_used: button('应 用', { x: LEFT - 112, y: 12, width: 100, height: 36 }),
    btn_ly: button('锁定槽位', { x: 12, y: 414, width: 110, height: 36 }),
    btn_xl: button('返回修炼', { x: 12, y: 414, width: 110, height: 36, visible: false }),
    btn_preview: button('总 览', { x: 130, y: 414, width: 90, height: 36 }),
    btn_rule: button('规 则', { x: LEFT - 102, y: 414, width: 90, height: 36 }),
    bg_side: image('cell', { x: LEFT + 12, width: 848 - LEFT - 12, height: 460, grid: 8 }),
    txt_books: label('战技书', { x: LEFT + 28, y: 16, size: 17, color: 'heading' }),
    scroll: scroller(
      { x: LEFT + 24, y: 48, width: 316, height: 340 },
      { list: list(JuexueStudyRender, { columns: 5, gap: 6, virtual: false }) },
    ),
    txt_link: button('战技兑换', { x: LEFT + 124, y: 406, width: 120, height: 40 }),
  },
);

export class Juexue extends skinned(UIBase, JuexueSkin) {
  _curpage = 1;
  private locks = false;
  /** What was confirmed, whatever is chosen or shown meanwhile. */
  private practised: { page: number; book: number } | null = null;
  /** Of the roulette: how many steps it has made, the last slot, and what the server has said. */
  private index = 0;
  private last = 0;
  private result: { type: number; pos: number } | null = null;

  private get icons() {
    return [this.icon1, this.icon2, this.icon3, this.icon4, this.icon5, this.icon6, this.icon7, this.icon8];
  }
  private slot(pos: number) {
    return this.icons[pos - 1] ?? this.icon1;
  }

  protected override myCreated(): void {
    this.pages.change.on((page) => {
      this._curpage = page;
      for (const icon of this.icons) icon.sel = false;
      this.toInitState1();
      this.showChosen();
    });
    for (const icon of this.icons) {
      icon.on(TP, ({ global }) => {
        if (this.locks) this.toggleLock(icon.data);
        else if (icon.data.id && Capability.mobileUI) icon.img.showTips(global.x, global.y);
      });
    }
    this.list.itemTap.on(({ id }) => !this.locks && this.choose(id));
    this.btn_xiulian.on(TP, () => this.practise());
    this.btn_used.on(TP, () => net.WushuModel.ins().use(ROLE, this._curpage));
    this.btn_ly.on(TP, () => this.flip(true));
    this.btn_xl.on(TP, () => this.flip(false));
    this.btn_rule.on(TP, () => showRules(Text.rules));
    this.btn_preview.on(TP, () => this.leaveFor(UIType.warSkillPreview, new UIData(this._curpage, ROLE)));
    this.txt_link.on(TP, () => this.leaveFor(UIType.warSkillExchange));
  }
  protected override refr(): void {
    this.bindSubject(gd.juexue, gd.bag);
    this.pages.selectedValue = 1;
    for (const role of [1, 2]) net.WushuModel.ins().ask(role);
    this.showMode(false);
    this.toInitState1();
    this.showBagList();
  }
  /** The chosen book stays. */
  protected override conditionsChanged(): void {
    this.toInitState1();
    this.showChosen();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'booksInUse') this.toInitState1();
    if (id === 'bag' || id === 'bookBag') this.showBagList();
    if (OUTCOMES.includes(id)) {
      const { wuShuPracticeBean } = payload as Payload<typeof Wushu, 80008>;
      this.result = { type: OUTCOMES.indexOf(id) + 1, pos: wuShuPracticeBean?.solt ?? 1 };
    }
    if (id === 'studyChosen') this.showChosen();
    if (id === 'bookSlotLocked') this.showLock(payload as JuexueVo);
    if (id === 'bookPage') this.showApplied();
  }

  private showApplied(): void {
    const isApplied = gd.juexue.applied(ROLE) === this._curpage;
    this.btn_used.enabled = !isApplied;
    this.btn_used.label = isApplied ? '已应用' : '应 用';
  }
  private toInitState1(): void {
    this.showApplied();
    const slots = gd.juexue.getJuexueIconList(this._curpage, ROLE);
    for (const slot of slots) this.slot(slot.pos).data = slot;
    const closed = slots.find(({ bool }) => !bool);
    if (closed) this.slot(closed.pos).showConditions();
  }
  private showBagList(): void {
    const books = gd.juexue.getDataFromBag().map(({ itemId, count }) => ({ id: itemId, count }));
    const quality = ({ id }: Book) => cm.item[id]?.[ItemCol.quality] ?? 0;
    books.sort((a, b) => quality(b) - quality(a) || a.id - b.id);
    this.list.items = [...books, ...Array.from({ length: Math.max(0, CELLS - books.length) }, () => ({ id: 0, count: 0 }))];
  }
  private choose(id: number): void {
    gd.juexue.selStudyId = id;
  }
  private showChosen(): void {
    this.showBagList();
    const id = gd.juexue.selStudyId;
    const { cls = 0, lv = 0 } = cm.wushu[id] ?? {};
    const { juexue } = gd;
    const ready = id > 0 && juexue.checkisAllLock(this._curpage, ROLE) && juexue.checkCanXiulian(this._curpage, cls, lv, ROLE);
    this.updateUIEff(this.btn_xiulian, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private leaveFor(window: number, data: UIData | null = null): void {
    uim.show(window, data);
    this.choose(0);
  }

  // Practice

  private practise(): void {
    const { juexue } = gd;
    const [page, id] = [this._curpage, juexue.selStudyId];
    const { cls = 0, lv = 0 } = cm.wushu[id] ?? {};
    if (!id) ncm.err('请先选择战技');
    else if (!juexue.checkisAllLock(page, ROLE)) ncm.err('无空余槽位，请提升转生或解锁战技');
    else if (!juexue.checkCanXiulian(page, cls, lv, ROLE)) ncm.err('已修炼或者修炼槽已锁定，无法修炼该战技');
    else {
      const { text, color } = itemName(id);
      alertDlgManager.showAlert(Lang.getId(Text.sure, Html.str(text, color)), '提示', ['取消', '确认'], (answer) => {
        if (answer.startsWith('AGREE') && this.inView) this.roll({ page, book: id });
      });
    }
  }
  private roll(practised: { page: number; book: number }): void {
    Object.assign(this, { index: 0, last: 0, result: null, practised });
    this.btn_xiulian.enabled = false;
    this.step();
  }
  private ask(): void {
    if (this.practised) net.WushuModel.ins().practise(ROLE, this.practised.page, this.practised.book);
  }
  /** Never the same slot twice in a row. */
  private step(): void {
    const other = 1 + Math.floor(Math.random() * (SLOTS - 1));
    this.last = this.last ? ((this.last - 1 + other) % SLOTS) + 1 : other;
    this.index++;
    const slot = this.slot(this.last);
    const isShown = this.practised?.page === this._curpage;
    slot.sel = isShown;
    if (isShown && slot.data.id) clock.tween(slot.img).to({ scaleX: 1.5, scaleY: 1.5 }, 100).wait(100).to({ scaleX: 1, scaleY: 1 }, 50);
    this.after(STEP, () => {
      slot.sel = false;
      if (this.result) {
        this.end(this.result);
        return;
      }
      // Without a connection it rolls on until somebody hears.
      if (this.index === ASKS && zorlGame.connection.reconnectActivate) this.index--;
      else if (this.index === ASKS) this.ask();
      if (this.index === LAST) this.result = { type: Result.failed, pos: 1 };
      this.step();
    });
  }
  private end({ type, pos }: { type: number; pos: number }): void {
    const slot = this.slot(pos);
    const page = this.practised?.page;
    const isShown = () => this._curpage === page;
    this.practised = this.result = null;
    this.btn_xiulian.enabled = true;
    slot.sel = isShown();
    if (type === Result.replaced && isShown()) {
      slot.img.visible = false;
      this.after(300, () => {
        if (isShown()) CommonUtils.burst('juexue_suilie_eff', this.group_down, slot.x + 38, slot.y + 38);
        this.after(400, () => this.showLearned(pos, isShown()));
      });
    } else if (type === Result.failed)
      this.after(700, () => {
        slot.sel = false;
        this.tell('juexue_fail');
        tellFailure('修炼失败');
      });
    else this.showLearned(pos, isShown());
  }
  /** Another page's slots stay as they are. */
  private showLearned(pos: number, isShown: boolean): void {
    const slot = this.slot(pos);
    const now = gd.juexue.getJuexueIconList(this._curpage, ROLE)[pos - 1];
    if (isShown && now) {
      slot.data = now;
      slot.img.scale.set(1.5);
      clock.tween(slot.img).to({ scaleX: 1, scaleY: 1 }, 300);
    }
    this.tell('juexue_success');
    this.after(1000, () => {
      slot.sel = false;
    });
  }
  private tell(effect: string): void {
    CommonUtils.burst(effect, this.group_down, LEFT / 2, 196);
    this.choose(0);
    this.showBagList();
  }

  // Locks

  private flip(locks: boolean): void {
    clock
      .tween(this.leftGroup)
      .to({ alpha: 0 }, 200)
      .call(() => this.showMode(locks))
      .to({ alpha: 1 }, 200);
  }
  private showMode(locks: boolean): void {
    this.locks = locks;
    this.btn_ly.visible = this.btn_xiulian.visible = !locks;
    this.btn_xl.visible = locks;
    this.t1.text = Lang.getId(locks ? Text.locks : Text.practice);
    for (const icon of this.icons) icon.sel = false;
    this.choose(0);
  }
  private toggleLock({ id, isLock, pos }: JuexueVo): void {
    for (const icon of this.icons) icon.sel = icon.data.pos === pos && id > 0;
    if (id) askOnce(isLock ? Ask.unlock : Ask.lock, () => net.WushuModel.ins().lock(ROLE, this._curpage, pos));
  }
  private showLock(slot: JuexueVo): void {
    this.slot(slot.pos).data = slot;
    if (slot.isLock) this.after(500, () => CommonUtils.burst('juexue_suo_eff', this.group_down, LEFT / 2, 196));
  }
  /** What was agreed to is done, also when the player doesn't wait for it. */
  protected override closed(): void {
    super.closed();
    if (this.index < ASKS) this.ask();
    this.practised = null;
    gd.juexue.selStudyId = 0;
    uim.hide(UIType.warSkillPreview);
    uim.hide(UIType.warSkillExchange);
  }
}
