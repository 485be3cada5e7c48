// A view on content that is larger than its place. It brings its own bar, wheel and throw.
import { type FederatedPointerEvent, type FederatedWheelEvent, Graphics } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { Signal } from '../engine/signal.ts';
import { clock } from '../globals.ts';
import { Group } from './group.ts';
import { List } from './list.ts';

/** Past this way a touch is a drag, and nothing inside gets a tap from it. */
const DRAG = 8;
/** How long a throw runs on, in ms. */
const THROW = 600;
/** Where a mouse takes hold of the bar. */
const BAR = 12;
const slowing = (k: number) => 1 - (1 - k) ** 3;

export class Scroller extends Box {
  /** Holds what is scrolled. */
  readonly content = new Group();
  horizontal = false;
  vertical = true;
  /** Whether a thin bar shows the position. */
  bar = true;
  /** The position has changed. */
  readonly scroll = new Signal();
  /** A drag or throw has come to rest. */
  readonly scrollEnd = new Signal();
  private readonly thumb = new Graphics();
  /** Where the touch began, the position then, and how far the content goes for each pixel of the touch. */
  private held: { x: number; y: number; h: number; v: number; pace: number } | null = null;
  private trail: { at: number; h: number; v: number }[] = [];

  get scrollV(): number {
    return -this.content.y;
  }
  set scrollV(to: number) {
    this.moveTo(this.scrollH, to);
  }
  get scrollH(): number {
    return -this.content.x;
  }
  set scrollH(to: number) {
    this.moveTo(to, this.scrollV);
  }
  /** The farthest positions. */
  get maxV(): number {
    return this.vertical ? Math.max(0, this.content.contentHeight - this.height) : 0;
  }
  get maxH(): number {
    return this.horizontal ? Math.max(0, this.content.contentWidth - this.width) : 0;
  }
  /** No farther than it takes to see the whole of a part. */
  reveal(part: Box): void {
    const { x, y } = this.content.toLocal({ x: 0, y: 0 }, part);
    const reach = (at: number, from: number, size: number, room: number) => Math.max(Math.min(at, from), from + size - room);
    this.moveTo(reach(this.scrollH, x, part.width, this.width), reach(this.scrollV, y, part.height, this.height));
  }
  /** Glides to a position. */
  glide(to: { scrollH?: number; scrollV?: number }, ms = 300): void {
    this.stop();
    clock
      .tween<Scroller>(this)
      .to(to, ms, slowing)
      .call(() => this.scrollEnd.emit());
  }
  stop(): void {
    clock.stopTweens(this);
  }
  /** Content has changed its size: the position stays within it. */
  childResized(): void {
    if (this.assembled) this.moveTo(this.scrollH, this.scrollV);
  }

  protected override createChildren(): void {
    this.touchEnabled = true;
    this.addChild(this.content, this.thumb);
    this.on('pointerdown', this.take).on('globalpointermove', this.drag).on('pointerup', this.letGo).on('pointerupoutside', this.letGo);
    this.on('wheel', this.turn);
    this.resized();
  }
  protected override resized(): void {
    if (!this.assembled) return;
    this.crop((shape) => shape.rect(0, 0, this.width, this.height));
    this.childResized();
  }
  private moveTo(h: number, v: number): void {
    const { content, width, height, maxV } = this;
    const x = -Math.round(Math.max(0, Math.min(h, this.maxH)));
    const y = -Math.round(Math.max(0, Math.min(v, maxV)));
    const moved = x !== content.x || y !== content.y;
    content.position.set(x, y);
    for (const child of content.children) if (child instanceof List) child.see(-x - child.x, -y - child.y, width, height);
    this.thumb.clear();
    if (this.bar && maxV > 0) {
      const top = (-y / maxV) * (height - this.thumbSize);
      this.thumb.roundRect(width - 4, top, 4, this.thumbSize, 2).fill({ color: 0xd8b26a, alpha: 0.6 });
    }
    if (moved) this.scroll.emit();
  }
  private get thumbSize(): number {
    return Math.max(24, this.height ** 2 / (this.height + this.maxV));
  }

  private turn = (event: FederatedWheelEvent): void => {
    if (!this.maxV && !this.maxH) return;
    event.stopPropagation();
    this.stop();
    if (this.maxV) this.scrollV += event.deltaY;
    else this.scrollH += event.deltaY;
  };
  private take = ({ global, pointerType }: FederatedPointerEvent): void => {
    this.stop();
    const { x, y } = this.toLocal(global);
    const onBar = this.bar && this.maxV > 0 && pointerType === 'mouse' && x > this.width - BAR;
    this.held = { x, y, h: this.scrollH, v: this.scrollV, pace: onBar ? -this.maxV / (this.height - this.thumbSize) : 1 };
    this.trail = [];
  };
  private drag = ({ global }: FederatedPointerEvent): void => {
    if (!this.held) return;
    const { x, y } = this.toLocal(global);
    const h = this.maxH ? this.held.x - x : 0;
    const v = this.maxV ? this.held.y - y : 0;
    if (Math.max(Math.abs(h), Math.abs(v)) > DRAG) this.touchChildren = false;
    if (this.touchChildren) return;
    this.moveTo(this.held.h + h, this.held.v + v * this.held.pace);
    this.trail.push({ at: clock.now, h: this.scrollH, v: this.scrollV });
    if (this.trail.length > 5) this.trail.shift();
  };
  /** A quick end throws the content on. */
  private letGo = (): void => {
    const thrown = this.held?.pace === 1;
    this.held = null;
    if (this.touchChildren) return;
    this.touchChildren = true;
    const [first] = this.trail;
    const ms = first ? clock.now - first.at : 0;
    if (!thrown || !first || ms <= 0 || ms > 200) {
      this.scrollEnd.emit();
      return;
    }
    const ahead = (now: number, then: number) => now + ((now - then) / ms) * (THROW / 3);
    this.glide({ scrollH: ahead(this.scrollH, first.h), scrollV: ahead(this.scrollV, first.v) }, THROW);
  };
}
