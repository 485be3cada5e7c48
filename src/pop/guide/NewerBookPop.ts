// The handbook for newcomers: an open book with titles above, a menu beside it, and a search.
import { TP } from '../../engine/touch.ts';
import { ncm } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { Logic } from '../../utils/Logic.ts';
import { NewerBookPopSkin } from './NewerBookPop.skin.ts';
import { type Menu, type NewerBookMenuTitle, type Spread, tells, wholeBook } from './newerBook.ts';

export class NewerBookPop extends skinned(PopCommon, NewerBookPopSkin) {
  private readonly book = wholeBook();
  /** What lies open. */
  private at = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.list_title.itemTap.on((title) => this.onSelectTab(title));
    this.btn_up.on(TP, () => this.turnTo(this.at - 1));
    this.btn_down.on(TP, () => this.turnTo(this.at + 1));
    this.btn_search.on(TP, () => this.onTouchSearch());
    for (const page of [this.txt_page0, this.txt_page1]) page.link.on((link) => Logic.checkLinkOpen(link));
  }
  protected override refr(): void {
    super.refr();
    this.list_title.items = [...new Set(this.book.map(({ row }) => row.title))];
    this.turnTo(this.at);
  }
  private onSelectTab(title: string): void {
    this.turnTo(this.book.findIndex(({ row }) => row.title === title));
  }
  private onTouchSearch(): void {
    const words = this.txt_search.text.trim();
    if (!words) {
      this.txt_search.focus();
      return;
    }
    // What lies open comes last: each further tap leads on.
    const order = [...this.book.keys()].map((i) => (this.at + 1 + i) % this.book.length);
    const found = order.find((at) => tells(this.book[at] as Spread, words));
    if (found === undefined) ncm.err('没有找到相关内容');
    else this.turnTo(found);
  }
  private turnTo(at: number): void {
    const open = this.book[at];
    if (!open) return;
    this.at = at;
    const { row, from, of, pages } = open;
    this.showMenu(open);
    this.txt_name.text = row.sub;
    for (const [i, text, number] of [
      [0, this.txt_page0, this.txt_number0],
      [1, this.txt_page1, this.txt_number1],
    ] as const) {
      text.markup = pages[i] ?? '';
      number.text = pages[i] === undefined ? '' : `${from + i + 1} / ${of}`;
    }
    this.btn_up.enabled = at > 0;
    this.btn_down.enabled = at < this.book.length - 1;
  }
  private showMenu(open: Spread): void {
    this.list_title.selectedIndex = this.list_title.items.source.indexOf(open.row.title);
    const parts = this.book.filter(({ row, from }) => row.title === open.row.title && !from);
    const names = [...new Set(parts.map(({ row }) => row.menu))];
    if (this.list_menu.items.source.map(({ name }) => name).join() !== names.join())
      this.list_menu.items = names.map(
        (name): Menu => ({
          name,
          parts: parts.filter(({ row }) => row.menu === name),
          open: (part) => this.turnTo(this.book.indexOf(part)),
        }),
      );
    for (const i of names.keys()) (this.list_menu.row(i) as NewerBookMenuTitle).mark(open);
  }
}
