// The handbook for newcomers as it lies open: two pages at a time, and the rows that lead to them.
import { Folding, foldingSkin } from '../../controls/Folding.ts';
import { runsOf } from '../../engine/text.ts';
import { cm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { HandbookRow } from '../../tables/welfare.ts';

/** What can be read at once; `from` counts the pages of the entry before it. */
export type Spread = { row: HandbookRow; from: number; of: number; pages: string[] };
export type Menu = { name: string; parts: Spread[]; open(part: Spread): void };

export const wholeBook = (): Spread[] =>
  Object.values(cm.newerBook).flatMap((row) => {
    const pages = row?.pages.split('@') ?? [];
    return pages.flatMap((_, from) => (row && from % 2 === 0 ? [{ row, from, of: pages.length, pages: pages.slice(from, from + 2) }] : []));
  });
/** An entry is found by its names, and each of its pages by what it says. */
export const tells = ({ row, from, pages }: Spread, words: string): boolean => {
  const names = from ? [] : [row.title, row.menu, row.sub];
  const texts = pages.map((page) =>
    runsOf(page)
      .map(({ text }) => text)
      .join(''),
  );
  return [...names, ...texts].some((text) => text.toLowerCase().includes(words.toLowerCase()));
};

const TAB = { width: 96, height: 34 };
export class NewerBookTitleItem extends skinned(
  Renderer<string>,
  skin(TAB, { bg: image('subtab', { ...TAB, grid: 8 }), txt: label('', { ...TAB, align: 'center', valign: 'middle' }) }),
) {
  protected override dataChanged(): void {
    this.txt.text = this.data;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}

const WIDTH = 192;
const ROW = { width: WIDTH, height: 38 };
class NewerBookMenuSub extends skinned(
  Renderer<Spread>,
  skin(ROW, { bg: image('cell', { ...ROW, grid: 8 }), txt: label('', { x: 28, width: WIDTH - 36, height: 38, valign: 'middle' }) }),
) {
  protected override dataChanged(): void {
    this.txt.text = this.data.row.sub;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
export class NewerBookMenuTitle extends skinned(Folding<Menu, Spread>, foldingSkin(NewerBookMenuSub, WIDTH)) {
  protected override createChildren(): void {
    super.createChildren();
    this.rows.itemTap.on((part) => this.data.open(part));
  }
  protected override dataChanged(): void {
    this.header.label = this.data.name;
    this.rows.items = this.data.parts;
  }
  /** Unfolds when what is read belongs here. */
  mark({ row }: Spread): void {
    this.rows.selectedIndex = this.data.parts.findIndex((part) => part.row === row);
    if (this.rows.selectedIndex >= 0) this.open = true;
  }
}
