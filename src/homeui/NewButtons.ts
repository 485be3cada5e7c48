// The player has risen: buttons that are new on the main screen introduce themselves.
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { gd } from '../globals.ts';
import { group, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { UIBase } from '../ui/UIBase.ts';
import { RoundButton } from './line/RoundButton.ts';
import { announce, closeNews, NEWS, NewsBase } from './NewsCard.ts';

export type NewButton = { picture: string; text: string; open: () => void };
const MOST = 4;
const PITCH = 58;

const NewButtonsSkin = skin(NEWS, {
  bg: image('glass', { ...NEWS, grid: 8, touchEnabled: true }),
  txt_title: label('', { y: 6, width: 260, align: 'center', size: 14, bold: true, color: 'heading' }),
  row: group({ y: 28, columns: Number.POSITIVE_INFINITY, gap: PITCH - 42 }, {}),
  btn_close: closeNews(),
});
class NewButtons extends skinned(NewsBase, NewButtonsSkin) {
  protected override readonly lasts = 8000;
  buttons: readonly NewButton[] = [];

  protected override myCreated(): void {
    super.myCreated();
    const { length } = this.buttons;
    this.txt_title.text = length > MOST ? `${length}项新功能开启` : '新功能开启';
    for (const { picture, text, open } of this.buttons.slice(0, MOST)) {
      const made = assign(new RoundButton(), { width: 42, height: 42, up: picture, text });
      made.on(TP, () => {
        this.putAway();
        open();
      });
      this.row.addChild(made);
    }
    this.row.arrange();
    this.row.x = (this.width - this.row.contentWidth) / 2;
  }
}

/** Hears of the player's level: whoever enters with it has seen the buttons before. */
export class Growth {
  private level = 0;
  /** Whether it has risen since it was last asked. */
  rose(): boolean {
    const before = this.level;
    this.level = gd.player.level;
    return before > 0 && this.level > before;
  }
}
export function introduce(host: UIBase, buttons: readonly NewButton[]): void {
  if (buttons.length) announce(host, () => assign(new NewButtons(), { buttons }));
}
