// Short texts one above the other: the newest pops up at the bottom, the older ones move up and fade away.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import type { Run } from '../engine/text.ts';
import { clock } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { loopEffect } from './loopEffect.ts';

export type NoticeLook = {
  /** So many stand at once. More push the oldest out, or wait until there is room. */
  most: number;
  waits?: boolean;
  /** Milliseconds until a text fades. */
  stay: number;
  /** From one to the next. */
  pitch: number;
  size: number;
  color: Colour;
  /** The picture behind a text, and its size. A longer text scrolls through it; without a width it grows with the text. */
  plate: string;
  width?: number;
  height: number;
  /** Milliseconds for a long text to leave its plate, and again to come back; else it takes the time that reading does. */
  lap?: number;
  /** An animation around the plate. */
  effect?: string;
};
/** Text with font tags, or runs with whatever lies over them. */
export type Notice = string | { runs: Run[]; lay: (text: Label) => Box };

const FADE = 500;
/** Between two texts that push others out: so each can be read. */
const REST = 250;
/** Of a flood only the newest are worth reading. */
const MOST_WAITING = 20;

const AIR = 20;
const WIDEST = 900;
/** Milliseconds to read a pixel. */
const PACE = 9;
/** A text stands still for so long before it scrolls. */
const PAUSE = 800;

export class NoticeStack extends Box {
  private readonly look: NoticeLook;
  private readonly queue: { notice: Notice; color: Colour }[] = [];
  private resting = false;

  constructor(look: NoticeLook) {
    super();
    this.look = look;
    this.touchChildren = false;
  }
  /** An urgent text does not wait for those that came before it, and isn't said twice at a time. */
  say(notice: Notice, color = this.look.color, urgent = false): void {
    if (!notice || (urgent && typeof notice === 'string' && this.tells(notice))) return;
    if (this.queue.length >= MOST_WAITING) this.queue.shift();
    if (urgent) this.queue.unshift({ notice, color });
    else this.queue.push({ notice, color });
    this.next();
  }
  /** Whether it can be read already, or soon. */
  private tells(notice: string): boolean {
    return this.queue.some((next) => next.notice === notice) || (this.children as Box[]).some(({ name }) => name === notice);
  }
  private next(): void {
    const { look, children, queue } = this;
    if (this.resting || (look.waits && children.length >= look.most)) return;
    const first = queue.shift();
    if (!first) return;
    if (children.length >= look.most) (children[0] as Box).dispose();
    for (const older of children) older.y -= look.pitch;
    this.show(first.notice, first.color);
    if (!look.waits) this.rest();
  }
  private rest(): void {
    this.resting = true;
    clock.after(REST, () => {
      this.resting = false;
      this.next();
    });
  }
  private show(notice: Notice, color: Colour): void {
    const { line, ms } = this.line(notice, color);
    const end = () => {
      line.dispose();
      this.next();
    };
    if (typeof notice === 'string') line.name = notice;
    this.addChild(line).scale.set(1.3);
    clock.tween(line).to({ scaleX: 0.95, scaleY: 0.95 }, 100).to({ scaleX: 1, scaleY: 1 }, 80).wait(ms).to({ alpha: 0 }, FADE).call(end);
  }
  /** A text on its plate, with its middle at its place, and for how long it stands. */
  private line(notice: Notice, color: Colour): { line: Box; ms: number } {
    const { plate, size, height, width = 0, stay } = this.look;
    const written = typeof notice === 'string' ? { markup: notice } : { textFlow: notice.runs };
    const text = assign(new Label(), { size, color, ...written, height, valign: 'middle' });
    const wide = width || Math.min(text.textWidth + 4 * AIR, WIDEST);
    const ground = assign(new Image(), { source: plate, width: wide, height });
    const window = assign(new Box(), { x: AIR, width: wide - 2 * AIR, height });
    const line = new Box();
    line.pivot.set(wide / 2, height / 2);
    line.addChild(ground, window);
    window.addChild(text);
    if (typeof notice !== 'string') text.addChild(notice.lay(text));
    loopEffect(line, this.look.effect ?? '', !!this.look.effect, -30, -37);
    const free = window.width - text.textWidth;
    if (free >= 0) {
      text.x = free / 2;
      return { line, ms: stay };
    }
    window.crop((g) => g.rect(0, 0, window.width, height));
    const lap = this.look.lap ?? text.textWidth * PACE;
    const back = () => {
      text.x = text.textWidth;
    };
    clock.tween(text).wait(PAUSE).to({ x: -text.textWidth }, lap).call(back).to({ x: 0 }, lap).loop();
    return { line, ms: Math.max(stay, PAUSE + lap) };
  }
}
