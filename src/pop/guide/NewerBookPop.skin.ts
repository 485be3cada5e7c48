import { button, image, input, label, list, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { type Menu, NewerBookMenuTitle, NewerBookTitleItem } from './newerBook.ts';

const INK = 0x3b2412;
const BOOK = { x: 228, y: 100, width: 636, height: 370 };
const text = (x: number) => label('', { x: BOOK.x + x, y: 168, width: 254, height: 240, size: 18, lineHeight: 32, color: INK, stroke: 0 });
const number = (x: number) => label('', { x: BOOK.x + x, y: 424, width: 254, size: 13, align: 'center', color: 0x7a5a36, stroke: 0 });
export const NewerBookPopSkin = popSkin(
  { title: '新手宝典' },
  {
    list_title: list<string>(NewerBookTitleItem, { x: 16, y: 54, columns: Number.POSITIVE_INFINITY, gap: 4 }),
    txt_search: input({ x: 628, y: 54, width: 150, height: 34, limit: 12, prompt: '搜索内容' }),
    btn_search: button('搜 索', { x: 786, y: 54, width: 78, height: 34 }),
    scro_menu: scroller(
      { x: 16, y: 100, width: 204, height: 412 },
      { list_menu: list<Menu>(NewerBookMenuTitle, { gap: 6, virtual: false }) },
    ),
    img_book: image('handbook', BOOK),
    txt_name: label('', { x: BOOK.x + 36, y: 126, width: 254, size: 20, bold: true, color: 0x7a1c14, stroke: 0 }),
    txt_page0: text(36),
    txt_page1: text(346),
    txt_number0: number(36),
    txt_number1: number(346),
    btn_up: button('上一页', { x: BOOK.x + 120, y: 478, width: 110, height: 34 }),
    btn_down: button('下一页', { main: true, x: BOOK.x + 406, y: 478, width: 110, height: 34 }),
  },
);
