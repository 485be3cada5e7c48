// The player has risen: buttons that are new on the main screen introduce themselves.
import { TP } from '../engine/touch.ts';
import { gd } from '../globals.ts';
import { button, group, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { RoundButton } from './line/RoundButton.ts';
import { tellNews } from './news.ts';
import { place } from './places.ts';

export type NewButton = { picture: string; text: string; open: () => void };
const STAYS = 8000;
const MOST = 4;
const PITCH = 58;

const NewButtonsSkin = skin(
  { width: 260, height: 92 },
  {
    bg: image('glass', { width: 260, height: 92, grid: 8, touchEnabled: true }),
    txt_title: label('', { y: 6, width: 260, align: 'center', size: 14, bold: true, color: 0xf7d187 }),
    row: group({ y: 28, columns: Number.POSITIVE_INFINITY, gap: PITCH - 42 }, {}),
    btn_close: button('', { x: 230, y: 2, width: 28, height: 28, up: 'btn-close' }),
  },
);
class NewButtons extends skinned(UIBase, NewButtonsSkin) {
  buttons: readonly NewButton[] = [];

  protected override myCreated(): void {
    const { length } = this.buttons;
    this.txt_title.text = length > MOST ? `${length}项新功能开启` : '新功能开启';
    for (const { picture, text, open } of this.buttons.slice(0, MOST)) {
      const made = Object.assign(new RoundButton(), { width: 42, height: 42, up: picture, text });
      made.on(TP, () => {
        this.dispose();
        open();
      });
      this.row.addChild(made);
    }
    this.row.arrange();
    this.row.x = (this.width - this.row.contentWidth) / 2;
    this.btn_close.on(TP, () => this.dispose());
    this.after(STAYS, () => this.dispose());
  }
  override onResize(): void {
    this.position.copyFrom(place('news'));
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
export function announce(host: UIBase, buttons: readonly NewButton[]): void {
  if (!buttons.length) return;
  tellNews(() => {
    if (host.destroyed) return null;
    const card = host.addChild(Object.assign(new NewButtons(), { buttons }));
    card.show();
    return card;
  });
}
