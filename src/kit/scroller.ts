// A view on content that is larger than its place.
import { type FederatedPointerEvent, type FederatedWheelEvent, Graphics } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { clock } from '../globals.ts';
import { Group } from './group.ts';
import { List } from './list.ts';
import { Signal } from './signal.ts';

/** Past this way a touch is a drag, and nothing inside gets a tap from it. */
const DRAG = 8;
/** How long a throw runs on, in ms. */
const THROW = 600;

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
  private readonly cover = new Graphics();
  private readonly thumb = new Graphics();
  private held: { x: number; y: number; fromH: number; fromV: number } | null = null;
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
    return Math.max(0, this.content.contentHeight - this.height);
  }
  get maxH(): number {
    return Math.max(0, this.content.contentWidth - this.width);
  }
  stop(): void {
    clock.stopTweens(this);
  }
  /** Content has changed its size: the position stays within it. */
  childResized(): void {
    this.moveTo(this.scrollH, this.scrollV);
  }
  protected override createChildren(): void {
    this.touchEnabled = true;
    this.addChild(this.content, this.cover, this.thumb);
    this.mask = this.cover;
    this.on('pointerdown', this.take).on('globalpointermove', this.drag).on('pointerup', this.letGo).on('pointerupoutside', this.letGo);
    this.on('wheel', (event: FederatedWheelEvent) => {
      this.stop();
      this.moveTo(this.scrollH + (this.vertical ? 0 : event.deltaY), this.scrollV + event.deltaY);
    });
    this.owns(() => this.stop());
    this.resized();
  }
  protected override resized(): void {
    this.cover.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
    this.childResized();
  }
  private moveTo(h: number, v: number): void {
    const { content, width, height, maxV } = this;
    const x = this.horizontal ? -Math.max(0, Math.min(h, this.maxH)) : 0;
    const y = this.vertical ? -Math.max(0, Math.min(v, maxV)) : 0;
    const moved = x !== content.x || y !== content.y;
    content.position.set(x, y);
    for (const child of content.children) if (child instanceof List) child.see(-x - child.x, -y - child.y, width, height);
    this.thumb.clear();
    if (this.bar && this.vertical && maxV > 0) {
      const size = Math.max(24, (height * height) / (height + maxV));
      this.thumb.roundRect(width - 4, (-y / maxV) * (height - size), 4, size, 2).fill({ color: 0xd8b26a, alpha: 0.6 });
    }
    if (moved) this.scroll.emit();
  }
  private take = ({ global }: FederatedPointerEvent): void => {
    this.stop();
    const { x, y } = this.toLocal(global);
    this.held = { x, y, fromH: this.scrollH, fromV: this.scrollV };
    this.trail = [];
  };
  private drag = ({ global }: FederatedPointerEvent): void => {
    if (!this.held) return;
    const { x, y } = this.toLocal(global);
    const h = this.horizontal ? this.held.x - x : 0;
    const v = this.vertical ? this.held.y - y : 0;
    if (Math.max(Math.abs(h), Math.abs(v)) > DRAG) this.touchChildren = false;
    if (this.touchChildren) return;
    this.moveTo(this.held.fromH + h, this.held.fromV + v);
    this.trail.push({ at: clock.now, h: this.scrollH, v: this.scrollV });
    if (this.trail.length > 5) this.trail.shift();
  };
  private letGo = (): void => {
    if (!this.held) return;
    this.held = null;
    if (this.touchChildren) return;
    this.touchChildren = true;
    const [first] = this.trail;
    const ms = first ? clock.now - first.at : 0;
    if (!first || ms <= 0 || ms > 200) {
      this.scrollEnd.emit();
      return;
    }
    const ahead = (now: number, then: number) => now + ((now - then) / ms) * (THROW / 3);
    const to = { scrollH: ahead(this.scrollH, first.h), scrollV: ahead(this.scrollV, first.v) };
    clock
      .tween<Scroller>(this)
      .to(to, THROW, (k) => 1 - (1 - k) ** 3)
      .call(() => this.scrollEnd.emit());
  };
}
