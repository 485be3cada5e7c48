// Letters: a list of them beside the chosen one, with what lies in it. Mail counts money apart.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { costIcon } from '../../controls/costIcon.ts';
import { type Letter, LetterKind, LetterState } from '../../data/EmailData.ts';
import { MailItemGridData } from '../../data/items/GridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Collection } from '../../kit/collection.ts';
import type { Group } from '../../kit/group.ts';
import type { Label } from '../../kit/label.ts';
import type { List } from '../../kit/list.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { FilterUtil } from '../../utils/FilterUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const DAY = 86_400;
function ago(time: number): string {
  const seconds = Math.max(0, DateUtil.serverNow() / 1000 - time);
  const [days, hours, minutes] = [DAY, 3600, 60].map((unit) => Math.floor(seconds / unit));
  return (days && `${days}天前`) || (hours && `${hours}小时前`) || (minutes && `${minutes}分钟前`) || '刚刚';
}

const ROW = { width: 268, height: 58 };
const EmailItemRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_state: image('envelope', { x: 12, y: 13, width: 32, height: 32 }),
  txt_title: label('', { x: 56, y: 10, width: 190 }),
  txt_time: label('', { x: 56, y: 34, width: 120, size: 13, color: 'quiet' }),
  txt_full: label('', { x: 176, y: 34, width: 80, size: 13, align: 'right' }),
});
export class EmailItemRender extends skinned(Renderer<Letter>, EmailItemRenderSkin) {
  protected override dataChanged(): void {
    const { title, time, items, state } = this.data;
    const waits = gd.email.waits(this.data);
    this.txt_title.text = title;
    this.txt_title.color = waits ? 'heading' : 'quiet';
    this.img_state.alpha = waits ? 1 : 0.4;
    this.txt_time.text = ago(time);
    this.txt_full.text = items ? (state === LetterState.taken ? '已领取' : '有附件') : '';
    this.txt_full.color = state === LetterState.taken ? 'quiet' : 'good';
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
export class BaoDianItemRender extends EmailItemRender {}

class MailCell extends BagEquipRender {
  protected override dataChanged(): void {
    super.dataChanged();
    const { showGray = false, getShow = false } = (this.data ?? {}) as Partial<MailItemGridData>;
    this.mainGroup.filters = showGray ? [FilterUtil.FILTER_GRAY()] : null;
    this.write('taken', getShow ? '已领' : '', { y: 20, width: 60, align: 'center', color: 'good' });
  }
}

const RIGHT = { x: 292, width: 556 };
const reading = {
  bg_letter: image('cell', { ...RIGHT, height: 460, grid: 8 }),
  txt_title: label('', { x: 312, y: 16, width: 516, align: 'center', size: 19, bold: true, color: 'heading' }),
  txt_from: label('', { x: 312, y: 44, width: 516, align: 'center', size: 13, color: 'quiet' }),
  scro_text: scroller({ x: 316, y: 74, width: 512, height: 168 }, { txt_desc: label('', { width: 496, lineHeight: 26 }) }),
};
const cells = list<MailItemGridData | undefined>(MailCell as never, { columns: Number.POSITIVE_INFINITY, gap: 8, empty: '' });
/** Both buttons of a letter, or without a gift the one that throws it away, in the middle. */
const [LEFT_BUTTON, MIDDLE_BUTTON, RIGHT_BUTTON] = [430, 510, 590];

abstract class LetterPage extends UIBase {
  declare readonly uilist: List<Letter>;
  declare readonly itemList: List<MailItemGridData>;
  declare readonly grp_letter: Group;
  declare readonly txt_title: Label;
  declare readonly txt_from: Label;
  declare readonly txt_desc: Label;
  protected abstract readonly kind: number;
  /** The letter that is open. */
  protected open: Letter | undefined;
  protected readonly attachments = new Collection<MailItemGridData>([]);

  protected override myCreated(): void {
    this.itemList.items = this.attachments;
    this.txt_desc.link.on((link) => Logic.checkLinkOpen(link));
    this.uilist.itemTap.on((letter) => this.onSelect(letter));
  }
  protected override refr(): void {
    this.bindSubject(gd.email);
    this.load();
  }
  override update(id: Note): void {
    if (id === 'letters') this.load();
  }
  /** The open letter stays open; when it is gone, the first one opens. */
  private load(): void {
    const all = gd.email.lettersOf(this.kind);
    this.uilist.items = all;
    const at = Math.max(
      0,
      all.findIndex(({ id }) => this.open?.id.equals(id)),
    );
    this.uilist.selectedIndex = all.length ? at : -1;
    this.onSelect(all[at]);
  }
  protected onSelect(letter: Letter | undefined): void {
    this.open = letter;
    this.grp_letter.visible = !!letter;
    this.txt_title.text = letter?.title ?? '';
    this.txt_from.text = letter ? `${letter.sender || '系统'}　${ago(letter.time)}` : '';
    this.txt_desc.markup = letter?.text ?? '';
    this.showRewards(letter?.items ?? '');
    if (letter?.state === LetterState.unread) net.EmailModel.ins().read(letter.id);
  }
  protected showRewards(items: string): void {
    const taken = !!this.open?.items && this.open.state === LetterState.taken;
    const cells = pairs(items).flatMap(([itemId, count]) => {
      if (this.counts(itemId, count)) return [];
      const cell = assign(new MailItemGridData(), { itemId, count, config: cm.item[itemId] });
      return assign(cell, { getShow: taken, showGray: taken });
    });
    this.attachments.replaceAll(cells);
  }
  /** True for what is told in another way than by a cell. */
  protected counts(_itemId: number, _count: number): boolean {
    return false;
  }
  protected get isFull(): boolean {
    return !!this.open?.items && this.open.state !== LetterState.taken;
  }
}

/** Which items each total counts, and the picture before it. */
const MONEY = { txt_bi1: [20, 41], txt_bi2: [1, 499], txt_bi3: [2, 6] } as const;
const FIRST_TOTAL = 350;
const total = (x: number) => label('', { x, y: 262, width: 110 });
const EmailSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 280, height: 408 }, { uilist: list<Letter>(EmailItemRender, { gap: 4, empty: '暂无邮件' }) }),
    btn_getAll: button('一键领取', { main: true, free: true, x: 0, y: 418, width: 130 }),
    btn_deleteAll: button('删除已读', { x: 138, y: 418, width: 130 }),
    ...reading,
    grp_letter: group(
      {},
      {
        icons: group({}, {}),
        txt_bi1: total(350),
        txt_bi2: total(510),
        txt_bi3: total(670),
        scro_items: scroller({ x: 316, y: 300, width: 512, height: 72, horizontal: true, vertical: false }, { itemList: cells }),
        btn_get: button('领 取', { x: LEFT_BUTTON, y: 400 }),
        btn_delete: button('删 除', { x: RIGHT_BUTTON, y: 400 }),
      },
    ),
  },
);
export class Email extends skinned(LetterPage, EmailSkin) {
  protected readonly kind = LetterKind.mail;
  private readonly totals = { txt_bi1: 0, txt_bi2: 0, txt_bi3: 0 };

