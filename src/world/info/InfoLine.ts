// A line of text over a head.
import type { Particle } from 'pixi.js';
import { inkOf } from '../../engine/text.ts';
import type { TextBoard, Written } from './TextBoard.ts';

export class InfoLine {
  text = '';
  color: number;
  /** Above the feet. */
  up = 0;
  private readonly board: TextBoard;
  private readonly resized: () => void;
  private readonly size: number | undefined;
  private written: Written | undefined;
  private picture: Particle | null = null;
  private shown = true;

  /** `resized` is called when its text has been written. */
  constructor(board: TextBoard, resized: () => void, color: number, size?: number) {
    this.board = board;
    this.resized = resized;
    this.size = size;
    this.color = color;
  }
  /** Drawn as it stands: names come from others. */
  set(text: string, color = this.color): void {
    if (text === this.text && color === this.color) return;
    this.free();
    this.text = text;
    this.color = color;
    if (text) this.written = this.board.take(text, inkOf(color), this.arrived, this.size);
    this.show();
  }
  get visible(): boolean {
    return this.shown;
  }
  set visible(on: boolean) {
    if (on === this.shown) return;
    this.shown = on;
    this.show();
  }
  private show(): void {
    const cloud = this.written?.cloud;
    if (cloud && this.shown) this.picture ??= cloud.add((this.written as Written).texture);
    else this.hide();
  }
  private readonly arrived = (): void => {
    this.show();
    this.resized();
  };
  private hide(): void {
    if (this.picture) this.written?.cloud?.removeParticle(this.picture);
    this.picture = null;
  }
  place(x: number, y: number): void {
    if (!this.picture) return;
    this.picture.x = x;
    this.picture.y = y - this.up;
  }
  get width(): number {
    return this.written?.width ?? 0;
  }
  private free(): void {
    this.hide();
    if (this.written) this.board.give(this.written, this.arrived);
    this.written = undefined;
  }
  dispose(): void {
    this.free();
  }
}
