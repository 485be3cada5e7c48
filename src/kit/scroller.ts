// A view on content that is longer than its place.
import { type FederatedPointerEvent, Graphics } from 'pixi.js';
import { Box } from '../engine/box.ts';
import type { Group } from './group.ts';
import type { Label } from './label.ts';
import { List } from './list.ts';

export class Scroller extends Box {
  private cover = new Graphics();
  private content: List | Group | Label | null = null;
  private held: { at: number; from: number } | null = null;
  constructor() {
    super();
    this.touchEnabled = true;
    this.addChild(this.cover);
    this.mask = this.cover;
    this.on('pointerdown', (event: FederatedPointerEvent) => {
      this.held = { at: event.global.y, from: this.scrollV };
    });
    this.on('globalpointermove', (event: FederatedPointerEvent) => {
      if (!this.held) return;
      const moved = this.held.at - event.global.y;
      // Past a few pixels it is a drag: what lies inside gets no tap from it.
      if (Math.abs(moved) > 8) this.touchChildren = false;
      if (!this.touchChildren) this.scrollV = this.held.from + moved;
    });
    const end = () => {
      this.held = null;
      this.touchChildren = true;
    };
    this.on('pointerup', end).on('pointerupoutside', end);
    this.on('wheel', (event) => {
      this.scrollV += event.deltaY;
    });
  }
  set viewport(content: List | Group | Label) {
    this.content = content;
    this.addChild(content);
    this.resized();
  }
  get scrollV(): number {
    return this.content ? -this.content.y : 0;
  }
  set scrollV(to: number) {
    if (!this.content) return;
    const y = Math.max(0, Math.min(to, this.content.contentHeight - this.height));
    this.content.y = -y;
    if (this.content instanceof List) this.content.window(y, this.height);
  }
  protected override resized(): void {
    this.cover.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
    this.scrollV = this.scrollV;
  }
}
