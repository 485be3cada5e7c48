// Counts down to the war of gods and demons, and says when it has begun.
import { untilGodsWar } from '../../data/battlefields.ts';
import type { Note } from '../../data/notifications.ts';
import { GlyphText } from '../../engine/glyphs.ts';
import { clock, gd, ncm } from '../../globals.ts';
import { BANNER } from '../../homeui/places.ts';
import { image, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';

const BATTLEFIELD = 88;
const BEGUN = 2000;
const SIZE = { width: 284, height: 56 };

const ShenMoTimeSkin = skin(SIZE, {
  img_wait: image('shenmo_wait', { x: 0, y: 4 }),
  img_begun: image('shenmo_begun', { x: 34, y: 4 }),
  txt_count: partOf(GlyphText)({ x: 222, y: 8, font: 'shenmo_' }),
});
export class ShenMoTime extends skinned(UIBase, ShenMoTimeSkin) {
  static readonly traits = { isPrompt: true } as const;
  private left = 0;
  private timer = 0;
  private closing = 0;

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.showTime();
  }
  override update(id: Note): void {
    if (id === 'godsWarCountdown') this.showTime();
    // Elsewhere nobody waits for it.
    if (id === 'mapEntered' && gd.map.config?.cls !== BATTLEFIELD) this.closeUI();
  }
  private showTime(): void {
    const left = untilGodsWar();
    clock.clear(this.timer);
    clock.clear(this.closing);
    this.img_begun.visible = false;
    if (!left) {
      this.closeUI();
      return;
    }
    this.img_wait.visible = this.txt_count.visible = true;
    this.left = left;
    this.timer = this.every(1000, () => this.count());
    this.count();
  }
  private count(): void {
    if (this.left >= 0) {
      this.txt_count.text = String(this.left--);
      return;
    }
    clock.clear(this.timer);
    this.img_wait.visible = this.txt_count.visible = false;
    this.img_begun.visible = true;
    this.closing = this.after(BEGUN, () => this.closeUI());
  }
  override onResize(): void {
    this.scale.set(BANNER.width / SIZE.width);
    ncm.stands(this);
  }
}
