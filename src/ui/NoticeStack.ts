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
/** The same where one stands alone. */
const READ = 1200;
/** Of a flood only the newest are worth reading. */
const MOST_WAITING = 20;

const AIR = 20;
/** Milliseconds to read a pixel. */
const PACE = 9;
/** A text stands still for so long before it scrolls. */
const PAUSE = 800;

type Said = { notice: Notice; color: Colour; urgent: boolean };

export class NoticeStack extends Box {
  private readonly look: NoticeLook;
  private readonly queue: Said[] = [];
  private newest: Said | undefined;
  /** When it came, on the clock. */
  private since = 0;
  /** The timer until the next text may come; 0 none. */
  private resting = 0;
  /** Those that never show anything at the same time; the one that has waited longest comes first. */
  private readonly turns: Set<NoticeStack>;
  /** Without a width of their own, plates are at most so wide. */
  widest = 900;
  private single = false;

  constructor(look: NoticeLook, turns: Set<NoticeStack> | false = false) {
    super();
    this.look = look;
    this.turns = (turns || new Set<NoticeStack>()).add(this);
    this.touchChildren = false;
  }
  /** There is room for one only, which stands until it was read. */
  get alone(): boolean {
    return this.single;
  }
  set alone(alone: boolean) {
    this.single = alone;
    if (alone) this.leave(1);
  }
  private leave(most: number): void {
    while (this.children.length > most) (this.children[0] as Box).dispose();
  }
  /** An urgent text does not wait for those that came before it, and isn't said twice at a time. */
  say(notice: Notice, color = this.look.color, urgent = false): void {
    if (!notice || (urgent && typeof notice === 'string' && this.tells(notice))) return;
    const { queue } = this;
    const same = urgent ? queue.findIndex((next) => next.notice === notice) : -1;
    if (same >= 0) queue.splice(same, 1);
    const oldest = queue.findIndex((next) => !next.urgent);
    if (queue.length >= MOST_WAITING) queue.splice(Math.max(0, oldest), 1);
    if (urgent) queue.unshift({ notice, color, urgent });
    else queue.push({ notice, color, urgent });
    // Where one stands alone, it makes room for the answer to a tap; what nobody can have read yet comes back.
    if (urgent && this.single && this.resting && this.newest) {
      if (clock.now - this.since < READ / 2) queue.splice(1, 0, this.newest);
      clock.clear(this.resting);
      this.resting = 0;
    }
    this.next();
  }
  /** Whether it can be read already, or soon: what isn't urgent may wait for long. */
  private tells(notice: string): boolean {
    return this.queue.some((next) => next.urgent && next.notice === notice) || (this.children as Box[]).some(({ name }) => name === notice);
  }
  private next(): void {
    const { look, children, queue, turns } = this;
    const most = this.single ? 1 : look.most;
    if (this.resting || (look.waits && children.length >= most)) return;
    if ([...turns].some((other) => other !== this && other.children.length)) return;
    const first = queue.shift();
    if (!first) return;
    turns.delete(this);
    turns.add(this);
    this.newest = first;
    this.since = clock.now;
    this.leave(most - 1);
    for (const older of children) older.y -= look.pitch;
    const ms = this.show(first.notice, first.color);
    if (!look.waits) this.rest(!this.single ? REST : ms > look.stay ? ms : READ);
  }
  private rest(ms: number): void {
    this.resting = clock.after(ms, () => {
      this.resting = 0;
      this.next();
    });
  }
  private show(notice: Notice, color: Colour): number {
    const { line, ms } = this.line(notice, color);
    const end = () => {
      line.dispose();
      for (const stack of [...this.turns]) stack.next();
    };
    if (typeof notice === 'string') line.name = notice;
    this.addChild(line).scale.set(1.3);
    clock.tween(line).to({ scaleX: 0.95, scaleY: 0.95 }, 100).to({ scaleX: 1, scaleY: 1 }, 80).wait(ms).to({ alpha: 0 }, FADE).call(end);
    return ms;
  }
  /** A text on its plate, with its middle at its place, and for how long it stands. */
  private line(notice: Notice, color: Colour): { line: Box; ms: number } {
    const { plate, size, height, width = 0, stay } = this.look;
    const written = typeof notice === 'string' ? { markup: notice } : { textFlow: notice.runs };
    const text = assign(new Label(), { size, color, ...written, height, valign: 'middle' });
    const wide = width || Math.min(text.textWidth + 4 * AIR, this.widest);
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
