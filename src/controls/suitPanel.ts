// A small window over a page that tells what a whole set gives: a title, and as high as its text. A tap on it closes it.
import type { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import type { Group } from '../kit/group.ts';
import type { Image } from '../kit/image.ts';
import type { Label } from '../kit/label.ts';
import { button, group, image, label } from '../kit/skin.ts';

const [WIDTH, TOP, FOOT] = [400, 56, 20];
const PAGE_HEIGHT = 460;

export const suitPanel = (x: number) =>
  group(
    { x, width: WIDTH, visible: false, touchEnabled: true },
    {
      bg_suit: image('panel', { width: WIDTH, grid: 48 }),
      bg_title: image('panel-title', { x: 8, y: 8, width: WIDTH - 16, height: 36 }),
      txt_title: label('', { x: 48, y: 14, width: WIDTH - 96, align: 'center', size: 18, bold: true, color: 'heading' }),
      btn_closeSuit: button('', { x: WIDTH - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
      txt_suit: label('', { x: 24, y: TOP, width: WIDTH - 48, size: 15, lineHeight: 23 }),
    },
  );
type SuitPanel = { grp_suit: Group; bg_suit: Image; txt_title: Label; txt_suit: Label };
/** That button shows it, as `tell` fills it, and puts it away again. */
export function opensSuit({ grp_suit }: SuitPanel, button: Box, tell: () => void): void {
  const close = () => {
    grp_suit.visible = false;
  };
  button.on(TP, () => (grp_suit.visible ? close() : tell()));
  grp_suit.on(TP, close);
}
export function showSuit({ grp_suit, bg_suit, txt_title, txt_suit }: SuitPanel, title: string, markup: string): void {
  txt_title.text = title;
  txt_suit.markup = markup;
  grp_suit.height = bg_suit.height = TOP + Math.ceil(txt_suit.textHeight) + FOOT;
  grp_suit.y = Math.max(0, (PAGE_HEIGHT - grp_suit.height) >> 1);
  grp_suit.visible = true;
}