  protected override myCreated(): void {
    super.myCreated();
    for (const [name, [itemId]] of Object.entries(MONEY)) {
      const icon = this.icons.addChild(costIcon(itemId));
      icon.position.set(this[name as keyof typeof MONEY].x - 28, 263);
    }
    this.btn_get.on(TP, () => this.open && net.EmailModel.ins().take([this.open.id]));
    this.btn_delete.on(TP, () => this.open && net.EmailModel.ins().throwAway([this.open.id]));
    this.btn_getAll.on(TP, () => net.EmailModel.ins().take(this.full));
    this.btn_deleteAll.on(TP, () => net.EmailModel.ins().throwAway(this.done));
  }
  private idsOf(fits: (letter: Letter) => boolean): Long[] {
    return gd.email
      .lettersOf(this.kind)
      .filter(fits)
      .map(({ id }) => id);
  }
  /** Those with gifts that wait. */
  private get full(): Long[] {
    return this.idsOf(({ items, state }) => !!items && state !== LetterState.taken);
  }
  /** Those that nobody needs any more. */
  private get done(): Long[] {
    return this.idsOf((letter) => !gd.email.waits(letter));
  }
  protected override onSelect(letter: Letter | undefined): void {
    super.onSelect(letter);
    this.btn_getAll.enabled = this.full.length > 0;
    this.btn_deleteAll.enabled = this.done.length > 0;
    this.btn_get.visible = !!letter?.items;
    this.btn_delete.x = letter?.items ? RIGHT_BUTTON : MIDDLE_BUTTON;
    this.btn_get.enabled = this.isFull;
    this.btn_get.label = letter?.state === LetterState.taken && letter.items ? '已领取' : '领 取';
    this.btn_delete.enabled = !this.isFull;
  }
  override showRewards(items: string): void {
    assign(this.totals, { txt_bi1: 0, txt_bi2: 0, txt_bi3: 0 });
    super.showRewards(items);
    let x = FIRST_TOTAL;
    for (const [at, name] of (Object.keys(MONEY) as (keyof typeof MONEY)[]).entries()) {
      const icon = this.icons.children[at];
      this[name].visible = this.totals[name] > 0;
      this[name].text = this.totals[name];
      if (icon) assign(icon, { visible: this[name].visible, x: x - 28 });
      this[name].x = x;
      if (this[name].visible) x += 160;
    }
  }
  protected override counts(itemId: number, count: number): boolean {
    const name = (Object.keys(MONEY) as (keyof typeof MONEY)[]).find((one) => (MONEY[one] as readonly number[]).includes(itemId));
    if (name) this.totals[name] += count;
    return !!name;
  }
}

const BaoDianSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 280, height: 446 }, { uilist: list<Letter>(BaoDianItemRender, { gap: 4, empty: '暂无宝典' }) }),
    ...reading,
    grp_letter: group(
      {},
      {
        txt_gift: label('附赠物品', { x: 316, y: 262, color: 'caption' }),
        scro_items: scroller({ x: 316, y: 300, width: 512, height: 72, horizontal: true, vertical: false }, { itemList: cells }),
        btn_get0: button('领 取', { main: true, free: true, x: LEFT_BUTTON, y: 400 }),
        btn_delete0: button('删 除', { x: RIGHT_BUTTON, y: 400 }),
      },
    ),
  },
);
export class BaoDian extends skinned(LetterPage, BaoDianSkin) {
  protected readonly kind = LetterKind.manual;

  protected override myCreated(): void {
    super.myCreated();
    for (const part of [this.btn_get0, this.btn_delete0]) part.on(TP, () => this.act(part === this.btn_get0));
  }
  private act(takes: boolean): void {
    if (!this.open) return;
    if (takes) net.EmailModel.ins().take([this.open.id]);
    else net.EmailModel.ins().throwAway([this.open.id]);
  }
  protected override onSelect(letter: Letter | undefined): void {
    super.onSelect(letter);
    this.txt_gift.visible = this.btn_get0.visible = !!letter?.items;
    this.btn_delete0.x = letter?.items ? RIGHT_BUTTON : MIDDLE_BUTTON;
    this.btn_get0.enabled = this.isFull;
    this.btn_delete0.enabled = !this.isFull;
  }
}
