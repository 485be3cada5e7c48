// Short texts one above the other: the newest pops up at the bottom, the older ones move up and fade away.
import type { Container } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import type { Run } from '../engine/text.ts';
import { clock } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { loopEffect } from './loopEffect.ts';
import { isFree, queueUp, type Turn } from './turns.ts';

export type NoticeLook = {
  /** So many stand at once. More push the oldest out, or wait until there is room. */
  most: number;
  waits?: boolean;
  /** Milliseconds until a text fades, and so many more for each of its pixels. */
  stay: number;
  pace?: number;
  /** From one to the next. */
  pitch: number;
  size: number;
  color: Colour;
  /** The picture behind a text, the border that keeps its shape, and its size. A longer text scrolls through it; without a width it grows with the text. */
  plate: string;
  grid?: number;
  width?: number;
  height: number;
  /** A longer text takes more lines instead, and its plate grows upwards; in the place of news downwards. */
  wraps?: boolean;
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
/** Of a flood only the newest are worth reading, and fewer of what has waited for a window to close. */
const MOST_WAITING = 20;
const MOST_HELD = 3;

const AIR = 20;
/** Above and below several lines together. */
const SLACK = 12;
/** Milliseconds to read a pixel. */
const PACE = 9;
/** A text stands still for so long before it scrolls. */
const PAUSE = 800;

type Said = { notice: Notice; color: Colour };

export class NoticeStack extends Box implements Turn {
  private readonly look: NoticeLook;
  private queue: Said[] = [];
  private readonly shown = new Map<Container, Said>();
  private held = false;
  /** The timer until the next text may come; 0 none. */
  private resting = 0;
  /** It stands in the place of news, and takes turns there. */
  private readonly shares: boolean;
  /** Without a width of their own, plates are at most so wide. */
  widest = 560;
  /** How far they may reach to the left and to the right of its own place. */
  reach: readonly [left: number, right: number] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];

  constructor(look: NoticeLook, shares = false) {
    super();
    this.look = look;
    this.shares = shares;
    this.touchChildren = false;
  }
  say(notice: Notice, color = this.look.color): void {
    if (!notice) return;
    this.queue = [...this.queue, { notice, color }].slice(this.held ? -MOST_HELD : -MOST_WAITING);
    this.next();
  }
  get isShown(): boolean {
    return !!this.children.length;
  }
  /** Nothing shows or waits. */
  get isIdle(): boolean {
    return !this.children.length && !this.queue.length;
  }
  /** There is no room for now: what stands comes again once there is. */
  hold(held: boolean): void {
    if (held === this.held) return;
    this.held = held;
    if (held) {
      this.queue = [...this.shown.values(), ...this.queue].slice(-MOST_HELD);
      this.leave(0);
    }
    this.goOn();
  }
  /** Nothing stands any more, and nothing waits. */
  clear(): void {
    clock.clear(this.resting);
    this.resting = 0;
    this.queue = [];
    this.leave(0);
  }
  private leave(most: number): void {
    while (this.children.length > most) (this.children[0] as Box).dispose();
  }
  private goOn(): void {
    if (this.shares) queueUp(this);
    else this.next();
  }
  next(): void {
    const { look, children, queue } = this;
    if (this.held || this.resting || (look.waits && children.length >= look.most)) return;
    if (this.shares && !isFree(this)) return;
    const first = queue.shift();
    if (!first) return;
    this.leave(look.most - 1);
    for (const older of children) older.y -= look.pitch;
    this.show(first);
    if (look.waits) {
      this.next();
      return;
    }
    this.resting = clock.after(REST, () => {
      this.resting = 0;
      this.next();
    });
  }
  private show(said: Said): void {
    const { line, ms } = this.line(said.notice, said.color);
    this.shown.set(line, said);
    line.owns(() => this.shown.delete(line));
    const end = () => {
      line.dispose();
      this.goOn();
    };
    const [left, right] = this.reach;
    line.x = Math.round(Math.min(Math.max(0, line.width / 2 - left), right - line.width / 2));
    this.addChild(line).scale.set(1.3);
    clock.tween(line).to({ scaleX: 0.95, scaleY: 0.95 }, 100).to({ scaleX: 1, scaleY: 1 }, 80).wait(ms).to({ alpha: 0 }, FADE).call(end);
  }
  /** A text on its plate, with its middle at its place, and for how long it stands. */
  private line(notice: Notice, color: Colour): { line: Box; ms: number } {
    const { plate, grid = 0, size, height, width = 0, pace = 0, wraps } = this.look;
    const written = typeof notice === 'string' ? { markup: notice } : { textFlow: notice.runs };
    const text = assign(new Label(), { size, color, ...written, valign: 'middle' });
    const stay = this.look.stay + text.textWidth * pace;
    const most = this.widest - 2 * AIR;
    // Lines of one length: no single word is left for the last.
    if (wraps && text.textWidth > most) text.width = Math.min(most, text.textWidth / Math.ceil(text.textWidth / most) + size);
    const tall = wraps ? Math.max(height, text.textHeight + SLACK) : height;
    text.height = tall;
    // A plate without borders fades towards its ends.
    const wide = width || Math.min(text.textWidth + (grid ? 2 : 4) * AIR, this.widest);
    const ground = assign(new Image(), { source: plate, grid, width: wide, height: tall });
    const window = assign(new Box(), { x: AIR, width: wide - 2 * AIR, height: tall });
    const line = new Box();
    line.pivot.set(wide / 2, this.shares ? height / 2 : tall - height / 2);
    line.addChild(ground, window);
    window.addChild(text);
    if (typeof notice !== 'string') text.addChild(notice.lay(text));
    loopEffect(line, this.look.effect ?? '', !!this.look.effect, -30, -37);
    const free = window.width - text.textWidth;
    // A comma may hang over the end of a wrapped line.
    if (wraps || free >= 0) {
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
