// The lines that float up when the companion's attributes rise, one list after the other.
import type { AttributeMsg } from '../data/attributeGains.ts';
import { SettingId } from '../data/settings.ts';
import { clock, gd, ncm } from '../globals.ts';

/** How long a list has the screen to itself. */
const SHOWN = 1500;

export class AttributeRune {
  /** At most two lists wait; what comes while both places are taken is not shown. */
  private readonly msgStack: (readonly AttributeMsg[])[] = [];
  private timer = 0;

  checkShowAttribute(lines: readonly AttributeMsg[]): void {
    if (gd.player.getSetState(SettingId.hideGains)) return;
    if (this.msgStack.length < 2) this.msgStack.push(lines);
    if (!this.timer) this.showNext();
  }
  private showNext(): void {
    const lines = this.msgStack.shift();
    this.timer = lines ? clock.after(SHOWN, () => this.showNext()) : 0;
    if (lines) ncm.mention(lines.map(({ name, text }) => `英雄 ${name} ${text}`));
  }
}
