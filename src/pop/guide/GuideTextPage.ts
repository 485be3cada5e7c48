// Text with item cells between its words, and below it figures.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { Group } from '../../kit/group.ts';
import { Label } from '../../kit/label.ts';
import { group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GuidePageRow } from '../../tables/welfare.ts';
import { splitNum } from '../../utils/packed.ts';
import { GuidBothlItem } from './figures.ts';
import { GuidePage } from './GuidePage.ts';

const LINE = 60;
const EMPTY_LINE = 20;
const WIDTH = 808;
const ITEM = /itemId:(\d+)/;

export const GuideTextPageSkin = skin(
  { width: 848, height: 418 },
  {
    bg: image('cell', { width: 848, height: 418, grid: 8 }),
    scro: scroller(
      { x: 20, y: 16, width: WIDTH + 16, height: 386 },
      {
        group_all: group(
          { columns: 1, gap: 8 },
          {
            txt_desc: label('', { width: WIDTH, lineHeight: 28 }),
            group_text: group({ columns: 1 }, {}),
            list_model: list<number>(GuidBothlItem, { columns: 2, gap: 16, virtual: false }),
          },
        ),
      },
    ),
  },
);
export class GuideTextPage extends skinned(GuidePage, GuideTextPageSkin) {
  /** Below the text; only where items stand in it. */
  protected readonly hasFigures: boolean = false;

  protected draw({ text = '', range = 0, show }: GuidePageRow): void {
    for (const row of [...this.group_text.children]) row.destroy({ children: true });
    const pieces = text.split(ITEM);
    const hasItems = pieces.length > 1;
    this.txt_desc.visible = !hasItems;
    this.txt_desc.markup = hasItems ? '' : text;
    this.group_text.visible = hasItems;
    this.group_text.gap = range;
    if (hasItems) this.layOut(pieces);
    this.list_model.items = hasItems && this.hasFigures ? splitNum(show, '&') : [];
    this.list_model.visible = this.list_model.items.length > 0;
    this.group_all.arrange();
  }
  /** Texts and item numbers by turns. */
  private layOut(pieces: readonly string[]): void {
    let row: Group | null = null;
    const add = (part: Label | BagEquipRender) => {
      row ??= this.addRow();
      row.addChild(part);
      row.arrange();
    };
    for (const [at, piece] of pieces.entries()) {
      if (at % 2) {
        const cell = new BagEquipRender();
        add(cell);
        cell.data = GridFactory.createItemGridVo(Number(piece), undefined, 1);
        continue;
      }
      if (!piece) continue;
      let wasEmpty = false;
      for (const [line, markup] of piece.split('<br>').entries()) {
        // Words go on beside the item before them, everything else begins a line.
        if (line > 0 || at === 0) row = null;
        if (markup) add(assign(new Label(), { height: LINE, valign: 'middle', style: 46, markup }));
        else if (wasEmpty) row = this.addRow(EMPTY_LINE);
        wasEmpty = !markup;
      }
    }
    this.group_text.arrange();
  }
  private addRow(height = 0): Group {
    const row = assign(new Group(), { columns: Number.POSITIVE_INFINITY, gap: 6 });
    if (height) row.height = height;
    return this.group_text.addChild(row);
  }
}
export class GuideBothPage extends GuideTextPage {
  protected override readonly hasFigures = true;
}
